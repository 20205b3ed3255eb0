/*
 * Drives the home tab: one request brings the record for the blocks and the hot posts that fill
 * the list. `onRefreshSuccess` puts the record into the state, and `afterRef` reads it from there
 * to settle the ads, so it has to run later. Host and app events can start a reload, and the
 * start-up jobs run beside the first load. Floating entries and dialogs are drawn over the list
 * from the same record.
 */
import { StyleSheet, View } from 'react-native';
import { NativeUtils } from '@/app/host/NativeUtils';
import { COMMUNITY_TAB, ReVoravaduz } from '@/app/host/ReVoravaduz';
import type { Envelope } from '@/app/http/response';
import { SquareTab } from '@/app/navigation/squareTabs';
import { quietly } from '@/app/quietly';
import type { AdBanner } from '@/app/records/adBanner';
import type { Feed } from '@/app/records/feed';
import { isTattoo } from '@/app/roles';
import { colors, pageMargin2 } from '@/components/styles';
import { EventBus, ListScreen, TextButton, type Row } from '@/components/uiKit';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';
import { FeedMenuHolder } from '@/features/feed/menus/FeedMenuHolder';
import { isIOS } from '@/platform/os';
import { takeAdShowing } from '../dialogs/adShowCount';
import { HomeAdDialog } from '../dialogs/HomeAdDialog';
import { ShopAddressCheck } from '../dialogs/ShopAddressCheck';
import { getHomepageAPI, type HomePageData } from '../homeApi';
import { updateEmojiTable } from '../startUp/emojiTable';
import { getAndPostFeedIds } from '../startUp/feedVisits';
import { checkProfile } from '../startUp/profileCheck';
import { counted } from '@/app/counted';
import { CouponEntry, FloatingAd } from './floatingEntries';
import { HomeBlocks } from './HomeBlocks';
import { HomeTopBar } from './HomeTopBar';
import { barOverlap } from './layout';

interface State {
  homeItem: HomePageData;
  /** The ad dialog's banner, while it is under its limit. */
  dueAd?: AdBanner;
  /** Until the user closes the dialog. */
  showHomeAdDialog: boolean;
  /** From the first drag on. */
  hiddenBtn: boolean;
}

/** The time that the host needs to mount its community tab. */
const TAB_SWITCH_MS = 150;

export class HomeScreen extends ListScreen<'RNHome', Feed, State> {
  /**
   * A plain field rather than state, since nothing drawn depends on it. It limits the host's ad
   * notice to one for each screen instance.
   */
  private showIosHomeAdDialog = true;

  override getInitState(): State {
    return { homeItem: {}, showHomeAdDialog: true, hiddenBtn: false };
  }

  /**
   * The two platforms subscribe to different host events: iOS sets up push once the reminder is
   * acknowledged, and Android reloads on `homeRefresh`. The two start-up jobs are not awaited, so
   * neither holds up the other.
   */
  override onMount() {
    this.listen('HomeReloadAndScrollTop', this.reloadFromTop);
    this.listenToHost('getAndPostFeedIds', () => quietly(getAndPostFeedIds));
    this.listenToHost('locationChangeAtLocationPermissionOpenView', this.reInit);
    if (isIOS) this.listenToHost('reminderKnow', () => NativeUtils.setInitPush());
    else this.listenToHost('homeRefresh', this.reInit);

    void quietly(updateEmojiTable);
    void quietly(() => checkProfile(this.nav));
  }

  override getDataByApi() {
    return getHomepageAPI({
      dailyRecommendation: 1,
      companyRecommendation: 1,
      questions: 1,
      freeManuscript: 1,
    });
  }

  /**
   * An answer without data becomes an empty record and an empty list, so the render methods
   * needn't check for a missing `homeItem`.
   */
  override onRefreshSuccess({ data: homeItem = {} }: Envelope<HomePageData>) {
    return { homeItem, list: homeItem.hotFeeds ?? [] };
  }

  /**
   * Runs the ad count on each load, but notifies the iOS host only the first time. The flag is
   * cleared before the call, so it is spent even if the call throws.
   */
  override afterRef() {
    void this.updateAdDialog();
    if (isIOS && this.showIosHomeAdDialog) {
      this.showIosHomeAdDialog = false;
      ReVoravaduz.reactNotice('AdViewDialogNotification', this.state.homeItem);
    }
  }

  /**
   * The hot posts come complete with the home record and there is no next page to ask for; the
   * footer's button leads on to the community tab instead.
   */
  override canLoadMore() {
    return false;
  }

  /**
   * The check spares a new render on each later drag. Nothing in this class sets the flag back to
   * false.
   */
  override _onScrollBeginDrag() {
    if (!this.state.hiddenBtn) this.setState({ hiddenBtn: true });
  }

  override rootStyle() {
    return styles.root;
  }

  /**
   * Pulls the list up under the top bar by the banner's own top margin, 35 or 15 on iOS and 0 on
   * Android. Change it together with `progressViewOffset`, which moves the refresh spinner down by
   * the same amount.
   */
  override flatListStyle() {
    return [styles.list, { marginTop: -barOverlap() }];
  }

  override getListProps() {
    return { progressViewOffset: barOverlap(), showsVerticalScrollIndicator: false };
  }

  override renderHeader() {
    return <HomeTopBar />;
  }

  override _getHeaderComponent() {
    return <HomeBlocks home={this.state.homeItem} onAllHotFeeds={this._toHotFeeds} />;
  }

  override rowHeight() {
    return 300;
  }

  override renderItem = ({ item }: Row<Feed>) => <CircleFeedItem data={item} isHome showCount />;

  override renderListFooter() {
    return (
      <View style={styles.footer}>
        <TextButton text="查看更多" style={styles.more} onPress={this._toMoreHotFeeds} />
      </View>
    );
  }

  /**
   * The ad dialog needs both a due banner and a user who hasn't closed it; closing lasts across
   * refreshes because only `dueAd` is recomputed. `CouponEntry` is hidden through a prop instead
   * of being left out, so that it keeps listening to the host.
   */
  override renderFloatViews() {
    const { homeItem, dueAd, showHomeAdDialog, hiddenBtn } = this.state;
    return (
      <>
        <FeedMenuHolder event="HomeFeedMenuDialogNotice" />
        <FloatingAd banner={homeItem.homeAbnormityBanner} tucked={hiddenBtn} />
        {dueAd && (
          <HomeAdDialog
            visible={showHomeAdDialog}
            homeDialogBanner={dueAd}
            onClose={() => this.setState({ showHomeAdDialog: false })}
          />
        )}
        <CouponEntry
          visible={homeItem.companyActivity === 1}
          forTattooist={isTattoo({ sector: homeItem.sector })}
        />
        <ShopAddressCheck />
      </>
    );
  }

  private async updateAdDialog() {
    const banner = this.state.homeItem.homeDialogBanner;
    const isDue = !!banner && (await takeAdShowing(banner));
    // A reload may have replaced the record during the storage read. Comparing by identity drops
    // the outdated answer. Without a banner both sides are undefined, which clears the previous
    // `dueAd`.
    if (banner === this.state.homeItem.homeDialogBanner) this.setState({ dueAd: isDue ? banner : undefined });
  }

  /**
   * Kept as a field so that `HomeBlocks` gets the same function on each render; a new one would
   * defeat its `memo`.
   */
  private readonly _toHotFeeds = counted('home_hot_feeds', () => this.showHotTab('circleChangeTab'));

  private readonly _toMoreHotFeeds = counted('home_hot_feeds_bottom', () =>
    this.showHotTab('circleChangeTabThenScrollToIndex'),
  );

  /**
   * Switches the host to the community tab first and fires the event after the delay, because a
   * tab that isn't mounted yet can't hear it. The inner `quietly` is needed since the timer's
   * callback runs after the outer one has finished.
   */
  private showHotTab(event: 'circleChangeTab' | 'circleChangeTabThenScrollToIndex') {
    return quietly(() => {
      ReVoravaduz.selectTabController(COMMUNITY_TAB);
      this.after(TAB_SWITCH_MS, () => quietly(() => EventBus.fire(event, { tabIndex: SquareTab.hot })));
    });
  }
}

const styles = StyleSheet.create({
  // The floating ad hides beyond the edge.
  root: { overflow: 'hidden', backgroundColor: colors.white },
  list: { backgroundColor: colors.white },
  footer: { height: 182, paddingTop: 20, paddingHorizontal: pageMargin2, backgroundColor: colors.ground },
  more: { height: 44, borderRadius: 8, fontSize: 15, color: colors.white, backgroundColor: colors.ink },
});
