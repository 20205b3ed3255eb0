import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import type { HeaderProps } from '@/components/screens/Screen';
import { colors, pageBgColor } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import type { FlowDepth } from '../types';

/** A white page under a bar with a back arrow. */
export abstract class AccountScreen<
  Route extends RouteName,
  State extends object = object,
  BaseState extends object = object,
> extends Screen<Route, State, object, BaseState> {
  override getHeaderProps(): HeaderProps {
    return { back: true };
  }

  override renderHeader(): ReactNode {
    return <CommonWithoutBottomLineNavBar {...this.getHeaderProps()} />;
  }

  override rootStyle(): StyleProp<ViewStyle> {
    return rootStyles.white;
  }

  /** How many screens of this flow are open, this one included. */
  protected get depth() {
    return Number((this.navigationParams as FlowDepth).backTime ?? 0) + 1;
  }

  /** Returns to the screen that started the flow. */
  protected closeFlow() {
    this.closeScreens(this.depth);
  }

  /** Returns to the main screen. */
  protected closeAll(next?: () => unknown) {
    this.closeScreens(-1, true, next);
  }
}

export const rootStyles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  grey: { backgroundColor: pageBgColor },
  dark: { backgroundColor: colors.night },
});
