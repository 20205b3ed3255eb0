/*
 * Draws one shop of the coupon list: its logo, name, number of tattooists, region, offers and
 * remaining places. The whole card is a single touch target, so the part that reads as a claim
 * button has no handler of its own. A press goes through _goShop, which reports the click and
 * opens the shop's page. PlacesLeft decides alone whether the strip at the bottom appears and in
 * which form.
 */
import { StyleSheet, View } from 'react-native';
import { statisticalClick } from '@/app/api/statistics';
import { navigation } from '@/app/navigation/navigation';
import { knownRegionNames } from '@/app/regions';
import { toastError } from '@/app/toast';
import { ShopBadge } from '@/assets/badges/ShopBadge';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { couponWording } from '../couponWording';
import type { ActivityShop } from '../types';

const COUPON_SHOP_CLICK = 19;

/**
 * A shop without an id is refused before anything is counted, so the statistics hold only presses
 * that lead to a page. The report is not awaited, and a slow answer does not delay the navigation.
 */
function _goShop({ companyId }: ActivityShop) {
  if (!companyId) return toastError('找不到该店铺');
  void statisticalClick({ type: COUPON_SHOP_CLICK, companyId });
  navigation.push('RNShop', { companyId });
}

/**
 * Three cases: undefined draws nothing, since the number is unknown; zero or less draws the
 * sold-out line; a positive number draws the two-part strip. With 3 it reads 还剩3个名额, with 0 it
 * asks the user to contact the shop.
 */
function PlacesLeft({ count }: { count?: number }) {
  if (count === undefined) return null;
  if (count <= 0) return <Text style={[styles.ticket, styles.soldOut]}>优惠劵已领完 请联系店铺主理人</Text>;
  return (
    <View style={[commonStyles.row, styles.ticket]}>
      <Text style={styles.places}>
        还剩<Text style={styles.count}>{count}</Text>个名额
      </Text>
      <Text style={styles.claim}>去领取</Text>
    </View>
  );
}

/**
 * The defaults cover fields the server leaves out: no clerkNum reads as 0名纹身师, and no activityList
 * gives no offer rows. An empty distance is turned into false first, because React Native does not
 * accept bare text outside a Text.
 */
export function ActivityShopCard({ item }: { item: ActivityShop }) {
  const { logo, name, clerkNum = 0, city, area, distance, activityList = [], remainingNum } = item;
  return (
    <Touchable style={styles.card} onPress={() => _goShop(item)}>
      <Avatar source={logo} diameter={78} defSource={DefaultShopLogo} style={styles.logo} />
      <View style={styles.texts}>
        <View style={[commonStyles.row, styles.line]}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <ShopBadge shop={item} />
        </View>
        <Text style={[styles.tag, styles.clerks]}>{`${clerkNum}名纹身师`}</Text>
        <View style={[commonStyles.row, styles.line]}>
          <Text numberOfLines={1} style={[styles.quiet, commonStyles.fill]}>
            {knownRegionNames(city, area).join(' | ')}
          </Text>
          {!!distance && <Text style={styles.quiet}>{distance}</Text>}
        </View>
        {activityList.map(couponWording).map(({ label, shopCard }, index) => (
          <View key={index} style={[commonStyles.row, styles.offer]}>
            <Text style={[styles.tag, styles.kind]}>{label}</Text>
            <Text numberOfLines={1} style={[styles.tag, styles.content]}>
              {shopCard}
            </Text>
          </View>
        ))}
        <PlacesLeft count={remainingNum} />
      </View>
    </Touchable>
  );
}

/**
 * Shared by both halves of the strip and the sold-out line, so they keep one height. The halves
 * split the width 272 to 150, which gives the count about 64 percent.
 */
const onTicket = { fontSize: 13, lineHeight: 32, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: pageMargin2,
    paddingVertical: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  logo: { borderRadius: 8 },
  texts: { flex: 1, gap: 7 },
  line: { gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: colors.ink },
  quiet: { fontSize: 12, color: colors.muted },
  tag: { paddingHorizontal: 6, fontSize: 11, lineHeight: 18 },
  clerks: {
    alignSelf: 'flex-start',
    borderRadius: 3,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
  offer: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 1,
    borderColor: colors.red,
    borderRadius: 3,
  },
  kind: { color: colors.white, backgroundColor: colors.red },
  content: { flexShrink: 1, color: colors.red },
  ticket: { marginTop: 3, borderRadius: 6, overflow: 'hidden' },
  places: { ...onTicket, flex: 272, color: colors.accentDeep, backgroundColor: colors.accentPale },
  count: { fontWeight: 'bold', color: colors.red },
  claim: { ...onTicket, flex: 150, fontWeight: '600', color: colors.white, backgroundColor: colors.red },
  soldOut: { ...onTicket, fontSize: 12, color: colors.muted, backgroundColor: colors.ground },
});
