/*
 * Draws one shop of a ranking: logo and facts side by side, its offers below, and on request its
 * place on a ribbon. The card pushes the shop's page, while the ranking label inside it is a touch
 * target of its own that can switch the surrounding page's tab instead. The card keeps no state,
 * so the current tab and the switch come from the page that shows it.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Company } from '@/app/records/company';
import { knownRegionNames } from '@/app/regions';
import { ShopBadge } from '@/assets/badges/ShopBadge';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { countTrans } from '@/components/countFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, Text, Touchable } from '@/components/uiKit';
import { OfferLines, PlaceMark, RankingLabel, Tag } from './marks';

interface Props {
  item: Company;
  /**
   * Counted from zero and used for the ribbon alone, which adds one.
   */
  index: number;
  /** Draws the shop's place in the list. */
  isShowTopIcon?: boolean;
  /** The tab of the ranking page that shows the card. */
  currentIndex?: number;
  /** That page's tab switch. Without it the ranking label opens the shop, like the rest of the card. */
  selectCurrentIndexAction?: (tab: number) => unknown;
}

/**
 * Also sets the indent of the offers: 78 plus the gap of 12 in `main` puts them under the facts,
 * 90 from the logo's left edge.
 */
const LOGO = 78;
/** From this tab the ranking label leads on to the next, the city's popularity ranking. */
const LINKED_TAB = 1;
/**
 * The label leads to this tab from whichever tab is current, provided a switch is given.
 * `LINKED_TAB` decides about the arrow, not about the press.
 */
const POPULARITY_TAB = 2;

export function ShopCard({ item, index, isShowTopIcon, currentIndex, selectCurrentIndexAction }: Props) {
  // `nearest` and `poNumber` are tested with `!!` below because a bare 0 would be rendered as text
  // outside a Text, which React Native rejects. A missing `clerkNum` reads as 0, but a `poNumber`
  // of 0 draws no tag.
  const { companyId, cityRanking, clerkNum, nearest, hot, poNumber } = item;
  // Shared by the card and by the label without a tab switch, so both open the same page.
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
            <RankingLabel
              kind="popularity"
              place={cityRanking}
              hasArrow={currentIndex === LINKED_TAB}
              onPress={selectCurrentIndexAction ? () => selectCurrentIndexAction(POPULARITY_TAB) : openShop}
            />
          )}
          <View style={styles.line}>
            <Tag text={`${clerkNum ?? 0}名纹身师`} />
            {!!nearest && <Tag look="accent" text="“离你最近”" />}
          </View>
          <View style={styles.line}>
            <Tag text={`${countTrans(hot)}人气值`} />
            {!!poNumber && <Tag text={`${poNumber}张作品`} />}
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
      <OfferLines offers={item.specialTattooList} style={styles.offer} />
      {!!item.specialTattooList?.length && <Divider style={styles.end} />}
      {isShowTopIcon && <PlaceMark index={index} />}
    </Touchable>
  );
}

/**
 * `besidePlace` keeps a long name clear of the ribbon. The ribbon is 26 wide and ends where the
 * facts end, so a margin of 32 leaves 6 between them.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: pageMargin2, paddingTop: 14, backgroundColor: colors.white },
  main: { flexDirection: 'row', gap: 12 },
  logo: { borderRadius: 8 },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  besidePlace: { marginRight: 32 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  small: { fontSize: 12, color: colors.muted },
  divider: { marginTop: 6 },
  offer: { marginLeft: LOGO + 12 },
  // Wider than the one above the offers, which belong to this shop.
  end: { marginTop: 14 },
});
