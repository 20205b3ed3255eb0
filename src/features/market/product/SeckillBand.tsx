/*
 * Shows the seckill prices and stock on the left and a countdown on the right. `termsOf` first
 * maps the SKU's fields to one common shape, so the markup is the same for a running and a coming
 * sale and differs in label, tone and ink.
 */
import { StyleSheet, View } from 'react-native';
import { BandBackdrop } from '@/assets/market/backdrops';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { Price, StruckPrice } from '../components/Price';
import { KillView } from '../goods/KillView';
import { Seckill, type MarketSku } from '../types';

/**
 * Treats any status but running as a coming sale, so the caller decides whether the band is shown
 * at all.
 */
function termsOf(sku: MarketSku) {
  if (sku.seckill_status === Seckill.running) {
    // While the sale runs, `price` is already the seckill price and `price_cost` the usual one.
    const { price, price_cost: usualPrice, stock, time_kill: time } = sku;
    return {
      price,
      usualPrice,
      stock,
      time,
      label: '距结束仅剩',
      tone: 'hot',
      ink: marketColors.price,
    } as const;
  }
  // Before the start, `price` is still the usual one and the offer stands in `price_seckill`: with
  // 100 and 80 the band shows 80 large and 100 struck through. The clock gets `time_begin` instead
  // of `time_kill`.
  const { price_seckill: price, price: usualPrice, stock_seckill: stock, time_begin: time } = sku;
  return { price, usualPrice, stock, time, label: '即将开始', tone: 'waiting', ink: colors.ink } as const;
}

/** The prices and the clock of a coming or running seckill. */
export function SeckillBand({ sku }: { sku: MarketSku }) {
  // A missing stock reads as 0 instead of "undefined" in the text.
  const { price, usualPrice, stock = 0, time, label, tone, ink } = termsOf(sku);
  return (
    <View style={styles.band}>
      <View style={styles.offer}>
        <BandBackdrop tone={tone} />
        <View style={[commonStyles.row, styles.line]}>
          <Price amount={price} sign="¥" size={26} color={colors.white} />
          <StruckPrice amount={usualPrice} sign="¥" color={colors.white} />
        </View>
        <Text style={styles.stock}>{`仅剩${stock}件`}</Text>
      </View>
      <View style={[commonStyles.center, styles.clock, tone === 'waiting' && styles.waitingClock]}>
        <Text style={[styles.title, { color: ink }]}>限时秒杀</Text>
        <View style={[commonStyles.row, styles.line]}>
          <Text style={[styles.label, { color: ink }]}>{label}</Text>
          <KillView time_kill={time} source={sku} bgColor={ink} docColor={ink} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 65, flexDirection: 'row' },
  offer: { flex: 1, justifyContent: 'center', paddingLeft: pageMargin2 },
  line: { gap: 5 },
  stock: { fontSize: 11, color: colors.white },
  clock: { gap: 4, paddingHorizontal: 10, backgroundColor: '#ffeae4' },
  waitingClock: { backgroundColor: '#e3f5f0' },
  title: { fontSize: 16, fontWeight: '900', fontStyle: 'italic', letterSpacing: 2 },
  label: { fontSize: 11 },
});
