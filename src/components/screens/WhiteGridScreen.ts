/*
 * Turns `ListScreen` into a grid purely by overriding its layout and style methods; loading,
 * paging and drawing the items remain with the base and the subclass.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { colors } from '../styles';
import { ListScreen } from './ListScreen';

/** A paged list of cards in two columns on white. */
export abstract class WhiteGridScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, Item, State, Props> {
  override rowHeight() {
    return 200;
  }

  override renderNumColumns() {
    return 2;
  }

  override rootStyle(): StyleProp<ViewStyle> {
    return whiteGridStyles.white;
  }

  override flatListStyle(): StyleProp<ViewStyle> {
    return whiteGridStyles.white;
  }

  /**
   * A subclass that overrides this has to spread `super.getListProps()` to keep the 10-point gap
   * above the first row.
   */
  override getListProps() {
    return { contentContainerStyle: whiteGridStyles.content };
  }
}

/**
 * Exported, so a change here also reaches whoever imports these styles.
 */
export const whiteGridStyles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  content: { paddingTop: 10 },
});
