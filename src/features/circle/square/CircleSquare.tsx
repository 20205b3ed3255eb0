import { EventBus, type Events } from '@/app/eventBus';
import { openConversations } from '@/app/host/hostPages';
import type { LocationInfo } from '@/app/host/modules/location';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { SquareTab } from '@/app/navigation/squareTabs';
import type { RegionCode } from '@/app/records/common';
import { getLocatedPlace, regionName } from '@/app/regions';
import { isTourist } from '@/app/roles';
import { TabView, type Tab } from '@/components/tabs/TabView';
import { WhiteScreen } from '@/components/uiKit';
import { FeedMenuHolder } from '@/features/feed/menus/FeedMenuHolder';
import { CirclesTab } from '../circles/CirclesTab';
import { CircleHot } from '../feeds/CircleHot';
import { CircleLeast } from '../feeds/CircleLeast';
import { CircleFollowingTab } from '../following/CircleFollowingTab';
import { CircleSameCityTab } from '../sameCity/CircleSameCityTab';
import { SquarePublishButton, SquareTabBar, UnreadPill } from './squareChrome';
import { hasSameCityTab, resetIndex, TAB_EVENTS } from './squareTabs';

type State = {
  /** The page in view. */
  index: number;
  /** Unread following updates. */
  msgCount: number;
  /** The name of the city that the same-city tab has changed to. */
  sameCityTitle?: string;
  /** The device's place. Null when there is none, missing until the host has answered. */
  locationInfo?: LocationInfo | null;
};

/** What `PublishThenScrollTop` names after a post was deleted. */
const SHOWN_TAB = -1;

/** The community tab of the app. */
export class CircleSquare extends WhiteScreen<'RNCircle', State> {
  override getInitState(): State {
    return { index: Number(this.navigationParams.tabIndex) || SquareTab.hot, msgCount: 0 };
  }

  override onMount() {
    this.listen('CircleShowCountButton', ({ count }) => this.setState({ msgCount: Number(count) || 0 }));
    this.listen('circleChangeTab', this._changeTab);
    this.listen('circleChangeTabThenScrollToIndex', this._changeTabThenJump);
    this.listen('PublishThenScrollTop', this._reloadTab);
    this.listen('changeSameCity', (change) => {
      if (change?.cityCode) this.setState({ sameCityTitle: regionName(change.cityCode) });
    });
    void this.findCity();
    EventBus.fire('HotCircleSuccess');
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    return (
      <TabView
        lazy
        tabs={this.tabs()}
        index={this.state.index}
        onIndexChange={(index) => this.setState({ index })}
        renderTabBar={(bar) => <SquareTabBar {...bar} />}
      />
    );
  }

  override renderFloatViews() {
    const { msgCount } = this.state;
    return (
      <>
        {msgCount !== 0 && <UnreadPill count={msgCount} onPress={this._openMessages} />}
        <FeedMenuHolder event="FeedMenuDialogNotice" />
        <SquarePublishButton />
      </>
    );
  }

  private get withSameCity() {
    return hasSameCityTab(this.app, !!this.state.locationInfo);
  }

  /** Without a position it is the registered one, also after that has changed. */
  private get sameCityCode(): RegionCode | undefined {
    const { locationInfo } = this.state;
    if (locationInfo !== null) return locationInfo?.cityCode;
    return isTourist(this.ownerInfo) ? undefined : this.ownerInfo.city;
  }

  private tabs(): Tab[] {
    const { locationInfo } = this.state;
    const sameCityTitle = this.state.sameCityTitle || locationInfo?.city || regionName(this.sameCityCode);
    const { adOnOff, setting } = this.app;
    const visits = { visitFeedListStatistics: setting?.visitFeedListStatistics };
    const hot = (
      <CircleHot
        {...visits}
        expressMarqueeAdParam={adOnOff?.feedListHotAdType}
        eventName="feedListHotUpTextDownImageAd"
      />
    );
    const sameCity = (
      <CircleSameCityTab {...visits} locationInfo={locationInfo ?? undefined} cityCode={this.sameCityCode} />
    );
    const latest = (
      <CircleLeast
        {...visits}
        expressMarqueeAdParam={adOnOff?.feedListNewAdType}
        eventName="feedListNewUpTextDownImageAd"
        index={resetIndex(SquareTab.latest, this.withSameCity)}
      />
    );
    return [
      { key: 'circles', title: '圈子', scene: <CirclesTab /> },
      { key: 'hot', title: '热门', scene: hot },
      ...(this.withSameCity ? [{ key: 'sameCity', title: sameCityTitle || '同城', scene: sameCity }] : []),
      { key: 'latest', title: '实时', scene: latest },
      { key: 'following', title: '关注', scene: <CircleFollowingTab /> },
    ];
  }

  private async findCity() {
    const locationInfo = (await getLocatedPlace()) ?? null;
    const hadSameCity = this.withSameCity;
    this.setState(({ index }) => {
      // A tourist's tab may go with its question. The page in view stays.
      const hasLostTab = hadSameCity && !hasSameCityTab(this.app, !!locationInfo);
      return { locationInfo, index: hasLostTab && index > SquareTab.latest ? index - 1 : index };
    });
  }

  private showTab(tab: number) {
    return this.setAsyncState({ index: resetIndex(tab, this.withSameCity) });
  }

  private readonly _changeTab = ({ tabIndex }: Events['circleChangeTab']) => {
    const analyticsEvent = TAB_EVENTS[tabIndex];
    if (analyticsEvent) UMAnalytics.statisticsEvent(analyticsEvent);
    return this.showTab(tabIndex);
  };

  private readonly _changeTabThenJump = async (request: Events['circleChangeTab']) => {
    await this._changeTab(request);
    EventBus.fire('scrollToIndex');
  };

  private readonly _reloadTab = async ({ tab, _id }: Events['PublishThenScrollTop']) => {
    // The lists have dropped the deleted post.
    if (_id) return;
    if (tab !== SHOWN_TAB) await this.showTab(tab);
    EventBus.fire('CircleReload', { index: this.state.index });
  };

  private readonly _openMessages = () => this.setState({ msgCount: 0 }, openConversations);
}
