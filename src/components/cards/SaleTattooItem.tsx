/*
 * Draws a special-price offer as a grid card with two separate links. The upper part, with
 * picture, title and prices, opens the offer itself, while the `ShopStrip` at the foot opens the
 * shop. Kind and stock decide which small labels appear.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { SpecialType, type SpecialTattoo } from '@/app/records/specialTattoo';
import { knownRegionNames } from '@/app/regions';
import { Prices } from '../listing/Prices';
import { windowWidth } from '../metrics';
import { colors, commonStyles, pageMargin } from '../styles';
import { Divider } from '../widgets/Divider';
import { NetImage } from '../widgets/NetImage';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';
import { ShopStrip } from './ShopStrip';

interface Props {
  data?: SpecialTattoo;
  /**
   * Applied after the card's own style, so it can override the margins or the width.
   */
  style?: StyleProp<ViewStyle>;
}

const LOW_STOCK = 10;
/**
 * Two columns share the window with three margins. With a window of 375 and a margin of 10, (375 -
 * 30) / 2 gives 172.5. The card brings only its left and top margins, so the third one is what
 * remains at the right edge.
 */
const WIDTH = (windowWidth - 3 * pageMargin) / 2;

function KindLabel({ specialType }: Pick<SpecialTattoo, 'specialType'>) {
  // A group purchase gets no label. Of the rest, a flash sale reads 小图秒杀, and whatever else comes
  // in reads 一人一图.
  if (specialType === SpecialType.groupBuy) return null;
  const isSeckill = specialType === SpecialType.flashSale;
  return (
    <Text style={[styles.kind, isSeckill && styles.seckill]}>{isSeckill ? '小图秒杀' : '一人一图'}</Text>
  );
}

/** A special-price offer above its shop, for a grid of two columns. */
export function SaleTattooItem({ data, style }: Props) {
  // An absent offer draws nothing and holds no place in the grid.
  if (!data) return null;
  const { _id, specialType, price, cost, stock, companyInfo: shop } = data;
  // Only flash sales warn about stock, and the limit is inclusive: 10 shows 仅剩10件, 11 shows
  // nothing. An unknown stock counts as infinite, so it gives no warning.
  const isSellingOut = specialType === SpecialType.flashSale && (stock ?? Infinity) <= LOW_STOCK;
  // The strip stands beside the touchable and not inside it, which keeps the two links from
  // nesting.
  return (
    <View style={[styles.card, style]}>
      <Touchable activeOpacity={0.85} onPress={() => navigation.push('SalesDetail', { _id })}>
        <NetImage source={data.image_urls?.[0]} style={styles.picture} />
        <View style={styles.facts}>
          <View style={[commonStyles.row, styles.line]}>
            <KindLabel specialType={specialType} />
            <Text numberOfLines={1} style={styles.title}>
              {data.title}
            </Text>
          </View>
          <View style={[styles.line, styles.prices]}>
            <Prices sign="¥ " price={price} cost={cost} />
            {isSellingOut && <Text style={styles.stock}>{`仅剩${stock}件`}</Text>}
          </View>
        </View>
      </Touchable>
      <Divider inset={8} />
      <ShopStrip
        offer={data}
        logo={shop?.logo}
        address={knownRegionNames(shop?.city, shop?.area).join(' | ')}
      />
    </View>
  );
}

/**
 * The automatic left margin of `stock` pushes the remaining count to the far end of the price
 * line.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    marginLeft: pageMargin,
    marginTop: pageMargin,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  picture: { width: WIDTH, height: WIDTH, backgroundColor: colors.line },
  facts: { gap: 6, padding: 8 },
  line: { gap: 4 },
  kind: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.accent,
  },
  seckill: { color: colors.ink, backgroundColor: colors.yellow },
  title: { flex: 1, fontSize: 13, lineHeight: 18, color: colors.ink },
  prices: { flexDirection: 'row', alignItems: 'baseline' },
  stock: { marginLeft: 'auto', fontSize: 10, color: colors.red },
});
