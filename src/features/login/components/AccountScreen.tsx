import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { goBack, navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { palette } from '@/assets/palette';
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

  // An answer that comes after the screen has gone must not close the screens beneath it.
  protected close() {
    if (!this.lifetime.isOver) goBack();
  }

  /** Returns to the screen that started the flow. */
  protected closeFlow() {
    if (!this.lifetime.isOver) navigation.goBackTime(this.depth);
  }

  /** Returns to the main screen. */
  protected closeAll() {
    if (!this.lifetime.isOver) navigation.goBackTime(-1);
  }
}

export const rootStyles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  grey: { backgroundColor: pageBgColor },
  dark: { backgroundColor: palette.night },
});
