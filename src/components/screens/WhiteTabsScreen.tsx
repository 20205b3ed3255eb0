import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { linelessBarMetrics, navBarMetrics } from '../metrics';
import { colors } from '../styles';
import { TabsFrame, type TabRoute, type TabsState } from './TabsFrame';

/** A screen of swipeable tabs under a white bar whose titles the subclass draws. */
export abstract class WhiteTabsScreen<
  Route extends RouteName = never,
  State extends TabsState = TabsState,
  Props extends object = object,
> extends TabsFrame<Route, State, Props> {
  _getTitles(): TabRoute[] {
    return [];
  }

  /** Draws one title, selected when `index` is the state's; its press calls `_handleChangeTab(index)`. */
  renderItem = (_title: TabRoute, _index: number): ReactNode => null;

  getTabBarStyle(): StyleProp<ViewStyle> {
    return null;
  }

  /** Whether the back button shows. */
  newBack(): boolean {
    return true;
  }

  override _renderHeader(): ReactNode {
    return (
      <View style={[styles.bar, this.getTabBarStyle()]}>
        {this._getTitles().map((title, index) => (
          <Fragment key={title.key}>{this.renderItem(title, index)}</Fragment>
        ))}
      </View>
    );
  }

  protected override renderBackButton(): ReactNode {
    return this.newBack() && this._renderBack();
  }
}

const styles = StyleSheet.create({
  bar: {
    height: linelessBarMetrics.totalHeight,
    paddingTop: navBarMetrics.statusBarH,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
