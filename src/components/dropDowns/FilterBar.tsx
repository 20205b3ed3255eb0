import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

export const FILTER_BAR_HEIGHT = 44;

export interface FilterCell {
  label: string;
  /** Highlights the cell. */
  isSet?: boolean;
  /** Turns the arrow up. Without it, the arrow follows `isSet`. */
  isOpen?: boolean;
  onPress?: () => unknown;
}

interface Props {
  cells: FilterCell[];
  /** Draws a short line between the cells. */
  divided?: boolean;
  style?: StyleProp<ViewStyle>;
}

const ROOMY_CELLS = 4;

/** Equally wide cells, from which drop-down panels hang. */
export function FilterBar({ cells, divided, style }: Props) {
  const fontSize = cells.length > ROOMY_CELLS ? 13 : 14;
  return (
    <View style={[styles.bar, style]}>
      {cells.map(({ label, isSet, isOpen = isSet, onPress }, index) => {
        const color = isSet ? colors.accent : colors.ink;
        const Mark = isOpen ? ChevronUp : ChevronDown;
        return (
          <Touchable key={index} style={[commonStyles.row, styles.cell]} onPress={onPress}>
            {divided && index > 0 && <View style={styles.divider} />}
            <Text numberOfLines={1} style={[styles.label, { color, fontSize }]}>
              {label}
            </Text>
            <Mark size={13} color={color} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: FILTER_BAR_HEIGHT,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  cell: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 2 },
  divider: { position: 'absolute', left: 0, width: 1, height: 18, backgroundColor: colors.line },
  label: { flexShrink: 1 },
});
