import { StyleSheet, View } from 'react-native';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { MemberBadge } from '../components/MemberBadge';
import { ReducedPrice } from '../components/Price';
import { Membership, type MarketCommodity } from '../types';
import { GoodsNote, GoodsRow, goodsRowStyles } from './GoodsRow';
import { stampOf, stateButtonOf } from './seckillRules';
import { SeckillTimeLine, useSeckill } from './SeckillTimeLine';

/** A card of the seckill page. Its button only says how things stand: the whole card is the target. */
export function SecKillItem({ data }: { data: MarketCommodity }) {
  const { timeLeft, phase } = useSeckill(data);
  const button = stateButtonOf(data, phase);
  const stamp = stampOf(data, phase);
  return (
    <GoodsRow
      data={data}
      pictureSide={100}
      style={goodsRowStyles.card}
      mark={
        stamp && (
          <View style={[commonStyles.center, styles.veil]}>
            <ReviewStamp kind={stamp} />
          </View>
        )
      }
      foot={
        <>
          <View style={[commonStyles.row, styles.prices]}>
            {data.super_kill === 1 && <MemberBadge level={Membership.super} />}
            <ReducedPrice goods={data} size={19} />
          </View>
          <Text style={[styles.button, { backgroundColor: button.color }]}>{button.text}</Text>
        </>
      }
    >
      <SeckillTimeLine data={data} timeLeft={timeLeft} />
      <GoodsNote text={data.slogan} />
    </GoodsRow>
  );
}

const styles = StyleSheet.create({
  veil: { width: 100, height: 100, backgroundColor: 'rgba(255,255,255,0.7)' },
  prices: { flex: 1, flexWrap: 'wrap', columnGap: 4 },
  button: {
    minWidth: 62,
    paddingHorizontal: 8,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 26,
    fontWeight: '600',
    color: colors.white,
    textAlign: 'center',
  },
});
