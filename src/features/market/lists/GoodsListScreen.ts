import type { FlatListProps, StyleProp, ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { ListScreen } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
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

  override flatListStyle(): StyleProp<ViewStyle> {
    return marketPage.ground;
  }
}
