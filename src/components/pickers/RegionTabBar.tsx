/*
 * Draws a row of labelled tabs with a coloured mark under the active one. The parent owns the
 * active index: a tap only reports its position through `goToPage`, and the mark moves once
 * `activeTab` comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '../styles';
import { Strip } from '../widgets/Strip';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

type Props = { tabs: string[]; activeTab: number; goToPage: (index: number) => void };

export function RegionTabBar({ tabs, activeTab, goToPage }: Props) {
  // Keyed by position because labels can repeat, as when a province and its city are both 北京市.
  return (
    <Strip style={styles.bar} contentContainerStyle={styles.tabs}>
      {tabs.map((label, index) => (
        <Touchable
          key={index}
          accessibilityRole="tab"
          aria-selected={index === activeTab}
          hitSlop={12}
          style={styles.tab}
          onPress={() => goToPage(index)}
        >
          <Text style={styles.label}>{label}</Text>
          <View style={[styles.mark, index === activeTab && styles.activeMark]} />
        </Touchable>
      ))}
    </Strip>
  );
}

/**
 * Each tab has a `mark` of full size and only the active one is coloured, so switching does not
 * shift the layout.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, marginTop: 33 },
  tabs: { gap: 40, paddingHorizontal: 22, paddingBottom: 10 },
  tab: { alignItems: 'center' },
  label: { fontSize: 14, fontWeight: '500', color: colors.ink },
  mark: { width: 10, height: 4, marginTop: 6, borderRadius: 2 },
  activeMark: { backgroundColor: colors.accent },
});
