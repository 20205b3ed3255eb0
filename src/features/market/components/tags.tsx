/*
 * Small labels for goods. `GoodsTag` draws one from a named look, and the other components choose
 * its text and look. `ActivityTags` puts up to two of them in a row, the cash-back one in the
 * default red and the postage one in yellow.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import type { ActivityTexts } from '../types';

/**
 * The filled looks repeat their ground as the border colour, so they measure the same as the
 * outlined ones. The outlined looks set no ground, and what lies beneath shows through.
 */
const LOOKS = {
  red: { color: colors.white, backgroundColor: marketColors.price, borderColor: marketColors.price },
  grey: { color: colors.white, backgroundColor: colors.muted, borderColor: colors.muted },
  yellow: { color: '#8f5a14', backgroundColor: '#fff0c9', borderColor: '#fff0c9' },
  redOutline: { color: marketColors.price, borderColor: marketColors.price },
  goldOutline: { color: '#c8922a', borderColor: '#c8922a' },
} as const;

interface Props {
  text: string;
  look?: keyof typeof LOOKS;
  style?: StyleProp<ViewStyle>;
}

/** A word or two about goods, such as "包邮". */
export function GoodsTag({ text, look = 'red', style }: Props) {
  // `color` belongs to the text; what remains is the box's style and goes on the View.
  const { color, ...box } = LOOKS[look];
  return (
    <View style={[styles.tag, box, style]}>
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </Text>
    </View>
  );
}

export const SeckillMark = () => <GoodsTag text="秒杀" />;

/** The activities of sticker goods. Nothing shows for goods that are in none. */
export function ActivityTags({ goods, style }: { goods: ActivityTexts; style?: StyleProp<ViewStyle> }) {
  const { cashBackTag, postageTag } = goods;
  // Leaves before the row is drawn, so that goods without activities don't add an empty child, and
  // its gap, to the parent's layout.
  if (!cashBackTag && !postageTag) return null;
  return (
    <View style={[commonStyles.row, styles.row, style]}>
      {!!cashBackTag && <GoodsTag text={cashBackTag} style={styles.shrinks} />}
      {!!postageTag && <GoodsTag text={postageTag} look="yellow" style={styles.shrinks} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { height: 16, justifyContent: 'center', paddingHorizontal: 4, borderWidth: 0.5, borderRadius: 3 },
  text: { fontSize: 10, lineHeight: 14 },
  row: { flexShrink: 1, gap: 4 },
  shrinks: { flexShrink: 1 },
});
