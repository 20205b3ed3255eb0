/*
 * Draws a rounded, pressable filter whose look depends wholly on `chosen`. It keeps no state: a
 * press only calls `onPress`, and the parent must pass a new `chosen` before the pill changes.
 */
import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

interface Props {
  text: string;
  chosen: boolean;
  /** Follows the text. */
  icon?: Icon;
  onPress: () => unknown;
}

/** One of the filters above a list, on the page's grey. */
export function FilterPill({ text, chosen, icon: Glyph, onPress }: Props) {
  // Text and glyph share one colour, so that both stand out from the accent ground when chosen and
  // from white otherwise.
  const color = chosen ? colors.white : colors.ink;
  return (
    <Touchable
      aria-selected={chosen}
      style={[commonStyles.row, styles.pill, chosen && styles.chosen]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </Text>
      {Glyph && <Glyph size={14} color={color} />}
    </Touchable>
  );
}

/**
 * The radius is half the height, which makes the ends round; change the two together.
 */
const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    height: 32,
    gap: 2,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  chosen: { backgroundColor: colors.accent },
  text: { flexShrink: 1, fontSize: 13, fontWeight: '500' },
});
