/*
 * Draws a card for one shop: its head, then a row per offer, where a tap on a row opens that
 * offer. The card's one piece of state is whether it is unfolded, and the visible rows and the
 * number left over are worked out from it at each render. Unfolding goes one way, since nothing
 * here sets the flag back to false.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShopWithOffers, SpecialTattoo } from '@/app/records/specialTattoo';
import { Prices } from '@/components/listing/Prices';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { ShopHead } from '../components/ShopHead';
import { kindName } from '../kinds';
import { shopAddress } from '../offerRules';
import { openOffer } from '../open';

const FIRST_SHOWN = 2;

/** A shop over its offers, of which the first two show until the rest is asked for. */
export function SaleShopItem({ data }: { data: ShopWithOffers }) {
  const [showsAll, setShowsAll] = useState(false);
  // A shop without a list counts as one with no offers, so the card shrinks to its head.
  const offers = data.specialTattooList ?? [];
  const shown = showsAll ? offers : offers.slice(0, FIRST_SHOWN);
  // Folded with five offers this gives 5 - 2 = 3. Unfolded, or with two offers or fewer, it gives
  // 0 and the button is left out.
  const others = offers.length - shown.length;
  return (
    <View style={styles.card}>
      <ShopHead shop={data} companyId={data.companyId} address={shopAddress(data, ' · ')} />
      {shown.map((offer, index) => (
        <OfferRow key={index} offer={offer} />
      ))}
      {others > 0 && (
        <Touchable style={[commonStyles.row, styles.row, styles.others]} onPress={() => setShowsAll(true)}>
          <Text style={styles.small}>
            查看其他<Text style={styles.count}>{others}</Text>个特价纹身
          </Text>
          <ChevronDown size={14} color={colors.muted} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The kind and the view count are fixed parts of the row. The title takes the remaining width and
 * is cut to one line.
 */
function OfferRow({ offer }: { offer: SpecialTattoo }) {
  return (
    <Touchable style={styles.row} onPress={() => openOffer(offer._id)}>
      <View style={[commonStyles.row, styles.heading]}>
        <Text style={styles.kind}>{`[${kindName(offer.specialType)}]`}</Text>
        <Text numberOfLines={1} style={styles.title}>
          {offer.title}
        </Text>
      </View>
      <View style={[commonStyles.row, styles.foot]}>
        <Prices price={offer.price} cost={offer.cost} />
        <Text style={styles.small}>{`浏览${offer.visitCount ?? 0}`}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: colors.white },
  row: {
    gap: 4,
    marginLeft: 69,
    paddingVertical: 11,
    paddingRight: pageMargin2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  heading: { gap: 4 },
  kind: { fontSize: 14, color: colors.accent },
  title: { flex: 1, fontSize: 14, color: colors.ink },
  foot: { justifyContent: 'space-between' },
  others: { justifyContent: 'center', paddingRight: 69 },
  small: { fontSize: 12, color: colors.muted },
  count: { fontWeight: 'bold' },
});
