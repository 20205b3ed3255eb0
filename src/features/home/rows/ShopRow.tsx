import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Company } from '@/app/records/company';
import { regionName } from '@/app/regions';
import { ShopBadge } from '@/assets/badges/ShopBadge';
import { OfferLabel } from '@/assets/home/OfferLabel';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Divider, Text, Touchable } from '@/components/uiKit';

interface Props {
  shop: Company;
  /** Whether the number of its tattooists shows. */
  showsClerks: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** A shop's card on the home page and in search results. */
export function ShopRow({ shop, showsClerks, style, onPress }: Props) {
  const city = regionName(shop.city);
  const district = regionName(shop.area);
  const offers = shop.specialTattooList ?? [];
  return (
    <Touchable activeOpacity={0.8} style={[styles.card, style]} onPress={onPress}>
      <View style={styles.main}>
        <Avatar source={shop.logo} diameter={78} defSource={DefaultShopLogo} style={styles.logo} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {shop.name}
            </Text>
            <ShopBadge shop={shop} />
          </View>
          {showsClerks && <Text style={styles.clerks}>{`${shop.clerkNum ?? 0}名纹身师`}</Text>}
          <View style={styles.line}>
            <Text style={styles.place}>{city}</Text>
            {!!city && !!district && <Divider vertical inset={3} thickness={1} color={colors.mist} />}
            <Text numberOfLines={1} style={[commonStyles.fill, styles.place]}>
              {district}
            </Text>
            <Text style={styles.place}>{shop.distance}</Text>
          </View>
        </View>
      </View>
      {offers.length > 0 && <Divider style={styles.divider} />}
      {offers.map(({ specialType, title }, index) => (
        <View key={index} style={styles.line}>
          <OfferLabel specialType={specialType} />
          <Text numberOfLines={1} style={styles.offer}>
            {title}
          </Text>
        </View>
      ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 15,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  main: { flexDirection: 'row', gap: 12 },
  logo: { borderRadius: 6 },
  facts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, maxWidth: 150, fontSize: 16, fontWeight: '600', color: colors.ink },
  clerks: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.red,
    backgroundColor: colors.accentPale,
  },
  place: { fontSize: 12, lineHeight: 17, color: colors.muted },
  divider: { marginVertical: 4 },
  offer: { flex: 1, fontSize: 13 },
});
