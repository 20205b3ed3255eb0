import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { pageBgColor } from '@/components/styles';

/** Cards on the page's grey, with no words at the end of the list. */
export abstract class CultivationListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
> extends OpenEndedListScreen<Route, Item, State> {
  override rootStyle() {
    return greyPage.ground;
  }
}

/** For a page and for its header. */
export const greyPage = StyleSheet.create({ ground: { backgroundColor: pageBgColor } });
