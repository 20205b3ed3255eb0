import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { NetImage, Text } from '@/components/uiKit';
import { money } from '../money';
import { quantityOf, type CountedLine } from '../skuMap';

interface FrameProps {
  pic?: string;
  /** Shows the whole picture instead of filling the square. */
  fitted?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A line of an order: the goods' picture, then the children side by side. */
export function LineFrame({ pic, fitted, style, children }: FrameProps) {
  return (
    <View style={[styles.row, style]}>
      <NetImage
        source={pic}
        resizeMode={fitted ? 'contain' : 'cover'}
        resizeModeValue={fitted ? 0 : 1}
        style={styles.picture}
      />
      {children}
    </View>
  );
}

/** Ends a line with an amount over its quantity. */
export function LineAmount({ amount, line }: { amount?: number; line: CountedLine }) {
  return (
    <View style={styles.figures}>
      <Text style={styles.amount}>{money(amount, '¥')}</Text>
      <Text style={styles.quantity}>x{quantityOf(line)}</Text>
    </View>
  );
}

export const lineStyles = StyleSheet.create({
  title: { fontSize: 14, lineHeight: 20, color: colors.ink },
  specs: { fontSize: 11, color: colors.muted },
  middle: { flex: 1, gap: 5 },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: pageMargin2, paddingVertical: 10 },
  picture: { width: 84, height: 84, borderRadius: 4, backgroundColor: colors.ground },
  figures: { alignItems: 'flex-end', gap: 4 },
  amount: { fontSize: 14, lineHeight: 20, color: colors.ink },
  quantity: { fontSize: 12, color: colors.muted },
});
