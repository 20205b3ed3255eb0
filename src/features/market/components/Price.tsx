import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { money, yuan, type Tenths } from '../money';

interface Props {
  amount: Tenths;
  sign?: '￥' | '¥';
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** What is to be paid: a small yuan sign and a bold amount. */
export function Price({ amount, sign = '￥', size = 16, color = marketColors.price, style }: Props) {
  const signSize = Math.max(11, Math.round(size * 0.62));
  return (
    <Text numberOfLines={1} style={[styles.price, { fontSize: size, color }, style]}>
      <Text style={{ fontSize: signSize, color }}>{sign}</Text>
      {yuan(amount)}
    </Text>
  );
}

/** What it cost before. Nothing shows without an amount. */
export function StruckPrice({ amount, sign, size = 12, color = colors.muted, style }: Props) {
  if (!Number(amount)) return null;
  return (
    <Text numberOfLines={1} style={[styles.struck, { fontSize: size, color }, style]}>
      {money(amount, sign)}
    </Text>
  );
}

/** The price now and what it was, as two children of a row. */
export function ReducedPrice({
  goods,
  size,
}: {
  goods: { price?: Tenths; price_cost?: Tenths };
  size?: number;
}) {
  return (
    <>
      <Price amount={goods.price} size={size} />
      <StruckPrice amount={goods.price_cost} />
    </>
  );
}

const styles = StyleSheet.create({
  price: { flexShrink: 0, fontWeight: '700' },
  struck: { textDecorationLine: 'line-through' },
});
