/*
 * Holds what the two special rankings share: a banner above a sheet of order toggles, a pinned
 * copy of those toggles, and the request behind them. A subclass supplies listType, ownOrder and
 * the banner. Both toggle bars read the order from state, so they light up alike, and a change
 * there starts the query again.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { scaled } from '@/components/metrics';
import { getFemaleTattooList } from '../api';
import { OrderToggles } from '../OrderToggles';
import { BannerSheet, BarRow, PinnedCity } from '../region/bars';
import { regionFilter } from '../region/regionFilter';
import { RegionRankScreen, type RegionState } from '../region/RegionRankScreen';

/** Named as in the query. */
export type SpecialOrder = 'recommend' | 'nearest' | 'hot';

export interface SpecialState extends RegionState {
  order?: SpecialOrder;
}

/** The female tattooists and the craft ranking: one list on the server, with two orders that may both be off. */
export abstract class SpecialRankScreen<
  Route extends RouteName,
  Item,
  State extends SpecialState,
> extends RegionRankScreen<Route, Item, State> {
  protected abstract readonly listType: number;

  /** The order that is offered beside popularity. */
  protected abstract readonly ownOrder: readonly [SpecialOrder, label: string];

  abstract renderBanner(): ReactNode;

  /** Ends the pinned bar. */
  renderPinnedLink(): ReactNode {
    return null;
  }

  /**
   * Subclasses draw their banner at this height too, so picture and scroll sums agree.
   */
  override getBannerHeight() {
    return scaled(195);
  }

  /**
   * The order's name becomes the key itself: 'hot' adds hot: 1 to the query, and without an order
   * no such key is sent.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    const { selectedCity, order } = this.state;
    const orderSwitch = order ? { [order]: 1 } : {};
    return getFemaleTattooList({
      type: this.listType,
      index: offset,
      ...regionFilter(selectedCity),
      ...orderSwitch,
    });
  }

  override _getHeaderComponent() {
    return (
      <View>
        {this.renderBanner()}
        <BannerSheet>
          <BarRow>{this.renderToggles()}</BarRow>
        </BannerSheet>
      </View>
    );
  }

  override renderPinnedBar() {
    return (
      <BarRow>
        {this.renderToggles()}
        <PinnedCity label={this.cityLabel} isOpen={this.isCityDialogOpen} onPress={this.openUnderPinnedBar} />
        {this.renderPinnedLink()}
      </BarRow>
    );
  }

  private renderToggles() {
    const toggles = [this.ownOrder, ['hot', '人气最高']] as const;
    return (
      <OrderToggles<SpecialOrder> toggles={toggles} lit={this.state.order} onChange={this._changeOrder} />
    );
  }

  /**
   * The order goes into state ahead of requery, because getDataByApi takes it from there.
   * Undefined leaves both toggles unlit.
   */
  private readonly _changeOrder = (order?: SpecialOrder) => {
    void this.setAsyncState({ order } as Partial<State>);
    this.requery();
  };
}
