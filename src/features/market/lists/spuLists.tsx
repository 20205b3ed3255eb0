/*
 * Two goods lists built on one paged screen, which hands each an offset and draws the rows it gets
 * back. The first loads the products of a category and can narrow them by brand; the second loads
 * the SKUs of a single product. Both take the id and the title from the route's params, so neither
 * can load without `_id`.
 */
import Search from 'lucide-react-native/icons/search';
import type { Row } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { openSearch } from '../components/SearchHint';
import { MarketGoodsItem } from '../goods/MarketGoodsItem';
import type { MarketCommodity } from '../types';
import { getSKUsAPI, getSPUsAPI } from './api';
import { GoodsListScreen } from './GoodsListScreen';
import { unlessZero } from './listParams';

/** The products of one category. */
export class ProductSearchAndCateScreen extends GoodsListScreen<'ProductSearchAndCate'> {
  override getHeaderProps() {
    return {
      title: this.navigationParams.title,
      back: true,
      style: marketPage.lineless,
      customRightImage: Search,
      customRightImageLabel: '搜索',
      customRightImageStyle: { width: 20 },
      rightImageEvent: openSearch,
    };
  }

  /**
   * The offset alone picks the page, so the first load and later ones take the same path.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    const { _id, brandId } = this.navigationParams;
    // A `brandId` of "0" or an empty one goes out as undefined, which leaves the category
    // unfiltered; "12" goes out unchanged.
    return getSPUsAPI(_id, unlessZero(brandId), offset);
  }

  override renderEmpty() {
    return null;
  }

  override renderItem = ({ item, index }: Row<MarketCommodity>) => (
    <MarketGoodsItem data={item} index={index} />
  );
}

/** The SKUs of one product. */
export class MarketSpusScreen extends GoodsListScreen<'MarketSpus'> {
  override getHeaderProps() {
    return { title: this.navigationParams.title, back: true, style: marketPage.lineless };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getSKUsAPI(this.navigationParams._id, offset);
  }

  /**
   * An empty product leaves the space blank in place of the base screen's own empty view.
   */
  override renderEmpty() {
    return null;
  }

  override renderItem = ({ item, index }: Row<MarketCommodity>) => (
    <MarketGoodsItem data={item} index={index} showDetail />
  );
}
