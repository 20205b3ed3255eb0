/*
 * Gives the sticker shop's goods screens their common look: two columns, a fixed row height and
 * one kind of card. Subclasses supply the header and the request.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import type { Row } from '@/components/uiKit';
import { marketPage } from '@/features/market/components/pageStyles';
import { gridStyles } from '@/features/market/goods/GoodsSection';
import { GoodsListScreen } from '@/features/market/lists/GoodsListScreen';
import type { MarketCommodity } from '@/features/market/types';
import { FanMarketCommodity } from './FanMarketCommodity';

/** The sticker shop's goods in two columns, with no words at the list's end. */
export abstract class StickerGridScreen<
  Route extends RouteName,
  State extends object = object,
> extends GoodsListScreen<Route, State> {
  override renderNumColumns() {
    return 2;
  }

  /**
   * React Native accepts `columnWrapperStyle` only on a list with several columns, so this depends
   * on `renderNumColumns` staying above 1.
   */
  override getListProps() {
    return { columnWrapperStyle: gridStyles.row, contentContainerStyle: marketPage.topGap };
  }

  override getListFooterNoMoreText() {
    return '';
  }

  override rowHeight() {
    return 250;
  }

  /**
   * This is an instance field, so it hides a prototype method of the same name.
   */
  override renderItem = ({ item }: Row<MarketCommodity>) => <FanMarketCommodity data={item} />;
}
