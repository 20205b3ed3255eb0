/*
 * Draws one rounded button of a filter bar, filled with the accent colour when selected. It keeps
 * no state: the parent decides what is selected and whether a menu is open.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  name: string;
  selected?: boolean;
  /** Given for a pill with a menu, which then has an arrow. */
  isOpen?: boolean;
  onPress: () => unknown;
}

export function FilterPill({ name, selected = false, isOpen, onPress }: Props) {
  const color = selected ? colors.white : colors.ink;
  // An undefined `isOpen` also picks the down arrow here, but the check below then draws none.
  // That check compares with undefined because false means a closed menu, which still needs its
  // arrow.
  const Mark = isOpen ? ChevronUp : ChevronDown;
  return (
    <Touchable
      aria-selected={selected}
      style={[commonStyles.row, styles.pill, selected && styles.selected]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.name, { color }]}>
        {name}
      </Text>
      {isOpen !== undefined && <Mark size={12} color={color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    height: 28,
    justifyContent: 'center',
    gap: 1,
    paddingHorizontal: 2,
    borderRadius: 14,
    backgroundColor: colors.ground,
  },
  selected: { backgroundColor: colors.accent },
  name: { flexShrink: 1, fontSize: 12 },
});
