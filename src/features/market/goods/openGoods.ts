import { navigation } from '@/app/navigation/navigation';
import type { MarketCommodity, Named } from '../types';

/** The `type` of an item that stands for a whole product. */
export const SPU = 'spu';

/** For lists that do not say what their items are: only a SKU names its product. */
export const kindByIds = ({ spu_id }: MarketCommodity) => (spu_id ? '' : SPU);

const openSkus = (_id: string | undefined, title: string | undefined) =>
  navigation.push('MarketSpus', { _id, title, type: 'SKUs' });

export const openCategory = ({ _id, name }: Partial<Named>) =>
  navigation.push('ProductSearchAndCate', { _id, title: name, type: 'SPUs' });

/** For a card of a grid. `kind` counts when the item has no `type` of its own. */
export function openCommodity({ _id, title, type }: MarketCommodity, kind?: string) {
  if ((type || kind) === SPU) openSkus(_id, title);
  else navigation.push('MarketProductDetail', { _id });
}

/** For a row of a list. */
export function openListedGoods({ _id, spu_id, title, type }: MarketCommodity) {
  if (_id && type !== SPU) navigation.push('MarketProductDetail', { _id, spu_id });
  else openSkus(_id || spu_id, title);
}
