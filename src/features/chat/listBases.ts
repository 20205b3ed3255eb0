import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { ListScreen } from '@/components/uiKit';

/** A list whose pages hold their rows in `list`. */
export abstract class ListedScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
> extends ListScreen<Route, Item, State> {
  override getRows({ data }: Envelope<Listed<Item>>) {
    return data?.list;
  }
}

/** The same, with no word under its last row. */
export abstract class OpenEndedListScreen<Route extends RouteName, Item> extends ListedScreen<Route, Item> {
  override getListFooterNoMoreText() {
    return '';
  }
}
