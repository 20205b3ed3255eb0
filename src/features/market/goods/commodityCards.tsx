import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { NetImage } from '@/components/uiKit';
import { MemberPrice } from '../components/MemberBadge';
import { Price, ReducedPrice } from '../components/Price';
import { GoodsTag } from '../components/tags';
import { yuan } from '../money';
import { Membership, type MarketCommodity } from '../types';
import { GoodsCard, PictureMarks } from './GoodsCard';
import { GoodsNote } from './GoodsRow';
import { openCommodity } from './openGoods';

export interface CommodityProps {
  data: MarketCommodity;
  /** The kind of goods that do not name their own. */
  type?: string;
}

const WIDTH = (windowWidth - 40) / 2;
const FEW = 10;

function Card({ data, type, over, children }: CommodityProps & { over?: ReactNode; children: ReactNode }) {
  const picture = (
    <>
      <NetImage source={data.pic} style={styles.picture} />
      {over}
    </>
  );
  return (
    <GoodsCard title={data.title} width={WIDTH} picture={picture} onPress={() => openCommodity(data, type)}>
      {children}
    </GoodsCard>
  );
}

export function Commodity({ data, type }: CommodityProps) {
  return (
    <Card data={data} type={type} over={<PictureMarks data={data} />}>
      <Price amount={data.price} />
      <View style={[commonStyles.row, styles.line]}>
        {data.membership === 1 && <MemberPrice amount={data.superMembershipPrice} level={Membership.super} />}
      </View>
    </Card>
  );
}

export function RebateCommodity({ data, type }: CommodityProps) {
  return (
    <Card data={data} type={type}>
      <GoodsNote text={`返${yuan(data.rebate_price)}现金券`} color={marketColors.price} />
      <Price amount={data.price} />
    </Card>
  );
}

export function PromotionCommodity({ data, type }: CommodityProps) {
  const { stock = Infinity } = data;
  const tag = stock <= FEW && (
    <GoodsTag text={stock === 0 ? '已售罄' : `还剩${stock}件`} style={styles.tag} />
  );
  return (
    <Card data={data} type={type} over={tag}>
      <View style={[commonStyles.row, styles.line]}>
        <ReducedPrice goods={data} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { width: WIDTH, height: WIDTH, backgroundColor: colors.ground },
  line: { minHeight: 20, gap: 5 },
  tag: { position: 'absolute', top: 6, left: 6 },
});
