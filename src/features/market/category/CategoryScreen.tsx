/*
 * Shows a two-column category browser; subclasses supply the requests, the banner links and the
 * sub-category cards. Selecting a row marks it at once and then asks for its details, so the menu
 * can be ahead of the right column for a while. Each selection outdates the request before it,
 * which keeps a slow answer from replacing a newer one.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { sameId } from '@/app/records/common';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { InitScreen } from '@/components/uiKit';
import { BannerCarousel } from '../components/BannerCarousel';
import type { Storefront } from '../storefront';
import type { MarketBanner, MarketCategory, MarketCateInfo } from '../types';
import { CateMenuItem } from './CateMenuItem';

interface State {
  cateList: MarketCategory[];
  selectedIndex: number;
  /** The right column keeps this until another category's has come. */
  shown?: MarketCateInfo & { name?: string };
}

const MENU_WIDTH = 94;
const MARGIN = 10;

/**
 * On a window 375 wide this is 375 − 94 − 20 = 261.
 */
export const PANEL_WIDTH = windowWidth - MENU_WIDTH - 2 * MARGIN;

/** A shop's categories at the left; the chosen one's banners and sub-categories at the right. */
export abstract class CategoryScreen<Route extends 'Cate' | 'FanMarketAllCate'> extends InitScreen<
  Route,
  State
> {
  protected abstract readonly shop: Storefront;

  /**
   * One instance serves all selections; that is what lets a new one outdate the last.
   */
  private readonly infoRequest = new LatestRequest(this.lifetime);

  protected abstract requestInfo(_id: string): Promise<ApiResponse<MarketCateInfo>>;

  protected abstract openBanner(banner: MarketBanner): void;

  /** `name` is their parent's. */
  protected abstract renderSubCategories(categories: MarketCategory[], name?: string): ReactNode;

  override getInitState(): State {
    return { cateList: [], selectedIndex: 0 };
  }

  /**
   * Anything but an array becomes an empty list, as the menu and the row search both need an
   * array.
   */
  override onRefreshSuccess({ data }: Envelope<MarketCategory[]>) {
    return { cateList: Array.isArray(data) ? data : [] };
  }

  override renderSuccessBody() {
    const { cateList, selectedIndex, shown } = this.state;
    return (
      <View style={styles.columns}>
        <ScrollView role="tablist" style={styles.menu} showsVerticalScrollIndicator={false}>
          {cateList.map(({ name }, index) => (
            <CateMenuItem
              key={index}
              name={name}
              on={index === selectedIndex}
              onPress={() => this.onMenuPress(index)}
            />
          ))}
        </ScrollView>
        <ScrollView style={styles.panel} contentContainerStyle={styles.panelContent}>
          <BannerCarousel
            shop={this.shop}
            banners={shown?.banner}
            width={PANEL_WIDTH}
            onPress={(banner) => this.openBanner(banner)}
          />
          {!!shown?.subCategory?.length && this.renderSubCategories(shown.subCategory, shown.name)}
        </ScrollView>
      </View>
    );
  }

  /** The row of this category, or of its parent; else the first. */
  protected rowOf(item: Partial<MarketCategory> | undefined) {
    // The parent goes first because the menu holds no sub-categories: `cate-3-2` with the parent
    // `cate-3` leads to the row of `cate-3`. An empty parent id falls through to the item's own.
    const wanted = item?.parent_id || item?._id;
    const row = this.state.cateList.findLastIndex(({ _id }) => sameId(wanted, _id));
    // A search without a match gives −1, which becomes row 0.
    return Math.max(0, row);
  }

  protected onMenuPress(index: number) {
    void this.select(index);
  }

  /** Answers whether the row is still the selected one by the time that its request has ended. */
  protected async select(selectedIndex: number) {
    const category = this.state.cateList[selectedIndex];
    // There is no such row, for example in an empty list; the selection and any running request
    // stay as they are.
    if (!category) return false;
    const isCurrent = this.infoRequest.begin();
    this.setState({ selectedIndex });
    const res = await this.requestInfo(category._id);
    // The name comes from the category read before the wait, so it belongs to the answer even if
    // the list has been reloaded. A failed request leaves the earlier details in place.
    if (res.isOk && isCurrent()) this.setState({ shown: { ...res.data.data, name: category.name } });
    // A failed request still answers true if no other selection followed.
    return isCurrent();
  }
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  menu: { flexGrow: 0, flexShrink: 0, width: MENU_WIDTH, backgroundColor: colors.white },
  panel: { flex: 1, backgroundColor: '#f6f6f6' },
  panelContent: { gap: MARGIN, padding: MARGIN, paddingBottom: 100 },
});
