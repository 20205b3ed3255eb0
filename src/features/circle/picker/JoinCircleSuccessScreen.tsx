/*
 * Confirms that a post has been published to a circle and that the user has joined that circle
 * along the way. The circle and the posted data arrive as text in the navigation parameters and
 * are parsed once into state, from which the whole page is drawn. A press on the card opens the
 * circle, while the back button closes the page and then finishes the publishing.
 */
import { StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { parseRecord } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import { SquareTab } from '@/app/navigation/squareTabs';
import type { Topic } from '@/app/records/topic';
import { SuccessTick } from '@/assets/circle/SuccessTick';
import { countTrans } from '@/components/countFormat';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Text, Touchable, WhiteScreen } from '@/components/uiKit';
import { openCircle } from '@/features/feed/actions/open';
import { CircleIcon } from '../components/CircleIcon';
import { FactPair } from '../components/FactPair';

type State = { item: Partial<Topic>; data: object };

/** Follows a post into a circle that the user had not joined. Leaving it finishes the publishing. */
export class JoinCircleSuccessScreen extends WhiteScreen<'JoinCircleSuccess', State> {
  override getInitState(): State {
    // Text that cannot be parsed, or that holds null, still yields an object here, so the page
    // renders and can be left even with damaged parameters.
    return { item: parseRecord(this.navigationParams.item), data: parseRecord(this.navigationParams.data) };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back onClickLeft={this._finish} />;
  }

  override renderBody() {
    // Any field may be missing. The title gets a default because it goes into a template string,
    // which would otherwise print the word undefined. The counts pass through countTrans, so 25300
    // reads 2.5w and a missing count reads 0.
    const { topicId, originalTitle = '', desc, thumbUrlList, joinNum, feedNum } = this.state.item;
    return (
      <View style={styles.page}>
        <SuccessTick />
        <Text style={styles.heading}>{`您已成功发布动态到圈子“${originalTitle}”`}</Text>
        <Text style={styles.note}>并已自动加入此圈子</Text>
        <Touchable
          style={[commonStyles.row, styles.card]}
          onPress={() => openCircle(topicId, { goBackFirst: true })}
        >
          <CircleIcon pictures={thumbUrlList} size={68} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {originalTitle}
            </Text>
            <Text numberOfLines={1} style={styles.desc}>
              {desc}
            </Text>
            <FactPair first={`${countTrans(joinNum)}人加入`} second={`${countTrans(feedNum)}条动态`} />
          </View>
        </Touchable>
      </View>
    );
  }

  /**
   * An arrow field keeps `this` when the nav bar calls it as a plain function. Both steps sit in
   * the callback so that the page is closed before they run.
   */
  private readonly _finish = () =>
    this.closeScreens(-1, true, () => {
      // The data goes in as an object on both platforms. The host receives it as an object on iOS
      // and as JSON text on Android.
      navigation.finishAddFeed(this.state.data);
      EventBus.fire('PublishThenScrollTop', { tab: SquareTab.latest });
    });
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 60, paddingHorizontal: 15 },
  heading: { marginTop: 28, fontSize: 16, fontWeight: '600', color: colors.ink, textAlign: 'center' },
  note: { marginTop: 10, fontSize: 14, color: colors.muted },
  card: {
    alignSelf: 'stretch',
    height: 92,
    gap: 12,
    marginTop: 40,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: colors.ground,
  },
  texts: { flex: 1, gap: 5 },
  name: { fontSize: 15, fontWeight: '600', color: colors.ink },
  desc: { fontSize: 12, color: colors.secondary },
});
