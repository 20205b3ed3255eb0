/*
 * Provides the two cards that a strip on the home page is made of: a wide one for flash sales,
 * with the picture at the side, and a narrow one for the other kinds, with the picture on top.
 * Both open the offer when pressed and share the title, the price line and the small facts with an
 * icon. The rules for stock and sale state come from `offerRules`, so the cards only display them.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, View } from 'react-native';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { regionName } from '@/app/regions';
import { Prices } from '@/components/listing/Prices';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { isSoldOut, saleState } from '../offerRules';
import { openOffer } from '../open';

interface Props {
  offer: SpecialTattoo;
}

/**
 * Inclusive: a stock of 10 is announced, 11 is not.
 */
const FEW_LEFT = 10;

/**
 * The icon is renamed to `Glyph` because JSX takes a lower-case name for a built-in element.
 * Without a text nothing is drawn, so an unknown city or shop leaves no lone icon.
 */
function Fact({ icon: Glyph, text }: { icon: Icon; text?: string }) {
  if (!text) return null;
  return (
    <View style={[commonStyles.row, styles.fact]}>
      <Glyph size={11} color={colors.muted} />
      <Text numberOfLines={1} style={styles.factText}>
        {text}
      </Text>
    </View>
  );
}

function Title({ offer }: Props) {
  return (
    <Text numberOfLines={1} style={styles.title}>
      {offer.title}
    </Text>
  );
}

export function SeckillCard({ offer }: Props) {
  // An offer without a `stock` counts as unlimited: Infinity is never at or below `FEW_LEFT`, so
  // no remaining number is shown for it.
  const { companyInfo: shop, stock = Infinity } = offer;
  return (
    <Touchable activeOpacity={0.85} style={[styles.card, styles.wide]} onPress={() => openOffer(offer._id)}>
      <NetImage source={offer.image_urls?.[0]} style={styles.sidePicture} />
      <View style={[commonStyles.fill, styles.texts]}>
        <Title offer={offer} />
        <View style={[commonStyles.row, styles.facts]}>
          <Fact icon={MapPin} text={regionName(shop?.city)} />
          <Fact icon={Store} text={shop?.name} />
        </View>
        {stock <= FEW_LEFT && <Text style={styles.left}>{`仅剩${stock}件`}</Text>}
        <View style={[commonStyles.row, styles.foot]}>
          <Prices price={offer.price} size={18} />
          <Text style={[styles.state, isSoldOut(offer) && styles.soldOut]}>{saleState(offer)}</Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The city sits in a filling view that stays even when `Fact` draws nothing. Without it, the price
 * would be the only child of the row and `space-between` would move it to the left edge.
 */
export function NarrowCard({ offer }: Props) {
  return (
    <Touchable activeOpacity={0.85} style={[styles.card, styles.narrow]} onPress={() => openOffer(offer._id)}>
      <NetImage source={offer.image_urls?.[0]} style={styles.topPicture} />
      <View style={styles.texts}>
        <Title offer={offer} />
        <View style={[commonStyles.row, styles.foot]}>
          <View style={commonStyles.fill}>
            <Fact icon={MapPin} text={regionName(offer.companyInfo?.city)} />
          </View>
          <Prices price={offer.price} size={15} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The sizes depend on each other: `topPicture` is as wide as `narrow`, and in the `wide` card the
 * picture takes 116 of 284, which leaves 168 for the texts. The automatic top margin of `foot`
 * pushes the price line to the bottom of the card. `soldOut` is applied after `state`, so its
 * ground replaces the accent colour.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.ground },
  wide: { width: 284, flexDirection: 'row' },
  narrow: { width: 146 },
  sidePicture: { width: 116, height: 116, backgroundColor: colors.line },
  topPicture: { width: 146, height: 146, backgroundColor: colors.line },
  texts: { gap: 5, padding: 10 },
  title: { fontSize: 14, color: colors.ink },
  facts: { gap: 8 },
  fact: { flexShrink: 1, gap: 2 },
  factText: { flexShrink: 1, fontSize: 11, color: colors.muted },
  left: { fontSize: 11, color: colors.red },
  foot: { marginTop: 'auto', justifyContent: 'space-between' },
  state: {
    paddingHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 12,
    fontSize: 12,
    lineHeight: 24,
    color: colors.white,
    backgroundColor: colors.accent,
  },
  soldOut: { backgroundColor: colors.faint },
});
