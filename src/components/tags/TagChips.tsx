/*
 * Turns a "#"-joined string into a single row of small coloured labels. TagChips splits the string
 * and passes its height down to every TagChip, so the row and its chips are equally tall.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { splitTags } from '@/app/lists';
import { colors, maxLabelScale } from '../styles';
import { Text } from '../widgets/Text';

type Props = {
  /** Words joined by "#". */
  tag?: string;
  height: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The line height equals the chip height, which centres the text without vertical padding. Without
 * a color the chip is slate.
 */
export function TagChip({ text, height, color }: { text: string; height: number; color?: string }) {
  return (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={maxLabelScale}
      style={[styles.chip, { lineHeight: height, backgroundColor: color ?? colors.slate }]}
    >
      {text}
    </Text>
  );
}

/** One line of chips: those that do not fit wrap out of sight. */
export function TagChips({ tag, height, style }: Props) {
  // Keys are positions rather than words, so a repeated word can't produce duplicate keys.
  const words = splitTags(tag);
  return (
    <View style={[styles.row, { height }, style]}>
      {words.map((word, index) => (
        <TagChip key={index} text={word} height={height} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, overflow: 'hidden' },
  chip: {
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    color: colors.white,
  },
});
