/*
 * Puts white behind both the screen and the list of a `ListScreen` and leaves everything else to
 * the base.
 */
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { colors } from '../styles';
import { ListScreen } from './ListScreen';

export abstract class WhiteListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, Item, State, Props> {
  override rootStyle() {
    return styles.white;
  }

  override flatListStyle() {
    return styles.white;
  }
}

/**
 * May stand below the class, since the methods read it only when called.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
});
