import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { BackButton, BarButton } from '../bars/BarButton';
import { navBarMetrics } from '../metrics';
import { colors, layers, pageMargin } from '../styles';
import { TabView, type TabBarProps } from '../tabs/TabView';
import { FormArea } from './Screen';
import { ScreenBase } from './ScreenBase';

export interface TabRoute {
  /** The key of its scene in the scene map. */
  key: string;
  title: string;
}

/** Include it in the subclass's state; `getInitState` gives `index` and `routes`. */
export interface TabsState {
  index: number;
  routes: TabRoute[];
  /** The right title, its style, and whether it is lifted. */
  title?: string;
  style?: StyleProp<TextStyle>;
  changeStyle?: boolean;
}

export type SceneMap = Record<string, () => ReactNode>;

/** What the two tab screens share: swipeable scenes under a bar, with buttons laid over the bar. */
export abstract class TabsFrame<
  Route extends RouteName,
  State extends TabsState,
  Props extends object,
> extends ScreenBase<Route, State, Props> {
  private sceneMap?: SceneMap;

  /** Taken once. Each drawer is called at every draw, so it may read the screen's state. */
  abstract _getSceneMap(): SceneMap;

  /** Draws the tab bar. */
  abstract _renderHeader(bar: TabBarProps): ReactNode;

  _handleChangeTab(index: number) {
    this.setState({ index });
  }

  _renderScene(route: TabRoute): ReactNode {
    this.sceneMap ??= this._getSceneMap();
    return this.sceneMap[route.key]?.();
  }

  _swipeEnabled(): boolean {
    return true;
  }

  _back() {
    this.close();
  }

  getBackStyle(): StyleProp<ViewStyle> {
    return null;
  }

  _renderBack(): ReactNode {
    return this.renderArrow();
  }

  hasRight(): boolean {
    return false;
  }

  _right() {}

  _renderRight(): ReactNode {
    const { title = '', style, changeStyle } = this.state;
    const place = [styles.right, changeStyle && styles.lifted];
    return <BarButton label={title} onPress={() => this._right()} style={place} textStyle={style} />;
  }

  renderFloatViews(): ReactNode {
    return null;
  }

  override render(): ReactNode {
    const { index, routes } = this.state;
    return (
      <View style={styles.screen}>
        <FormArea>
          <TabView
            tabs={routes.map((route) => ({ ...route, scene: this._renderScene(route) }))}
            index={index}
            onIndexChange={(next) => this._handleChangeTab(next)}
            renderTabBar={(bar) => this._renderHeader(bar)}
            swipeEnabled={this._swipeEnabled()}
          />
        </FormArea>
        {this.hasRight() && this._renderRight()}
        {this.renderBackButton()}
        {this.renderFloatViews()}
      </View>
    );
  }

  protected abstract renderBackButton(): ReactNode;

  protected renderArrow(color?: string, style?: StyleProp<ViewStyle>) {
    return (
      <BackButton
        color={color}
        onPress={() => this._back()}
        style={[styles.back, style, this.getBackStyle()]}
      />
    );
  }
}

const overBar = { position: 'absolute', top: navBarMetrics.statusBarH, zIndex: layers.floatingBar } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  back: { ...overBar, left: 0 },
  right: { ...overBar, right: pageMargin, paddingRight: pageMargin },
  lifted: { marginTop: -30 },
});
