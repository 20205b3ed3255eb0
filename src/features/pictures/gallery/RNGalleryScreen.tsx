import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Search from 'lucide-react-native/icons/search';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { isAdPlaceholder } from '@/app/ads/listAds';
import { statisticalClick } from '@/app/api/statistics';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import type { Listed } from '@/app/http/paging';
import { notYetHeld, withoutIndex } from '@/app/lists';
import { navigation } from '@/app/navigation/navigation';
import type { Manuscript } from '@/app/records/manuscript';
import type { GalleryItem } from '@/app/records/pictureSet';
import { isTourist } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { BarButton } from '@/components/bars/BarButton';
import { Waterfall, type WaterfallRef } from '@/components/layout/Waterfall';
import { windowWidth } from '@/components/metrics';
import { LoadFailure } from '@/components/screens/LoadStates';
import { layers } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  NavBarWithoutBottomLine,
  WhiteScreen,
  type Row,
  type ScrollEvent,
} from '@/components/uiKit';
import { getManuscriptRecommendAPI } from '@/features/manuscript/listApi';
import { isAndroid } from '@/platform/os';
import { GalleryExpressAdCell } from '../components/GalleryExpressAdCell';
import { GalleryGridItem, GRID_ITEM_WIDTH, GRID_SLOT_HEIGHT } from '../components/galleryCells';
import { SubmitButton } from '../components/SubmitButton';
import { getGalleryListAPI } from '../galleryApi';
import { ScrollPager } from '@/components/screens/ScrollPager';
import { GalleryListType } from '../types';
import { GalleryHeader } from './GalleryHeader';
import { GalleryTabRow } from './GalleryTabRow';
import { GALLERY_TABS, NO_ROWS, withPage, type GalleryRows, type GalleryTab } from './galleryTabs';

type Entry = GalleryRows['list'][number];

type State = {
  tabIndex: number;
  topList: Manuscript[];
  /** Absent until the first page is in. */
  rows?: GalleryRows;
  /** No load is running: without rows, the first one has failed. */
  isIdle?: boolean;
  showTabBar: boolean;
  hiddenBtn: boolean;
};

const TAB_ROW_OFFSET = 304;
/** How much further a signed-in user's grid scrolls on Android. */
const ANDROID_EXTRA = ((windowWidth - 13) * 176) / 724 - 2;
const RANKING_CLICK = 20;

function openCounted(route: 'GallerySearch' | 'NewCommodityTag' | 'NicePictures', event: string) {
  navigation.push(route);
  UMAnalytics.statisticsEvent(event);
}

function openRanking() {
  void statisticalClick({ type: RANKING_CLICK });
  navigation.push('RankingHot');
}

function openRankingFromHeader() {
  UMAnalytics.statisticsEvent('gallery_hot_picture_download_rank');
  openRanking();
}

const renderBarButtons = () => (
  <>
    <BarButton label="搜索" icon={Search} onPress={() => openCounted('GallerySearch', 'gallery_search')} />
    <BarButton
      label="分类"
      icon={LayoutGrid}
      onPress={() => openCounted('NewCommodityTag', 'gallery_classify')}
    />
  </>
);

export class RNGalleryScreen extends WhiteScreen<'RNGallery', State> {
  private readonly grid = createRef<WaterfallRef<Entry>>();
  private readonly pager = new ScrollPager<Listed<GalleryItem>>(this.lifetime, {
    entriesOf: (payload) => payload?.list ?? [],
    onPage: (payload, isFirst) => {
      const held = isFirst ? NO_ROWS : (this.state.rows ?? NO_ROWS);
      const added = notYetHeld(held.list, payload?.list ?? []);
      return this.setAsyncState({ rows: withPage(held, added, this.adSlot) });
    },
  });

  override getInitState(): State {
    return {
      tabIndex: this.navigationParams.tabIndex ?? 1,
      topList: [],
      showTabBar: false,
      hiddenBtn: false,
    };
  }

  override onMount() {
    for (const { adCloseEvent } of GALLERY_TABS) this.listenToHost(adCloseEvent, this.closeExpressMarqueeAd);
    this._load();
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar back bottomLine title="纹身图库" renderRightView={renderBarButtons} />
    );
  }

  override renderBody() {
    const { rows, topList, tabIndex, isIdle } = this.state;
    if (!rows) return isIdle && <LoadFailure onRetry={this._load} />;
    return (
      <Waterfall
        ref={this.grid}
        data={rows.list}
        itemWidth={GRID_ITEM_WIDTH}
        inset={9}
        heightForItem={() => GRID_SLOT_HEIGHT}
        renderItem={this._renderItem}
        ListHeaderComponent={
          <GalleryHeader
            manuscripts={topList}
            onBannerPress={() => openCounted('NicePictures', 'gallery_pictureset_all')}
          >
            <GalleryTabRow
              tabIndex={tabIndex}
              onTab={this._switchFromHeader}
              onRanking={openRankingFromHeader}
            />
          </GalleryHeader>
        }
        onScroll={this._onScroll}
        onScrollBeginDrag={() => this.setState({ hiddenBtn: true })}
      />
    );
  }

  override renderFloatViews() {
    const { showTabBar, hiddenBtn, tabIndex } = this.state;
    return (
      <>
        <SubmitButton tucked={hiddenBtn} />
        {showTabBar && (
          <GalleryTabRow
            tabIndex={tabIndex}
            style={styles.floating}
            onTab={this._switchTab}
            onRanking={openRanking}
          />
        )}
      </>
    );
  }

  private get tab() {
    return GALLERY_TABS.find(({ tabIndex }) => tabIndex === this.state.tabIndex);
  }

  private get adSlot() {
    return this.tab && this.app.adOnOff?.[this.tab.adSlot];
  }

  private get scrollsFurther() {
    return isAndroid && !isTourist(this.ownerInfo);
  }

  private readonly _renderItem = ({ item, index }: Row<Entry>) =>
    isAdPlaceholder(item) ? (
      <GalleryExpressAdCell open={this.adSlot?.open} eventName={this.tab?.adCloseEvent} index={index} />
    ) : (
      <GalleryGridItem item={item} />
    );

  private readonly _load = () => {
    void this.getManuscripts();
    void this._getGalleryList(this.tab?.listType ?? GalleryListType.newest);
  };

  private async getManuscripts() {
    const res = await getManuscriptRecommendAPI();
    if (res.isOk) this.setState({ topList: res.data.data?.list ?? [] });
    else toastFailure(res);
  }

  private async _getGalleryList(type: string) {
    this.setState({ isIdle: false });
    await this.pager.load((index) => getGalleryListAPI(type, index));
    this.setState({ isIdle: true });
  }

  private readonly _switchTab = async ({ tabIndex, listType }: GalleryTab) => {
    const offset = TAB_ROW_OFFSET + (this.scrollsFurther ? ANDROID_EXTRA : 0);
    this.grid.current?.scrollToOffset({ offset, animated: false });
    this.setState({ tabIndex });
    await this._getGalleryList(listType);
    this.setState({ showTabBar: false });
  };

  private readonly _switchFromHeader = async (tab: GalleryTab) => {
    await this._switchTab(tab);
    if (tab.tapEvent) UMAnalytics.statisticsEvent(tab.tapEvent);
  };

  private readonly _onScroll = (event: ScrollEvent) => {
    const threshold = TAB_ROW_OFFSET + (this.scrollsFurther ? ANDROID_EXTRA - 10 : 0);
    const showTabBar = event.nativeEvent.contentOffset.y > threshold;
    if (showTabBar !== this.state.showTabBar) this.setState({ showTabBar });
    this.pager.onScroll(event);
  };

  private readonly closeExpressMarqueeAd = (closed: number) =>
    this.setState(({ rows }) => ({
      rows: rows && { ...rows, list: withoutIndex(rows.list, closed) },
    }));
}

const styles = StyleSheet.create({
  floating: {
    position: 'absolute',
    top: NavBarWithoutBottomLine.totalHeight,
    left: 0,
    right: 0,
    zIndex: layers.floatingBar,
  },
});
