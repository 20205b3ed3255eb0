import { StyleSheet } from 'react-native';
import { MemberPrice } from '../components/MemberBadge';
import { Price, StruckPrice } from '../components/Price';
import { SeckillMark } from '../components/tags';
import { specsText } from '../specsText';
import { Membership, type MarketCommodity } from '../types';
import { GoodsNote, GoodsRow, goodsRowStyles } from './GoodsRow';
import { isOnSeckill } from './seckillRules';
import { SeckillTimeLine, useSeckill } from './SeckillTimeLine';

interface Props {
  data: MarketCommodity;
  index?: number;
  /** Adds the specs. */
  showDetail?: boolean;
}

/** A card of the search, a category or a product's SKUs. */
export function MarketGoodsItem({ data, index, showDetail }: Props) {
  const { timeLeft } = useSeckill(data);
  const isSeckill = isOnSeckill(data.state);
  return (
    <GoodsRow
      data={data}
      pictureSide={122}
      mark={isSeckill && <SeckillMark />}
      style={[goodsRowStyles.card, index === 0 && styles.first]}
      foot={
        <>
          <Price amount={data.price} size={19} />
          {isSeckill && <StruckPrice amount={data.price_cost} />}
          {!isSeckill && data.membership === 1 && (
            <MemberPrice amount={data.superMembershipPrice} level={Membership.super} />
          )}
        </>
      }
    >
      {isSeckill && <SeckillTimeLine data={data} timeLeft={timeLeft} />}
      <GoodsNote text={data.slogan} />
      <GoodsNote text={showDetail && specsText(data.specs, ':', '    ')} />
    </GoodsRow>
  );
}

const styles = StyleSheet.create({
  first: { marginTop: 10 },
});
