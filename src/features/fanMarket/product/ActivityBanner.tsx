/*
 * Draws the coloured band that advertises a reduction, with the goods' tags and a fixed note on
 * the left and the price on the right. `CommodityDetailScreen` shows it only for goods with a
 * `cashBackTag`.
 */
import { StyleSheet, View } from 'react-native';
import { BandBackdrop } from '@/assets/market/backdrops';
import { marketColors } from '@/assets/market/marketColors';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { Price } from '@/features/market/components/Price';
import type { MarketSku } from '@/features/market/types';

/** The band under the pictures of goods that take part in a full reduction. */
export function ActivityBanner({ sku: { cashBackTag, postageTag, price } }: { sku: MarketSku }) {
  // The backdrop comes first so that the texts and the price are painted over it. Missing or empty
  // tags are filtered out, so goods with a `cashBackTag` but no `postageTag` get one badge and no
  // blank one.
  return (
    <View style={[commonStyles.row, styles.banner]}>
      <BandBackdrop tone="hot" />
      <View style={styles.texts}>
        <View style={[commonStyles.row, styles.badges]}>
          {[cashBackTag, postageTag].filter(Boolean).map((text, index) => (
            <Text key={index} numberOfLines={1} style={styles.badge}>
              {text}
            </Text>
          ))}
        </View>
        <Text numberOfLines={1} style={styles.note}>
          无需领劵，直接加入购物车即享满减
        </Text>
      </View>
      <Price amount={price} size={28} color={colors.white} />
    </View>
  );
}

/**
 * The band keeps a ratio of 750 to 140, so a window 375 wide makes it 70 high. `flex: 1` gives the
 * texts the room that the price leaves, and `flexShrink` lets long badges shorten instead of
 * pushing past it.
 */
const styles = StyleSheet.create({
  banner: { height: (windowWidth * 140) / 750, gap: 8, paddingHorizontal: pageMargin2 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 5 },
  badges: { maxWidth: '100%', gap: 6 },
  badge: {
    flexShrink: 1,
    paddingHorizontal: 9,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 22,
    fontWeight: '700',
    color: marketColors.price,
    backgroundColor: colors.cream,
  },
  note: {
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 17,
    color: colors.white,
    backgroundColor: 'rgba(120,0,0,0.35)',
  },
});
