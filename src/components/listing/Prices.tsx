import { StyleSheet, View } from 'react-native';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { colors } from '../styles';
import { Text } from '../widgets/Text';

interface Props extends Pick<SpecialTattoo, 'price' | 'cost'> {
  sign?: string;
  size?: number;
}

/** The special price, and the regular one struck through. Both are yuan, shown as they come. */
export function Prices({ price = '', cost, sign = '¥', size = 16 }: Props) {
  return (
    <View style={styles.row}>
      <Text style={[styles.price, { fontSize: size }]}>{`${sign}${price}`}</Text>
      {!!cost && <Text style={styles.cost}>{`¥${cost}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  price: { fontWeight: 'bold', color: colors.red },
  cost: { fontSize: 12, color: colors.muted, textDecorationLine: 'line-through' },
});
