/*
 * Presets a TabView with a ScrollTabBar styled in white, leaving paging and index handling to
 * TabView. The bar is fixed here, so callers may pass every TabView prop except renderTabBar.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../styles';
import { ScrollTabBar } from './ScrollTabBar';
import { tabUnderline } from './tabUnderline';
import { TabView, type TabViewProps } from './TabView';

/** Pages under a white bar with a short underline. */
export function UnderlinedTabs(props: Omit<TabViewProps, 'renderTabBar'>) {
  return (
    <TabView
      {...props}
      renderTabBar={(bar) => (
        <ScrollTabBar
          {...bar}
          backgroundColor={colors.white}
          style={styles.bar}
          textStyle={styles.label}
          underlineStyle={styles.underline}
        />
      )}
    />
  );
}

/**
 * The underline takes tabUnderline's defaults, 18 by 3 in the accent colour.
 */
const styles = StyleSheet.create({
  bar: { height: 44 },
  label: { fontSize: 15 },
  underline: { ...tabUnderline(), marginBottom: 3 },
});
