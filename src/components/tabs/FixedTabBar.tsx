import { Animated, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { windowWidth } from '../metrics';
import { TabButton } from './TabButton';
import type { TabBarProps } from './TabView';

interface Props extends TabBarProps {
  /** Its `paddingLeft`, which may be negative, is where the first tab starts. */
  style?: StyleProp<ViewStyle>;
  /** Without a `width`, the tabs share the window's. */
  tabStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Places the indicator under the first tab, measured from the bar's left edge. */
  indicatorStyle?: StyleProp<ViewStyle>;
}

/** A bar of equally wide tabs, whose indicator moves by one tab's width for each page. */
export function FixedTabBar({ tabs, activeTab, goToPage, position, ...look }: Props) {
  const { paddingLeft, ...barStyle } = StyleSheet.flatten<ViewStyle>([styles.bar, look.style]);
  const givenWidth = StyleSheet.flatten(look.tabStyle)?.width;
  const width = typeof givenWidth === 'number' ? givenWidth : windowWidth / tabs.length;
  const transform = [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange: [0, width] }) }];

  return (
    <View style={barStyle}>
      <View accessibilityRole="tablist" style={[styles.row, { marginLeft: paddingLeft }]}>
        {tabs.map((title, page) => (
          <TabButton
            key={page}
            title={title}
            active={page === activeTab}
            onPress={() => goToPage(page)}
            style={[{ width }, look.tabStyle]}
            textStyle={[styles.label, look.labelStyle, page !== activeTab && styles.inactive]}
          />
        ))}
      </View>
      <Animated.View style={[styles.indicator, { width }, look.indicatorStyle, { transform }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 49 },
  row: { flex: 1, flexDirection: 'row' },
  label: { fontSize: 15 },
  inactive: { opacity: 0.7 },
  indicator: { position: 'absolute', left: 0, bottom: 0, height: 2, pointerEvents: 'none' },
});
