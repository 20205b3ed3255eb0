import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '../styles';
import type { Icon } from '../widgets/IconButton';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  text: string;
  chosen?: boolean;
  /** Smaller and grey, for a white bar whose width the pills share equally. */
  compact?: boolean;
  /** Follows the text. */
  icon?: Icon;
  onPress: () => unknown;
}

/** One of the filters above a list. */
export function FilterPill({ text, chosen = false, compact, icon: Glyph, onPress }: Props) {
  const color = chosen ? colors.white : colors.ink;
  return (
    <Touchable
      aria-selected={chosen}
      style={[commonStyles.row, styles.pill, compact && styles.compact, chosen && styles.chosen]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.text, compact && styles.compactText, { color }]}>
        {text}
      </Text>
      {Glyph && <Glyph size={compact ? 12 : 14} color={color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    height: 32,
    gap: 2,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  compact: {
    flex: 1,
    height: 28,
    justifyContent: 'center',
    gap: 1,
    paddingHorizontal: 2,
    backgroundColor: colors.ground,
  },
  chosen: { backgroundColor: colors.accent },
  text: { flexShrink: 1, fontSize: 13, fontWeight: '500' },
  compactText: { fontSize: 12, fontWeight: 'normal' },
});
