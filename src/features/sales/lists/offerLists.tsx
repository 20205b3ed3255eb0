/*
 * Supplies the lists that the sales screens put under their filter bars. A list takes its query as
 * a prop and merges it with the row index on each load, so it reads the current query but doesn't
 * reload by itself when the prop changes. The subclasses choose the row component, the columns
 * and, for the grid, another endpoint.
 */
import { getSalesList, getSalesTattooList, type SalesQuery } from '@/app/api/specialOffers';
import type { ShopWithOffers, SpecialTattoo } from '@/app/records/specialTattoo';
import { SaleTattooItem } from '@/components/cards/SaleTattooItem';
import { ListScreen, type Row } from '@/components/uiKit';
import { SaleServiceItem } from './SaleServiceItem';
import { SaleShopItem } from './SaleShopItem';

export interface SalesList {
  requery(): void;
}

/** The rows for a query. Whoever changes the query reloads it. */
abstract class QueriedList<Item> extends ListScreen<never, Item, object, { query: SalesQuery }> {
  override onMount() {
    this.listen('changeSpecialTattoo', this.reInit);
    this.listen('changeSpecialTattooList', this.reInit);
  }

  override renderHeader() {
    return null;
  }

  override getDataByApi(_isMore: boolean, index: number) {
    return getSalesList({ ...this.props.query, index });
  }
}

// Shops and offers are two lists, so that neither ever draws the other's rows.
export class SalesShopList extends QueriedList<ShopWithOffers> {
  /**
   * The index keeps keys apart if a shop occurs twice. With the id, a different shop in the same
   * place gets a new, folded card, as when "0-17" becomes "0-23".
   */
  override _keyExtractor({ companyId }: ShopWithOffers, index: number) {
    // A card that was unfolded stays with its shop.
    return `${index}-${companyId}`;
  }

  override renderItem = ({ item }: Row<ShopWithOffers>) => <SaleShopItem data={item} />;
}

export class SalesChoiceList extends QueriedList<SpecialTattoo> {
  override renderNumColumns() {
    return 2;
  }

  override renderItem = ({ item }: Row<SpecialTattoo>) => <SaleServiceItem data={item} />;
}

export class SalesTattooGrid extends SalesChoiceList {
  /**
   * Leaves out the inherited onMount on purpose of the second event: calling it too would also run
   * reInit there, besides reloadFromTop.
   */
  override onMount() {
    this.listen('changeSpecialTattoo', this.reInit);
    this.listen('changeSpecialTattooList', this.reloadFromTop);
  }

  override getDataByApi(_isMore: boolean, index: number) {
    return getSalesTattooList({ ...this.props.query, index });
  }

  override renderItem = ({ item }: Row<SpecialTattoo>) => <SaleTattooItem data={item} />;
}
