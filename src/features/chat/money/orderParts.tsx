/*
 * Draws the parts of an order's page from props alone: a centred head, and rows that pair a label
 * with a value. Neither part keeps state, and text is shown as the caller formatted it, apart from
 * the `¥` put before the amount.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';

/** The top of an order's page: a picture, a line and the amount. Children follow below. */
export function OrderHead(props: {
  picture: ReactNode;
  caption: string;
  /**
   * An amount of 0 is shown as `¥ 0`, since `??` replaces only null and undefined; a missing
   * amount leaves the sign alone.
   */
  amount?: number | string;
  children?: ReactNode;
}) {
  return (
    <View style={[commonStyles.center, styles.head]}>
      {props.picture}
      <Text style={styles.caption}>{props.caption}</Text>
      <Text style={styles.amount}>{`¥ ${props.amount ?? ''}`}</Text>
      {props.children}
    </View>
  );
}

export function OrderFact({
  label,
  value,
  onPress,
}: {
  label: string;
  value?: string;
  onPress?: () => unknown;
}) {
  // Without a handler the row is a plain `View` and gets neither `onPress` nor the arrow, so only
  // rows that lead somewhere look and act pressable.
  const Row = onPress ? Touchable : View;
  return (
    <Row style={styles.fact} {...(onPress && { onPress })}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
      {onPress && <Arrow size={20} />}
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 36, paddingBottom: 30 },
  caption: { fontSize: 15 },
  amount: { fontSize: 36, fontWeight: '600', color: colors.ink, textAlign: 'center' },
  fact: { flexDirection: 'row', marginTop: 16 },
  label: { marginRight: 16, fontSize: 14, lineHeight: 20, color: colors.muted },
  value: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
