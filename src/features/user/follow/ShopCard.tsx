import Medal from 'lucide-react-native/icons/medal';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Company } from '@/app/records/company';
import { knownRegionNames, regionName } from '@/app/regions';
import { ShopBadge } from '@/assets/badges/ShopBadge';
import { metals } from '@/assets/colors';
import { OfferLabel } from '@/assets/home/OfferLabel';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { countTrans } from '@/components/countFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Avatar, Divider, Text, Touchable } from '@/components/uiKit';

interface Props {
  item: Company;
  index: number;
  /** Draws the shop's place in the list. */
  isShowTopIcon?: boolean;
  /** The tab of the ranking page that shows the card. */
  currentIndex?: number;
  /** That page's tab switch. Without it the ranking label opens the shop, like the rest of the card. */
  selectCurrentIndexAction?: (tab: number) => unknown;
}

const LOGO = 78;
const PODIUM = 3;
/** From this tab the ranking label leads on to the next, the city's popularity ranking. */
const LINKED_TAB = 1;
const POPULARITY_TAB = 2;

export function ShopCard({ item, index, isShowTopIcon, currentIndex, selectCurrentIndexAction }: Props) {
  const { companyId, cityRanking, clerkNum, nearest, hot, poNumber } = item;
  const openShop = () => navigation.push('RNShop', { companyId });
  return (
    <Touchable holdsButtons activeOpacity={0.8} style={styles.card} onPress={openShop}>
      <View style={styles.main}>
        <Avatar source={item.logo} diameter={LOGO} defSource={DefaultShopLogo} style={styles.logo} />
        <View style={styles.facts}>
          <View style={[styles.line, isShowTopIcon && styles.besidePlace]}>
            <Text numberOfLines={1} style={styles.name}>
              {item.name}
            </Text>
            <ShopBadge shop={item} />
          </View>
          {cityRanking && (
            <Touchable
              style={[commonStyles.row, styles.ranking]}
              onPress={selectCurrentIndexAction ? () => selectCurrentIndexAction(POPULARITY_TAB) : openShop}
            >
              <Medal size={12} color={metals.gold.deep} />
              <Text style={styles.rankingText}>
                {regionName(cityRanking.city)}人气榜第{cityRanking.ranking}名
              </Text>
              {currentIndex === LINKED_TAB && <Arrow size={12} color={metals.gold.deep} />}
            </Touchable>
          )}
          <View style={styles.line}>
            <Text style={styles.tag}>{`${clerkNum ?? 0}名纹身师`}</Text>
            {!!nearest && <Text style={[styles.tag, styles.nearest]}>“离你最近”</Text>}
          </View>
          <View style={styles.line}>
            <Text style={styles.tag}>{`${countTrans(hot)}人气值`}</Text>
            {!!poNumber && <Text style={styles.tag}>{`${poNumber}张作品`}</Text>}
          </View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[commonStyles.fill, styles.small]}>
              {knownRegionNames(item.city, item.area).join(' | ')}
            </Text>
            <Text style={styles.small}>{item.distance}</Text>
          </View>
          <Divider style={styles.divider} />
        </View>
      </View>
      {item.specialTattooList?.map(({ specialType, title }, place) => (
        <View key={place} style={[styles.line, styles.offer]}>
          <OfferLabel specialType={specialType} />
          <Text numberOfLines={1} style={styles.offerTitle}>
            {title}
          </Text>
        </View>
      ))}
      {isShowTopIcon && (
        <View style={[commonStyles.center, styles.place, index < PODIUM && styles.podium]}>
          <Text style={[styles.placeNumber, index < PODIUM && styles.podiumNumber]}>{index + 1}</Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: pageMargin2, paddingTop: 14, backgroundColor: colors.white },
  main: { flexDirection: 'row', gap: 12 },
  logo: { borderRadius: 8 },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  besidePlace: { marginRight: 32 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  ranking: {
    alignSelf: 'flex-start',
    height: 20,
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: 3,
    backgroundColor: metals.gold.light,
  },
  rankingText: { fontSize: 11, color: metals.gold.deep },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
  nearest: { color: colors.accent, backgroundColor: colors.accentPale },
  small: { fontSize: 12, color: colors.muted },
  divider: { marginTop: 6 },
  offer: { marginTop: 8, marginLeft: LOGO + 12 },
  offerTitle: { flex: 1, fontSize: 12 },
  place: {
    position: 'absolute',
    top: 10,
    right: pageMargin2,
    width: 26,
    height: 30,
    borderBottomLeftRadius: 13,
    borderBottomRightRadius: 13,
    backgroundColor: colors.faint,
  },
  podium: { backgroundColor: metals.gold.main },
  placeNumber: { fontSize: 12, fontWeight: 'bold', color: colors.white },
  podiumNumber: { fontSize: 16 },
});
