import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { AddressStripe } from '@/assets/marketOrders/grounds';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { deliveryLine } from './addressRules';
import type { MarketAddress } from './types';

interface Props {
  address?: MarketAddress;
}

/** Where an order will go. It leads to the user's addresses or, without one, to making the first. */
export function OrderAddressRow({ address }: Props) {
  return (
    <View style={styles.block}>
      {address?._id ? (
        <Touchable
          style={[commonStyles.row, styles.row]}
          onPress={() => navigation.push('MarketAddresses', { toSelect: true })}
        >
          <View style={styles.lines}>
            <Text style={styles.place}>{deliveryLine(address)}</Text>
            <View style={[commonStyles.row, styles.person]}>
              <Text numberOfLines={1} style={[styles.small, styles.name]}>
                {address.receiver_name}
              </Text>
              <Text style={styles.small}>{address.phone}</Text>
            </View>
          </View>
          <Arrow />
        </Touchable>
      ) : (
        <Touchable
          style={[commonStyles.row, styles.row]}
          onPress={() => navigation.push('MarketEditAddress', { type: 'create' })}
        >
          <Text style={styles.add}>新增收货地址</Text>
          <Arrow />
        </Touchable>
      )}
      <AddressStripe width={windowWidth} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 12, backgroundColor: colors.white },
  row: { minHeight: 48, gap: 10, paddingHorizontal: pageMargin2 },
  lines: { flex: 1, gap: 6, paddingVertical: 16 },
  place: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.ink },
  person: { gap: 12 },
  name: { flexShrink: 1 },
  small: { fontSize: 13, color: colors.secondary },
  add: { flex: 1, fontSize: 15 },
});
