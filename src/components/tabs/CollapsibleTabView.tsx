import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { windowHeight } from '../metrics';
import { colors, commonStyles } from '../styles';
import { headerDragHandlers } from './headerDragHandlers';
import { CollapsiblePageContext, SharedHeader } from './SharedHeader';
import { TabView, useTabIndex, type TabViewProps } from './TabView';

/** Emitted on `DeviceEventEmitter`, it brings the header back and every list to its top. */
export const SCROLL_TO_TOP_EVENT = 'EVENT_ScrollToTop';

interface Props extends TabViewProps {
  /** It is measured, so it may change its height. */
  header: ReactNode;
  /** Where the tab bar stops, measured from the top: the height of a bar that floats there. */
  pinnedTop?: number;
  refreshing?: boolean;
  onRefresh?: () => void;
}

/** A tab view under a header that scrolls away with the list in front. Each scene is an `MListScreen`. */
export function CollapsibleTabView(props: Props) {
  const { tabs, pinnedTop = 0, refreshing = false, onRefresh, renderTabBar } = props;
  const [index, changeIndex] = useTabIndex(props);
  const [header] = useState(() => new SharedHeader());
  const [height, setHeight] = useState(windowHeight);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [barHeight, setBarHeight] = useState(0);
  const [dragHandlers] = useState(() => headerDragHandlers(header));

  const range = Math.max(headerHeight - pinnedTop, 0);
  const onPull = refreshing ? undefined : onRefresh;
  useLayoutEffect(() => header.update(index, range, onPull), [header, index, range, onPull]);

  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(SCROLL_TO_TOP_EVENT, () => header.scrollTo(0));
    return () => subscription.remove();
  }, [header]);

  const shared = { header, inset: headerHeight + barHeight, minHeight: height + range, onRefresh };
  const pages = tabs.map((tab, page) => ({
    ...tab,
    scene: (
      <CollapsiblePageContext
        value={{ ...shared, page, isInFront: page === index, refreshing: refreshing && page === index }}
      >
        {tab.scene}
      </CollapsiblePageContext>
    ),
  }));

  return (
    <View style={commonStyles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {tabs.length === 0 && props.header}
      <TabView
        {...props}
        tabs={pages}
        index={index}
        onIndexChange={changeIndex}
        renderTabBar={(bar) => (
          <Animated.View
            {...dragHandlers}
            style={[styles.top, { transform: [{ translateY: header.translateY }] }]}
          >
            <View
              testID="collapsing-header"
              onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
            >
              {props.header}
            </View>
            <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
              {renderTabBar?.(bar)}
            </View>
          </Animated.View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: colors.white },
});
