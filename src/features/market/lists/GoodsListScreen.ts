import type { FlatListProps, StyleProp, ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { ListScreen } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { noteArrival } from '../goods/useSeckillTime';
import type { MarketCommodity } from '../types';

/** Goods on the market's grey. A page holds them in `list`; a list that comes whole is the payload itself. */
export abstract class GoodsListScreen<
  Route extends RouteName,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, MarketCommodity, State, Props> {
  // The rows are low: the usual eleven screens would keep some eighty of them mounted.
  override getListProps(): Partial<FlatListProps<MarketCommodity>> {
    return { windowSize: 7 };
  }

  protected override async request(isMore?: boolean, offset?: number) {
    const res = await super.request(isMore, offset);
    if (res.isOk) noteArrival(this.getRows(res.data) ?? []);
    return res;
  }

  override flatListStyle(): StyleProp<ViewStyle> {
    return marketPage.ground;
  }
}
