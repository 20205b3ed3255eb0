/*
 * Shows one of several goods lists, picked by the route's `type` through a table of titles and
 * requests. The category and brand live in the state, start from the route's parameters and are
 * read anew by each request. Choosing a filter therefore sets the state first and queries again
 * afterwards. Only the kind "SPUs" has the filter bar; the other kinds run through the same path
 * without it.
 */
import { localSuccess, type ApiResponse } from '@/app/http/response';
import { decodeUriText } from '@/app/uriText';
import { FILTER_BAR_HEIGHT } from '@/components/dropDowns/FilterBar';
import type { Row } from '@/components/uiKit';
import { MarketProductItem } from '../goods/MarketProductItem';
import type { MarketCommodity, Named } from '../types';
import {
  getFreeDeliversAPI,
  getHotsAPI,
  getLeastGoodsAPI,
  getNoviciateAPI,
  getRebatesAPI,
  getSalePromotionsAPI,
  getSecKillsAPI,
  getSKUsAPI,
  getSPUsAPI,
} from './api';
import { CateBrandFilterBar } from './CateBrandFilterBar';
import { GoodsListScreen } from './GoodsListScreen';
import { unlessZero } from './listParams';

interface State {
  /** The category; for the kind "SKUs", the product. */
  subject: Partial<Named>;
  brand?: Partial<Named>;
}

interface Source {
  /** Without one, the route's own shows. */
  title?: string;
  /**
   * Gets the whole state, and each kind takes what it needs: with category 'c1' and brand 'b1',
   * "SPUs" asks for ('c1', 'b1', offset), while "SKUs" uses just the subject's id.
   */
  request: (state: State, offset: number) => Promise<ApiResponse>;
}

/**
 * `satisfies` checks the entries but keeps their literal keys, from which `GoodsListKind` is
 * derived. The requests named directly take no parameters: they ignore the state and the offset.
 */
const SOURCES = {
  SPUs: {
    title: '商品',
    request: ({ subject, brand }, offset) => getSPUsAPI(subject._id, brand?._id, offset),
  },
  SKUs: { request: ({ subject }, offset) => getSKUsAPI(subject._id, offset) },
  leastGood: { title: '新品上架', request: getLeastGoodsAPI },
  hotGoods: { title: '热卖专区', request: getHotsAPI },
  rebate: { title: '返现专区', request: getRebatesAPI },
  freeDeliver: { title: '包邮专区', request: getFreeDeliversAPI },
  seckills: { title: '秒杀专区', request: getSecKillsAPI },
  salePromotion: { title: '限时特卖专区', request: getSalePromotionsAPI },
  noviciate: { title: '新手专区', request: getNoviciateAPI },
} satisfies Record<string, Source>;

export type GoodsListKind = keyof typeof SOURCES;

/** The general goods list, which the host opens: a category with its filters, a product's SKUs, or a promotion. */
export class MarketProductsScreen extends GoodsListScreen<'MarketProducts', State> {
  override getInitState(): State {
    const { _id, title, brandId, brandTitle } = this.navigationParams;
    return {
      subject: { _id, name: title },
      brand: { _id: unlessZero(brandId), name: unlessZero(brandTitle) },
    };
  }

  /**
   * The filter bar floats with an absolute position, so the margin under the header keeps it from
   * covering the first goods.
   */
  override getHeaderProps() {
    return {
      title: this.source?.title ?? decodeUriText(this.navigationParams.title),
      back: true,
      style: this.hasFilter && { marginBottom: FILTER_BAR_HEIGHT },
    };
  }

  /**
   * For an unknown kind the optional call gives undefined, and a local empty success takes its
   * place: the list shows its empty text rather than an error.
   */
  override async getDataByApi(_isMore: boolean, offset: number) {
    return this.source?.request(this.state, offset) ?? localSuccess([]);
  }

  override getEmptyText() {
    return '没有找到更多产品';
  }

  override renderItem = ({ item }: Row<MarketCommodity>) => <MarketProductItem data={item} />;

  /**
   * `requery` runs as the callback of `setState`, because the request reads the state and would
   * otherwise go out with the old filter. "显示全部" hands over no brand, which clears the brand and
   * lifts that filter.
   */
  override renderFloatViews() {
    if (!this.hasFilter) return null;
    return (
      <CateBrandFilterBar
        cate={this.state.subject}
        brand={this.state.brand}
        onCateSelected={(subject) => this.setState({ subject }, this.requery)}
        onBrandSelected={(brand) => this.setState({ brand }, this.requery)}
      />
    );
  }

  /** None for a kind that the host knows and this screen does not. */
  private get source(): Source | undefined {
    return SOURCES[this.navigationParams.type];
  }

  private get hasFilter() {
    return this.navigationParams.type === 'SPUs';
  }
}
