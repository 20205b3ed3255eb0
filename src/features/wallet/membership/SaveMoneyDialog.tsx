/*
 * Draws the breakdown of a year's saving: a tier-coloured head with the total, one row for each of
 * three amounts, and a button that hands the decision back through `onConfirm`. The tier picks the
 * wording and the colours, while `data` supplies the numbers. Whatever props are left over go to
 * the overlay dialog untouched, so the caller decides when it shows. The total is taken from the
 * reply as it stands and is not summed from the rows.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Crest } from '@/assets/market/membership/Crest';
import { TierGround } from '@/assets/market/membership/TierGround';
import { TIERS, type Tier } from '@/assets/market/membership/tiers';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { MembershipOverlayDialog, type MembershipDialogProps } from './MembershipOverlayDialog';
import { OpenButton } from './OpenButton';
import type { MembershipEquities } from './types';

interface Props extends MembershipDialogProps {
  tier: Tier;
  data: MembershipEquities;
  /** Called by the open button. */
  onConfirm: () => unknown;
}

/**
 * `prices` and `seckill` are spread straight into rows, so their fields must keep the names
 * `title` and `note` that the row loop reads.
 */
const TEXTS = {
  super: {
    heading: '开 通 超 级 会 员 预 计 一 年 可 省',
    prices: { title: '精选产品专享补贴价', note: '官方补贴 所以低价' },
    seckill: { title: '专属秒杀', note: '享受VIP秒杀最低价' },
  },
  common: {
    heading: '开 通 普 通 会 员 预 计 一 年 可 省',
    prices: { title: '精选产品专享折扣', note: '原价商品会员打折' },
    seckill: { title: '秒杀资格', note: '可参与秒杀产品资格' },
  },
};

/** What a year's saving is made of. */
export function SaveMoneyDialog({ tier, data, onConfirm, ...dialog }: Props) {
  const { heading, prices, seckill } = TEXTS[tier];
  const { ink, softInk } = TIERS[tier];
  // The order here is the order on screen, and the titles double as React keys, so they must
  // differ within a tier. An amount that the reply leaves out falls to 0 in the loop's default:
  // with only `seckillPrice` 5 the rows end in -￥0, -￥0 and -￥5.
  const rows = [
    {
      title: '包邮卷',
      note: `每月可领取${data.freeShippingCouponNum ?? 0}张`,
      amount: data.freeShippingCouponCost,
    },
    { ...prices, amount: data.subsidizedPrice },
    { ...seckill, amount: data.seckillPrice },
  ];
  return (
    <MembershipOverlayDialog {...dialog}>
      <TierGround tier={tier} style={styles.head}>
        <Crest tier={tier} size={44} />
        <Text style={[styles.heading, { color: softInk }]}>{heading}</Text>
        <Text style={[styles.total, { color: ink }]}>{`￥${data.saveMoney ?? 0}`}</Text>
      </TierGround>
      {rows.map(({ title, note, amount = 0 }, place) => (
        <Fragment key={title}>
          {place > 0 && <Divider inset={20} />}
          <View style={[commonStyles.row, styles.row]}>
            <View style={commonStyles.fill}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.note}>{note}</Text>
            </View>
            <Text style={styles.amount}>{`-￥${amount}`}</Text>
          </View>
        </Fragment>
      ))}
      <OpenButton tier={tier} style={styles.open} onPress={onConfirm} />
    </MembershipOverlayDialog>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingVertical: 16 },
  heading: { fontSize: 13 },
  total: { fontSize: 32, fontWeight: '700' },
  row: { height: 62, paddingHorizontal: 20 },
  title: { fontSize: 14, fontWeight: '600', color: colors.ink },
  note: { marginTop: 3, fontSize: 12, color: colors.muted },
  amount: { fontSize: 16, fontWeight: '600', color: colors.accentDeep },
  open: { margin: 20, marginTop: 8 },
});
