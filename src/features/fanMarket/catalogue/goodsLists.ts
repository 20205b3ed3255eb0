/*
 * Lists goods chosen by the route's parameters: one screen asks for products, the other for SKUs.
 * Both take their title from the route and leave paging and drawing to the base grid.
 */
import { getSKUsAPI, getSPUsAPI } from '../api';
import { StickerGridScreen } from './StickerGridScreen';

/** The products of one category. */
export class FanMarketSpuListScreen extends StickerGridScreen<'FanMarketSpuList'> {
  override getHeaderProps() {
    return { title: this.navigationParams.title, back: true };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getSPUsAPI(this.navigationParams._id, offset);
  }
}

/** The SKUs of one product or of one category. */
export class FanMarketSkuListScreen extends StickerGridScreen<'FanMarketSkuList'> {
  override getHeaderProps() {
    return { title: this.navigationParams.title, back: true };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    // The route's `_id` is a product's here and goes out as `spu_id`; a category comes in its own
    // parameter. The one that was not given stays undefined.
    const { _id, category_id } = this.navigationParams;
    return getSKUsAPI({ spu_id: _id, category_id, index: offset });
  }
}
