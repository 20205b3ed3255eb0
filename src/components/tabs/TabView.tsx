import { useState, type ReactNode } from 'react';
import { Keyboard, View, type Animated, type StyleProp, type ViewStyle } from 'react-native';
import { TabView as PagedTabs } from 'react-native-tab-view';
import { isIOS } from '@/platform/os';
import { windowWidth } from '../metrics';
import { commonStyles } from '../styles';
import { TabPage } from './TabPage';

export interface Tab {
  /** Needed only when tabs come and go; a tab is otherwise known by its position. */
  key?: string;
  title: string;
  scene: ReactNode;
}

/** What a tab view hands its bar. */
export interface TabBarProps {
  /** The titles. */
  tabs: string[];
  activeTab: number;
  goToPage: (index: number) => void;
  /** The page in view, with fractions during a swipe. It may drive only transforms and opacity. */
  position: Animated.AnimatedInterpolation<number>;
}

export interface TabViewProps {
  tabs: Tab[];
  /** The tab to show. Without it the view keeps its own, starting at `initialPage`. */
  index?: number;
  initialPage?: number;
  /** Called when the user changes the tab. */
  onIndexChange?: (index: number) => void;
  /** Such as `(bar) => <ScrollTabBar {...bar} />`. Without it there is no bar. */
  renderTabBar?: (bar: TabBarProps) => ReactNode;
  /** Whether a scene is built only when its tab first shows. By default so on iOS; Android builds all at once. */
  lazy?: boolean;
  swipeEnabled?: boolean;
  /** False jumps to a chosen tab without sliding. */
  animated?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The tab to show and the handler of its changes, whether or not the owner keeps the index. */
export function useTabIndex({ tabs, index, initialPage = 0, onIndexChange }: TabViewProps) {
  const [ownIndex, setOwnIndex] = useState(initialPage);
  const changeIndex = (next: number) => {
    setOwnIndex(next);
    onIndexChange?.(next);
  };
  return [Math.max(0, Math.min(index ?? ownIndex, tabs.length - 1)), changeIndex] as const;
}

/** Swipeable pages under a bar. A scene keeps its state once it has been built. */
export function TabView(props: TabViewProps) {
  const { tabs, renderTabBar, lazy = isIOS, swipeEnabled, animated, style } = props;
  const [activeTab, changeIndex] = useTabIndex(props);
  if (tabs.length === 0) return <View style={[commonStyles.fill, style]} />;

  const routes = tabs.map(({ key, scene }, place) => ({
    key: key ?? String(place),
    scene: <TabPage distance={Math.abs(place - activeTab)}>{scene}</TabPage>,
  }));
  return (
    <PagedTabs
      navigationState={{ index: activeTab, routes }}
      onIndexChange={(next) => {
        Keyboard.dismiss();
        changeIndex(next);
      }}
      renderScene={({ route }) => route.scene}
      renderTabBar={({ position, jumpTo }) =>
        renderTabBar?.({
          tabs: tabs.map(({ title }) => title),
          activeTab,
          position,
          goToPage: (page) => routes[page] && jumpTo(routes[page].key),
        })
      }
      // Without `lazy` the library would still put off the other scenes, by a timer.
      lazy
      lazyPreloadDistance={lazy ? 0 : routes.length}
      initialLayout={{ width: windowWidth }}
      keyboardDismissMode="on-drag"
      swipeEnabled={swipeEnabled}
      animationEnabled={animated}
      style={style}
    />
  );
}
