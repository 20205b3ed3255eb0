/*
 * Lets the user pick one picture of a set as its cover and announces the choice as a
 * `choicePictureCover` event. Mounting loads the first page, and reaching the end of the waterfall
 * loads the next through the same method. The screen saves nothing itself: confirming closes it
 * and fires the event for whoever listens.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { sentLength } from '@/app/http/encoding';
import { oneAtATime } from '@/app/oneAtATime';
import { pictureHeight } from '@/app/pictureSize';
import type { PictureSetPic } from '@/app/records/pictureSet';
import { toastFailure } from '@/app/toast';
import { Waterfall } from '@/components/layout/Waterfall';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  EventBus,
  NetImage,
  Touchable,
  WhiteScreen,
  type Row,
} from '@/components/uiKit';
import { getPictureSetInfoAPI } from '../api';

/**
 * `chosen` is an index into `picsList`. It stays valid while more pages load, because pages are
 * appended and nothing is reordered or removed.
 */
type State = { picsList: PictureSetPic[]; allLoaded: boolean; chosen?: number };

const GAP = 10;
/**
 * Two columns share the width left by three gaps: at 375 that is (375 - 30) / 2 = 172.5.
 */
const WIDTH = (windowWidth - 3 * GAP) / 2;

const heightOf = ({ image_url }: PictureSetPic) => pictureHeight(image_url, WIDTH);

export class SettingCoverScreen extends WhiteScreen<'SettingCover', State> {
  /** The offset of the next page. */
  private offset = 0;

  override getInitState(): State {
    return { picsList: [], allLoaded: false };
  }

  override onMount() {
    void this._loadPage();
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title="设置封面"
        rightTitle="确定"
        rightTitleStyle={styles.confirm}
        rightEvent={this._confirm}
      />
    );
  }

  /**
   * The height given to the waterfall includes `GAP`, but the picture is drawn at `heightOf`
   * alone, so the difference of 10 remains as the space between rows.
   */
  override renderBody() {
    const { picsList } = this.state;
    if (picsList.length === 0) return null;
    return (
      <Waterfall
        data={picsList}
        itemWidth={WIDTH}
        inset={GAP / 2}
        heightForItem={(picture) => heightOf(picture) + GAP}
        renderItem={this.renderPicture}
        onEndReached={() => void this._loadPage()}
      />
    );
  }

  /**
   * `chosen` is compared with undefined and not tested for truth, because index 0 is a valid
   * choice. Before a choice no picture is veiled; afterwards the others are.
   */
  private readonly renderPicture = ({ item, index }: Row<PictureSetPic>) => {
    const { chosen } = this.state;
    return (
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={`第${index + 1}张图片`}
        aria-checked={index === chosen}
        activeOpacity={1}
        onPress={() => this.setState({ chosen: index })}
      >
        <NetImage source={item.image_url} style={[styles.picture, { height: heightOf(item) }]} />
        {index === chosen && (
          <View style={styles.check}>
            <CircleCheck size={28} color={colors.white} fill={colors.accent} />
          </View>
        )}
        {chosen !== undefined && index !== chosen && <View style={styles.veil} />}
      </Touchable>
    );
  };

  /**
   * The list and offset are read before the request and written after it. Two overlapping runs
   * would fetch the same offset and append the same page twice, hence `oneAtATime`.
   */
  private readonly _loadPage = oneAtATime(async () => {
    const { picsList, allLoaded } = this.state;
    if (allLoaded) return;
    const res = await getPictureSetInfoAPI(this.navigationParams._id, this.offset);
    // A failure leaves the offset and `allLoaded` as they were, so a later call asks for the same
    // page again.
    if (!res.isOk) return toastFailure(res);
    const page = res.data.data?.picsList ?? [];
    // The offset moves by `sentLength(page)` and not by `page.length`. The same measure decides
    // the end: a page of length zero sets `allLoaded`, which stops further requests.
    this.offset += sentLength(page);
    this.setState({ picsList: [...picsList, ...page], allLoaded: sentLength(page) === 0 });
  });

  /**
   * Without a choice, or with a picture that has no address, the screen closes and no event is
   * fired, so the listener keeps the cover it had.
   */
  private readonly _confirm = () => {
    const { picsList, chosen } = this.state;
    const image_url = chosen === undefined ? undefined : picsList[chosen]?.image_url;
    this.close();
    if (image_url) EventBus.fire('choicePictureCover', { image_url });
  };
}

const styles = StyleSheet.create({
  confirm: { color: colors.accent },
  picture: { width: WIDTH, borderRadius: 5, backgroundColor: colors.ground },
  check: { position: 'absolute', top: 8, right: 8 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255,255,255,0.6)' },
});
