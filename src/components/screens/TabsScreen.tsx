/*
 * Gives the shared tab frame a bar of fixed-width titles and decides which back button lies over
 * it. The bar's padding and the indicator's margin both derive from `getTabWidth` and the number
 * of routes, so overriding the width alone keeps titles and indicator aligned. The styles are
 * computed anew at each draw.
 */
import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { linelessBarMetrics, navBarMetrics, windowWidth } from '../metrics';
import { colors, dividerColor } from '../styles';
import { FixedTabBar } from '../tabs/FixedTabBar';
import type { TabBarProps } from '../tabs/TabView';
import { TabsFrame, type TabsState } from './TabsFrame';

const INDICATOR_WIDTH = 45;

/** A screen of swipeable tabs under a bar of centred, equally wide titles. */
export abstract class TabsScreen<
  Route extends RouteName = never,
  State extends TabsState = TabsState,
  Props extends object = object,
> extends TabsFrame<Route, State, Props> {
  getTabWidth(): number {
    return 80;
  }

  _getTabStyle(): ViewStyle {
    return { width: this.getTabWidth() };
  }

  /**
   * React Native counts padding as part of `height`, so the titles get the total height less the
   * status bar.
   */
  _getTabBarStyle(): ViewStyle {
    return {
      height: linelessBarMetrics.totalHeight,
      paddingTop: navBarMetrics.statusBarH,
      paddingLeft: this.tabsInset,
      borderBottomWidth: 0.3,
      borderBottomColor: dividerColor,
      backgroundColor: colors.white,
    };
  }

  _getLabelStyle(): TextStyle {
    return { color: colors.text };
  }

  /**
   * Centres the line under the first title: with 80-point tabs it starts (80 - 45) / 2 = 17.5
   * points into the tab, after the same inset as the titles.
   */
  _getIndicatorStyle(): ViewStyle {
    return {
      width: INDICATOR_WIDTH,
      height: 1,
      bottom: 9,
      marginLeft: this.tabsInset + (this.getTabWidth() - INDICATOR_WIDTH) / 2,
      backgroundColor: this._getIndicatorColor(),
    };
  }

  _getIndicatorColor(): string {
    return colors.text;
  }

  /**
   * `bar` is spread first, so the styles given here win over any of the same name in it.
   */
  override _renderHeader(bar: TabBarProps): ReactNode {
    return (
      <FixedTabBar
        {...bar}
        style={this._getTabBarStyle()}
        tabStyle={this._getTabStyle()}
        labelStyle={this._getLabelStyle()}
        indicatorStyle={this._getIndicatorStyle()}
      />
    );
  }

  hasBack(): boolean {
    return true;
  }

  /** Shows the alternative back button instead, whatever `hasBack` says. */
  newBack(): boolean {
    return false;
  }

  isWhiteBack(): boolean {
    return false;
  }

  override _renderBack(): ReactNode {
    return this.renderArrow(this.isWhiteBack() ? colors.white : undefined);
  }

  /** It is not pushed down by the status bar: `getBackStyle` places it. */
  _renderNewBack(): ReactNode {
    return this.renderArrow(undefined, { top: 0 });
  }

  /**
   * `newBack` is asked first and wins; only without it does `hasBack` decide between the plain
   * arrow and nothing.
   */
  protected override renderBackButton(): ReactNode {
    if (this.newBack()) return this._renderNewBack();
    return this.hasBack() && this._renderBack();
  }

  /**
   * The space left of the first title. Two 80-point tabs in a 375-point window leave 215, half of
   * which is cut from 107.5 to 107. It follows the state, so the bar centres itself again when the
   * routes change.
   */
  private get tabsInset() {
    return Math.trunc((windowWidth - this.getTabWidth() * this.state.routes.length) / 2);
  }
}
