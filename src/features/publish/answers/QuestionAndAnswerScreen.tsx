import { StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import type { Feed } from '@/app/records/feed';
import type { InterLocution } from '@/app/records/interLocution';
import { toast, toastMessage } from '@/app/toast';
import { passesVLimit } from '@/app/vLimit';
import { SofaPicture } from '@/assets/publish/SofaPicture';
import { LoadFailure } from '@/components/screens/LoadStates';
import { colors, commonStyles } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  ListScreen,
  NavBar,
  NavBarWithoutBottomLine,
  Text,
  type Row,
  type ScrollEvent,
} from '@/components/uiKit';
import {
  deleteInterLocutionFollowAPI,
  getInterLocutionFeedsListAPI,
  getInterLocutionInfoAPI,
  postInterLocutionFollowAPI,
} from './api';
import { isFollowed, withFollow } from './following';
import { InterLocutionFeedItem } from './InterLocutionFeedCard';
import { InterLocutionHeader } from './InterLocutionHeader';
import { AnswerSort, SortTabs } from './SortTabs';
import { BOTTOM_BAR_COVER, TopicBottomBar } from './TopicBottomBar';

interface State {
  interLocution?: InterLocution;
  sort: string;
  /** The header has scrolled away, and a copy of the sort tabs floats. */
  tabsFloat: boolean;
  hasFailed?: boolean;
}

const FLOAT_OFFSET = NavBar.totalHeight + 100;

/** One Q&A topic with its answers. */
export class QuestionAndAnswerScreen extends ListScreen<'QuestionAndAnswer', Feed, State> {
  /** A follow that the server has accepted while the topic was loading. */
  private newFollow?: boolean;

  override getInitState() {
    return { sort: AnswerSort.hottest, tabsFloat: false };
  }

  override onMount() {
    this.listen('IssueAnswer', () => {
      this.reInit();
      void this.loadTopic();
    });
  }

  /** Any load brings the question while it is missing: the first one, a retry and a pull. */
  override onRefresh() {
    if (!this.state.interLocution) void this.loadTopic();
    return super.onRefresh();
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    const { sort } = this.state;
    return getInterLocutionFeedsListAPI(this.navigationParams._id, offset, sort);
  }

  override onRefreshSuccess(envelope: Envelope) {
    return { ...super.onRefreshSuccess(envelope), hasFailed: false };
  }

  override onRefreshFailed() {
    return { hasFailed: true };
  }

  override _onScroll({ nativeEvent }: ScrollEvent) {
    const tabsFloat = nativeEvent.contentOffset.y >= FLOAT_OFFSET;
    if (tabsFloat !== this.state.tabsFloat) this.setState({ tabsFloat });
  }

  override flatListStyle() {
    return styles.white;
  }

  override getListProps() {
    return { contentContainerStyle: styles.content };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="话题详情" />;
  }

  override _getHeaderComponent() {
    return (
      <View>
        <InterLocutionHeader item={this.state.interLocution} onFollowPress={this._toggleFollow} />
        <SortTabs {...this.sortTabs} />
      </View>
    );
  }

  override renderItem = ({ item }: Row<Feed>) => (
    <InterLocutionFeedItem data={item} hideExtra style={styles.white} />
  );

  override renderEmpty() {
    // A change of sort empties the list too.
    if (this.state.isRefreshing) return null;
    if (this.state.hasFailed) return <LoadFailure onRetry={this.reInit} />;
    return (
      <View style={styles.empty}>
        <SofaPicture />
        <Text style={commonStyles.stateText}>目前暂无回答，快来抢沙发！</Text>
      </View>
    );
  }

  override renderFloatViews() {
    return (
      <>
        {this.state.tabsFloat && <SortTabs {...this.sortTabs} style={styles.floatingTabs} />}
        <TopicBottomBar
          onMorePress={() => passesLogin() && navigation.push('InterLocutionList')}
          onAnswerPress={this._answer}
        />
      </>
    );
  }

  private get sortTabs() {
    return { sort: this.state.sort, reply: this.state.interLocution?.reply, onSelect: this._sortBy };
  }

  private readonly loadTopic = oneAtATime(async () => {
    this.newFollow = undefined;
    const res = await getInterLocutionInfoAPI(this.navigationParams._id);
    if (!res.isOk) return toastMessage(res);
    const { data: topic } = res.data;
    const interLocution = topic && this.newFollow !== undefined ? withFollow(topic, this.newFollow) : topic;
    this.setState({ interLocution });
  });

  private readonly _sortBy = (sort: string) => {
    this.setState({ sort, list: [], hasMore: false, tabsFloat: false });
    this.requery();
  };

  private readonly _toggleFollow = oneAtATime(async () => {
    const { interLocution } = this.state;
    const follows = !(interLocution && isFollowed(interLocution));
    if (follows && !passesLogin()) return;
    const send = follows ? postInterLocutionFollowAPI : deleteInterLocutionFollowAPI;
    const res = await send(this.navigationParams._id);
    if (!res.isOk) return toastMessage(res);
    this.newFollow = follows;
    this.setState(({ interLocution: held }) => ({ interLocution: held && withFollow(held, follows) }));
    EventBus.fire('interLocutionFollowed', {
      interLocutionId: this.navigationParams._id,
      isFollowed: follows,
    });
    toast(follows ? '已关注' : '已取消');
  });

  private readonly _answer = oneAtATime(async () => {
    if (!passesLogin() || !(await passesVLimit()) || this.nav.isCovered) return;
    this.nav.push('IssueAnswer', {
      _id: this.navigationParams._id,
      title: this.state.interLocution?.title,
    });
  });
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  content: { paddingBottom: BOTTOM_BAR_COVER },
  empty: { height: 200, alignItems: 'center', justifyContent: 'flex-end', gap: 14 },
  floatingTabs: {
    position: 'absolute',
    top: NavBarWithoutBottomLine.totalHeight,
    left: 0,
    right: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
