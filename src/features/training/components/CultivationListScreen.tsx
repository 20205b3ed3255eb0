import { StyleSheet } from 'react-native';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { pageBgColor } from '@/components/styles';
import { ListScreen } from '@/components/uiKit';

/** Cards on the page's grey, with no words at the end of the list. */
export abstract class CultivationListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
> extends ListScreen<Route, Item, State> {
  override rootStyle() {
    return greyPage.ground;
  }

  override getRows({ data }: Envelope<Listed<Item>>) {
    return data?.list;
  }

  override getListFooterNoMoreText() {
    return '';
  }
}

/** For a page and for its header. */
export const greyPage = StyleSheet.create({ ground: { backgroundColor: pageBgColor } });
