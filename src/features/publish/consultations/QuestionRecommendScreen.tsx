import { StyleSheet, View } from 'react-native';
import { getQuestionsAPI } from '@/app/api/consultations';
import { toLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { isTattoo, isTourist } from '@/app/roles';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { colors, pageMargin2 } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  EmptyState,
  NavBar,
  NavBarWithoutBottomLine,
  PillButton,
  Text,
  type Row,
  type ScrollEvent,
} from '@/components/uiKit';
import { ConsultationCard } from './ConsultationCard';

interface State {
  /** A consultation was published while the page was open. */
  hiddenGuide?: boolean;
  /** The heading is pinned under the header. */
  isShowFiltrateTab: boolean;
}

const GUIDE_HEIGHT = 300;

const Heading = () => <Text style={styles.heading}>最新发布</Text>;

/** Invites a fan to publish a consultation, above everybody's latest ones. */
export class QuestionRecommendScreen extends WhiteListScreen<'QuestionRecommend', Feed, State> {
  override getInitState() {
    return { isShowFiltrateTab: false };
  }

  override onMount() {
    this.listen('publishQuestion', () => {
      this.setState({ hiddenGuide: true }, this.reloadFromTop);
    });
  }

  override getDataByApi(isMore: boolean, offset: number) {
    return getQuestionsAPI(isMore ? { index: offset } : undefined);
  }

  override _onScroll({ nativeEvent }: ScrollEvent) {
    const isShowFiltrateTab = nativeEvent.contentOffset.y > (this.hasPublished ? 0 : GUIDE_HEIGHT);
    if (isShowFiltrateTab !== this.state.isShowFiltrateTab) this.setState({ isShowFiltrateTab });
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back />;
  }

  override _getHeaderComponent() {
    return (
      <View>
        {!this.hasPublished && (
          <View style={styles.guide}>
            <EmptyState kind="messages" text="还未发布任何咨询信息，快去发布吧" top={30}>
              {this.renderConsultButton()}
            </EmptyState>
          </View>
        )}
        <Heading />
      </View>
    );
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item }: Row<Feed>) => <ConsultationCard data={item} action="查看详情" />;

  override renderFloatViews() {
    return (
      <>
        {this.hasPublished && <View style={styles.floating}>{this.renderConsultButton()}</View>}
        {this.state.isShowFiltrateTab && (
          <View style={[styles.white, styles.pinned]}>
            <Heading />
          </View>
        )}
      </>
    );
  }

  private get hasPublished() {
    return !!(this.ownerInfo.isPublicConsultation || this.state.hiddenGuide);
  }

  private renderConsultButton() {
    return (
      <PillButton
        text="立即咨询"
        height={42}
        floating={this.hasPublished}
        style={styles.button}
        onPress={this._consult}
      />
    );
  }

  private readonly _consult = () => {
    if (isTourist(this.ownerInfo)) toLogin();
    else if (!isTattoo(this.ownerInfo)) navigation.push('PublishQuestion');
  };
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  guide: { height: GUIDE_HEIGHT },
  button: { width: 168, marginTop: 6 },
  heading: {
    paddingHorizontal: pageMargin2,
    fontSize: 18,
    lineHeight: 44,
    fontWeight: 'bold',
    color: colors.ink,
  },
  floating: { position: 'absolute', bottom: 40 + NavBar.IphoneXTH, alignSelf: 'center' },
  pinned: { position: 'absolute', top: NavBarWithoutBottomLine.totalHeight, left: 0, right: 0 },
});
