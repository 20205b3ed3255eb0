/*
 * Shows the ranking hub: a scrolling header, a sticky filter bar, and rows of tattooists or shops
 * below it. The filters live in the screen's state, and `getDataByApi` turns them into a request
 * through `hubQuery`. A first load settles the region from the location permission, the stored
 * choice and the located city. Later changes go through `_filter` or `_chooseIdentity`, which set
 * the state, move the scroll position and call `loadQuery`. The list carries one extra leading row
 * for the viewer's own tips, so the code that builds, reads or draws rows has to allow for it.
 */
import { StyleSheet, View } from 'react-native';
import type { ShopRankRecord } from '@/app/api/rankings';
import { sentLength } from '@/app/http/encoding';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { toShopCreation } from '@/app/navigation/toShopCreation';
import { sameId } from '@/app/records/common';
import { getLocatedCity, hasLocationPermission } from '@/app/regions';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { FILTER_BAR_HEIGHT, FilterBar } from '@/components/dropDowns/FilterBar';
import { ANY_CODE, type RegionChoice } from '@/components/dropDowns/regionChoice';
import { linelessBarMetrics, windowHeight } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { SectionListScreen, type Row } from '@/components/uiKit';
import { getRankList } from '../api';
import { OrderToggles } from '../OrderToggles';
import { RankNavBar } from '../RankNavBar';
import { NO_REGION, NOT_CHOSEN } from '../region/regionFilter';
import { ShopRankRow } from '../rows/shopRows';
import { TattooistRankRow } from '../rows/TattooistRankRow';
import type { RankItem } from '../types';
import { HubDialogs } from './HubDialogs';
import {
  filterTabs,
  hubQuery,
  listsShops,
  storedRegion,
  storeRegion,
  UNFILTERED,
  type Choice,
  type HubDialog,
  type HubFilters,
} from './hubFilters';
import { HubHeader } from './HubHeader';
import { LocationClosedBanner, OneButtonAlert, OwnStandingTips, SigningTip } from './hubTips';

/** A tattooist or a shop, as the identity filter says. */
type Entry = RankItem & ShopRankRecord;

/** The one section. Its first row stands for the viewer's own tips, and is no entry. */
interface Section {
  data: Entry[];
}

interface State extends HubFilters {
  dialog?: HubDialog;
  /**
   * One field for both prompts, so that at most one of them is visible at a time.
   */
  prompt?: 'joinShop' | 'nameApprove';
  /**
   * Goes up by one with each choice of identity and is handed to `HubDialogs`. No other filter
   * change touches it.
   */
  resets: number;
  /**
   * Only ever goes from false to true. While it is false the header shows the location banner.
   */
  isOpenLocationPermission: boolean;
  /**
   * Measured by the header's `onLayout`, so it is 0 until the first layout and changes when a tip
   * appears or is closed.
   */
  headerHeight: number;
}

const TOGGLES = [
  ['bao', '签约保障'],
  ['nearest', '离我最近'],
] as const;

/**
 * Used both for the row's style and for the `top` of the dialogs. Keeping one constant makes the
 * dialogs start right below the toggles.
 */
const TOGGLE_ROW_HEIGHT = 48;

/** After a change of filter, this much of the header shows again above the bar. */
const SCROLL_BACK = 200;

/**
 * The empty object takes index 0. Even `sectionOf([])` therefore gives a section with one row,
 * which keeps the filter bar and the tips on the screen when there are no entries.
 */
const sectionOf = (entries: Entry[]): Section[] => [{ data: [{}, ...entries] }];

export class RankingHubScreen extends SectionListScreen<'TattooRankListTabs', Section, State> {
  /**
   * Shared by `initData` and `_chooseRegion`: a `begin()` in either one supersedes a location
   * lookup that is still running.
   */
  private readonly locating = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return {
      ...UNFILTERED,
      selectedTattoo: { name: '纹身师', code: NOT_CHOSEN },
      selectedCity: NO_REGION,
      sameCity: false,
      resets: 0,
      isOpenLocationPermission: false,
      headerHeight: 0,
    };
  }

  // The entries in the header are there whatever becomes of a load.
  override needInit() {
    return false;
  }

  override onMount() {
    // When the host reports the change, the whole first load runs again, now with a position to
    // find. Its own `begin()` replaces the lookup started below if that has not ended.
    this.listenToHost('locationChangeAtLocationPermissionOpenView', () => {
      this.setState({ isOpenLocationPermission: true });
      void this.initData();
    });
    void this.initData();
  }

  override getDataByApi(isMore?: boolean) {
    // A refresh starts at index 0. Loading more starts at the number of entries received so far,
    // with the filters as they stand in the state.
    return getRankList(hubQuery(this.state, isMore ? this.state.listCount : 0));
  }

  override onRefreshSuccess({ data, hasMore = false }: Envelope<Listed<Entry>>) {
    const page = data?.list ?? [];
    // `listCount` is taken from the page and not from the rows, because it becomes the next
    // request's index. With a page of 20 entries the section has 21 rows, but the next index must
    // be 20.
    return { list: sectionOf(page), listCount: sentLength(page), hasMore };
  }

  override onLoadMoreSuccess({ data, hasMore = false }: Envelope<Listed<Entry>>) {
    const page = data?.list ?? [];
    const listCount = this.state.listCount + sentLength(page);
    // `entries` leaves the tips row out and `sectionOf` puts it back. Spreading the old rows
    // directly would add a second placeholder with each page.
    return { list: sectionOf([...this.entries, ...page]), listCount, hasMore };
  }

  override isStickySectionHeadersEnabled() {
    return true;
  }

  override sectionListStyle() {
    return styles.white;
  }

  // However few the rows, the bar must be able to reach the top, where its dialogs hang.
  override sectionListContentStyle() {
    const { list, headerHeight } = this.state;
    // Example: with a header of 300, a window of 800 and a navigation bar of 88, the content is at
    // least 1012 high. The visible part is 712, so the list can scroll by 300, which is just what
    // `scrollToBar` needs.
    return list.length > 0 && { minHeight: headerHeight + windowHeight - linelessBarMetrics.totalHeight };
  }

  override renderHeader() {
    return <RankNavBar title="排行榜" />;
  }

  override _getHeaderComponent() {
    return (
      <View onLayout={({ nativeEvent }) => this.setState({ headerHeight: nativeEvent.layout.height })}>
        {!this.state.isOpenLocationPermission && <LocationClosedBanner />}
        <SigningTip />
        <HubHeader />
      </View>
    );
  }

  override _renderSectionHeader() {
    // `dialog` is taken out of each cell and used for its open mark and its press handler.
    const cells = filterTabs(this.state).map(({ dialog, ...cell }) => ({
      ...cell,
      isOpen: dialog === this.state.dialog,
      onPress: () => this.openDialog(dialog),
    }));
    return (
      <View style={styles.white}>
        <FilterBar cells={cells} />
        <View style={[commonStyles.row, styles.toggles]}>
          <OrderToggles
            toggles={TOGGLES}
            lit={this.state.toggle}
            onChange={(toggle) => this._filter({ toggle })}
          />
        </View>
      </View>
    );
  }

  override renderItem = ({ item, index }: Row<Entry>) => {
    // Index 0 is the placeholder from `sectionOf`, so the first real entry has index 1.
    if (index === 0) {
      const onClickJoin = () => this.setState({ prompt: 'joinShop' });
      return <OwnStandingTips onClickCreate={this._createShop} onClickJoin={onClickJoin} />;
    }
    // The row type follows the current filter, not the item itself. Entries of the other identity
    // must be gone from the list before the filter changes.
    return listsShops(this.state) ? <ShopRankRow item={item} /> : <TattooistRankRow item={item} />;
  };

  override renderFloatViews() {
    const { dialog, resets, prompt } = this.state;
    return (
      <>
        <HubDialogs
          open={dialog}
          top={linelessBarMetrics.totalHeight + FILTER_BAR_HEIGHT + TOGGLE_ROW_HEIGHT}
          filters={this.state}
          resets={resets}
          closeAlert={() => this.setState({ dialog: undefined })}
          onIdentity={this._chooseIdentity}
          onRegion={this._chooseRegion}
          onFilter={this._filter}
        />
        <OneButtonAlert
          visible={prompt === 'joinShop'}
          title={'请联系您所在工作室的主理人\n邀请您加入已创建好的店铺'}
          onConfirm={this._closePrompt}
        />
        <ConfirmDialog
          visible={prompt === 'nameApprove'}
          title="纹身师需先完成实名认证"
          confirmText="实名认证"
          onCancel={this._closePrompt}
          onConfirm={this._approveName}
        />
      </>
    );
  }

  private get entries() {
    return this.state.list[0]?.data.slice(1) ?? [];
  }

  /** The first load. The region that was chosen on an earlier visit counts only where there is a position. */
  private async initData() {
    // Has to come before the first `await`, so that a region the user picks during the lookup
    // counts as the later one.
    const isCurrent = this.locating.begin();
    const { userId, city } = this.ownerInfo;
    const isAllowed = await hasLocationPermission();
    // Set before the `isCurrent` check, since the permission holds even when this lookup has been
    // overtaken.
    if (isAllowed) this.setState({ isOpenLocationPermission: true });
    const located = isAllowed ? await getLocatedCity() : undefined;
    // Without a located city the stored region is not even read, and the result is `NO_REGION`.
    // With one, the stored region wins over it. The located city is used for all its counties,
    // through `ANY_CODE`.
    const region = located && ((await storedRegion(userId)) ?? { ...located, countyCode: ANY_CODE });
    if (!isCurrent()) return;
    this.setState({ selectedCity: region ?? NO_REGION, sameCity: sameId(region?.cityCode, city) });
    this.loadQuery();
  }

  /** Not `requery`: the bar that was tapped stays in view. */
  private loadQuery() {
    this.beginQuery();
    this.reInit();
  }

  private scrollToBar(below = 0) {
    // With a header of 500, `SCROLL_BACK` gives an offset of 300. With a header of 120 the
    // difference is negative, so the offset stays at 0.
    this.scrollToOffset({ offset: Math.max(0, this.state.headerHeight - below), animated: false });
  }

  /**
   * The dialogs hang at a fixed distance from the top of the screen. The bar is moved there first,
   * without animation, so that the two meet.
   */
  private openDialog(dialog: HubDialog) {
    this.scrollToBar();
    this.setState({ dialog });
  }

  /**
   * Merges the change into the filters and closes the open dialog. A key that is present with the
   * value undefined also overwrites, which is how `toggle` can be cleared.
   */
  private readonly _filter = (change: Partial<HubFilters>) => {
    void this.setAsyncState({ ...change, dialog: undefined });
    this.scrollToBar(SCROLL_BACK);
    this.loadQuery();
  };

  private readonly _chooseRegion = (selectedCity: RegionChoice) => {
    // Overtakes a running `initData`, which would otherwise replace the user's choice with the
    // located city when it ends.
    this.locating.begin();
    this._filter({ selectedCity });
    storeRegion(this.ownerInfo.userId, selectedCity);
  };

  private readonly _chooseIdentity = (selectedTattoo: Choice) => {
    const resets = this.state.resets + 1;
    // `UNFILTERED` leaves the region and `sameCity` as they are. The list is emptied in the same
    // update because `renderItem` would draw the old tattooists as shops, or the reverse, until
    // the new page arrives.
    this.setState({ ...UNFILTERED, selectedTattoo, resets, dialog: undefined, list: sectionOf([]) });
    this.scrollToBar();
    this.loadQuery();
  };

  private readonly _createShop = () => {
    // Only a `v` of exactly 1 leads on to the shop form. Any other value opens the real-name
    // prompt.
    if (this.ownerInfo.v === 1) void toShopCreation(this.nav);
    else this.setState({ prompt: 'nameApprove' });
  };

  private readonly _closePrompt = () => this.setState({ prompt: undefined });

  private readonly _approveName = () => {
    // The prompt is closed before leaving, so that it is not still open when the user comes back.
    this._closePrompt();
    navigation.push('NameApprove');
  };
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  toggles: { height: TOGGLE_ROW_HEIGHT, gap: 10, paddingHorizontal: pageMargin2 },
});
