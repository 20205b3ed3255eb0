import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { sales } from '@/app/host/sales';
import { colors, commonStyles } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { ArrowLink, PillButton, Text } from '@/components/uiKit';
import { IconNotice } from '../components/IconNotice';

export const CityOrder = { newest: 1, hottest: 2 } as const;

const ORDERS = [
  { title: '最热', type: CityOrder.hottest },
  { title: '最新', type: CityOrder.newest },
];

type LocationProps = { city?: string; link?: { text: string; onPress: () => unknown } };

export function LocationRow({ city = '', link }: LocationProps) {
  return (
    <View style={[commonStyles.row, styles.grey, styles.locationRow]}>
      <MapPin size={13} color={colors.secondary} />
      <Text numberOfLines={1} style={styles.location}>{`当前定位  ${city}`}</Text>
      {link && <ArrowLink text={link.text} color={colors.blue} onPress={link.onPress} />}
    </View>
  );
}

export function LocationBanner() {
  return (
    <View style={[commonStyles.row, styles.grey, styles.banner]}>
      <IconNotice icon={LocateFixed} title="小Quorlin妹需要你的位置" line="开启定位服务，查看附近精准内容" />
      <PillButton text="开启定位" onPress={sales.openLocation} />
    </View>
  );
}

type OrderProps = { switchable: boolean; order: number; onSelect: (order: number) => unknown };

export function OrderRow({ switchable, order, onSelect }: OrderProps) {
  return (
    <View style={[commonStyles.row, styles.orderRow]}>
      <Text style={styles.heading}>同城动态</Text>
      {switchable && (
        <View accessibilityRole="tablist" style={styles.orders}>
          {ORDERS.map(({ title, type }) => (
            <TabButton
              key={type}
              title={title}
              active={type === order}
              style={[styles.order, type === order && styles.chosenOrder]}
              textStyle={[styles.orderText, type === order && styles.chosenText]}
              onPress={() => onSelect(type)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grey: { paddingHorizontal: 15, backgroundColor: colors.ground },
  locationRow: { height: 35, gap: 4 },
  location: { flex: 1, fontSize: 12, color: colors.secondary },
  banner: { height: 69 },
  orderRow: { height: 44, paddingHorizontal: 15, backgroundColor: colors.white },
  heading: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  orders: { flexDirection: 'row', padding: 2, borderRadius: 13, backgroundColor: colors.ground },
  order: { width: 44, height: 22, borderRadius: 11 },
  chosenOrder: { backgroundColor: colors.white },
  orderText: { fontSize: 12, color: colors.muted },
  chosenText: { color: colors.black },
});
