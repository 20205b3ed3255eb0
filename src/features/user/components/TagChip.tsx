/*
 * Draws a pill-shaped tag that can be tapped, in one of several fixed looks and with an optional
 * count.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  text?: string;
  /** Shown after the text. */
  count?: number;
  look?: keyof typeof LOOKS;
  /**
   * Reaches only accessibility tools. It does not alter the colours, so the caller must also pass
   * another `look` for a visible change.
   */
  selected?: boolean;
  onPress: () => unknown;
}

/**
 * `as const` keeps 'dashed' a literal type, which the border style requires; a plain string would
 * not compile.
 */
const LOOKS = {
  plain: { color: palette.inkMuted, backgroundColor: palette.ground, borderColor: palette.ground },
  outlined: { color: colors.muted, backgroundColor: colors.white, borderColor: palette.greyLight },
  dashed: { color: colors.muted, borderColor: palette.greyLight, borderStyle: 'dashed' },
  dark: { color: colors.white, backgroundColor: colors.ink, borderColor: colors.ink },
  orange: { color: colors.accent, backgroundColor: palette.brandPale, borderColor: colors.accent },
} as const;

export function TagChip({ text = '', count, look = 'plain', selected, onPress }: Props) {
  // The text colour is split off because a view does not pass it down to its text. The rest styles
  // the box.
  const { color, ...box } = LOOKS[look];
  return (
    <Touchable aria-selected={selected} style={[commonStyles.center, styles.chip, box]} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {count === undefined ? text : `${text} ${count}`}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: { minWidth: 56, maxWidth: 320, height: 30, paddingHorizontal: 14, borderRadius: 15, borderWidth: 1 },
  text: { fontSize: 13 },
});
