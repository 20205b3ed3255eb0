import type { RouteName } from '@/app/navigation/routeParams';
import { ListScreen } from './ListScreen';

/** A list with no word under its last row. */
export abstract class OpenEndedListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, Item, State, Props> {
  override getListFooterNoMoreText() {
    return '';
  }
}
