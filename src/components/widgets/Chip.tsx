import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from './Text';
import { Touchable } from './Touchable';

const LOOKS = {
  plain: { color: colors.text, backgroundColor: colors.ground, borderColor: colors.ground },
  stressed: { color: colors.accent, backgroundColor: colors.ground, borderColor: colors.ground },
  outlined: { color: colors.muted, backgroundColor: colors.white, borderColor: colors.faint },
  dashed: { color: colors.muted, borderColor: colors.faint, borderStyle: 'dashed' },
  pale: { color: colors.accent, backgroundColor: colors.accentPale, borderColor: colors.accent },
  alert: { color: colors.red, backgroundColor: '#ffeeec', borderColor: '#ffeeec' },
  dark: { color: colors.white, backgroundColor: colors.ink, borderColor: colors.ink },
  accent: { color: colors.white, backgroundColor: colors.accent, borderColor: colors.accent },
} as const;

export type ChipLook = keyof typeof LOOKS;

interface Props {
  text?: string;
  /** Shown after the text. */
  count?: number;
  look?: ChipLook;
  /** For screen readers; `look` shows it. */
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** A tag, a search word or one of several choices. */
export function Chip({ text = '', count, look = 'plain', selected, style, onPress }: Props) {
  const { color, ...box } = LOOKS[look];
  return (
    <Touchable
      aria-selected={selected}
      style={[commonStyles.center, styles.chip, box, style]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {count === undefined ? text : `${text} ${count}`}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: { minWidth: 56, maxWidth: 320, height: 30, paddingHorizontal: 13, borderRadius: 18, borderWidth: 1 },
  text: { fontSize: 13 },
});
