import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props<Tab> {
  tabs: readonly { label: string; value: Tab }[];
  current: Tab;
  style?: StyleProp<ViewStyle>;
  /** Also called for the current tab. */
  onSelect: (tab: Tab) => unknown;
}

export function RankTabs<Tab>({ tabs, current, style, onSelect }: Props<Tab>) {
  return (
    <View style={[commonStyles.row, style]}>
      {tabs.map(({ label, value }) => {
        const selected = value === current;
        return (
          <Touchable
            key={label}
            accessibilityRole="tab"
            accessibilityLabel={label}
            aria-selected={selected}
            style={[commonStyles.center, styles.tab]}
            onPress={() => onSelect(value)}
          >
            <Text style={[styles.label, selected && styles.selected]}>{label}</Text>
            {selected && <View style={styles.indicator} />}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { height: 44 },
  label: { fontSize: 15, color: colors.muted },
  selected: { fontWeight: 'bold', color: colors.accent },
  indicator: {
    position: 'absolute',
    bottom: 4,
    width: 44,
    height: 2,
    borderRadius: 1,
    backgroundColor: colors.accent,
  },
});
