import { StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors } from '@/components/styles';
import { Price, StruckPrice } from '../components/Price';
import { GoodsTag } from '../components/tags';
import { yuan } from '../money';
import { specsText } from '../specsText';
import { Seckill, type MarketCommodity } from '../types';
import { GoodsNote, GoodsRow } from './GoodsRow';
import { isNearlySoldOut } from './seckillRules';
import { SeckillTimeLine, useSeckill } from './SeckillTimeLine';

function StockTag({ stock, phase }: { stock?: number; phase?: number }) {
  if (phase === Seckill.running && stock === 1) return <GoodsTag text="最后一件" />;
  return phase !== undefined && stock === 0 ? <GoodsTag text="已售罄" look="grey" /> : null;
}

/** A row of the general goods list, which names every offer that its goods are in. */
export function MarketProductItem({ data }: { data: MarketCommodity }) {
  const { timeLeft, phase } = useSeckill(data);
  const { rebate_price, stock } = data;
  return (
    <GoodsRow
      data={data}
      pictureSide={100}
      mark={<StockTag stock={stock} phase={phase} />}
      style={styles.row}
      labels={
        <>
          {!!rebate_price && <GoodsTag text="返现" look="redOutline" style={styles.label} />}
          {!!data.post_free && <GoodsTag text="包邮" look="goldOutline" style={styles.label} />}
          {data.state !== undefined && <GoodsTag text="秒杀" style={styles.label} />}
        </>
      }
      foot={
        <>
          <View style={styles.specs}>
            <GoodsNote text={specsText(data.specs, ':', '    ')} />
          </View>
          <StruckPrice amount={data.price_cost} />
          <Price amount={data.price} />
        </>
      }
    >
      <SeckillTimeLine data={data} timeLeft={timeLeft} namesDay />
      <GoodsNote text={!!rebate_price && `返${yuan(rebate_price)}现金券`} color={marketColors.price} />
      <GoodsNote text={isNearlySoldOut(data) && `还剩${stock}件`} color={marketColors.price} />
      <GoodsNote text={stock === 0 && '已售罄'} />
    </GoodsRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  label: { marginTop: 2 },
  specs: { flex: 1 },
});
