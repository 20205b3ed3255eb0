/*
 * Works out and draws the prices of a SKU for the user's membership, in the picker and in the
 * block under the pictures. The two differ on purpose: `PickerPrice` shows what this user pays,
 * while `ProductSummary` shows the usual price beside a member price that may be one the user does
 * not have yet. Both let a sale promotion come before member prices.
 */
import { StyleSheet, View } from 'react-native';
import { metals } from '@/assets/colors';
import { isOne } from '@/app/records/common';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { MemberBadge, MemberPrice } from '../components/MemberBadge';
import { Price, ReducedPrice, StruckPrice } from '../components/Price';
import { GoodsTag } from '../components/tags';
import { GoodsNote } from '../goods/GoodsRow';
import { isOnSeckill } from '../goods/seckillRules';
import { openMembership } from '../membership';
import { money } from '../money';
import { Membership, Seckill, type MarketSku } from '../types';
import { advertisedMemberPrice, priceForLevel } from './memberRules';
import { productStyles } from './productBlocks';

interface Props {
  sku: MarketSku;
  /** The user's. */
  membership: number;
}

/** What this user pays for the SKU. */
export function PickerPrice({ sku, membership }: Props) {
  // Comes first, so a running seckill or a promotion leaves member prices out altogether.
  if (sku.seckill_status === Seckill.running || isOne(sku.salePromotion))
    return <ReducedPrice goods={sku} size={22} />;
  // Ends up false, undefined or an amount. A `membership` of 0 on the SKU switches member prices
  // off, and a user without a membership has none.
  const memberPrice =
    sku.membership !== 0 && membership !== Membership.none && priceForLevel(sku, membership);
  // A missing or zero member price falls back to the usual one. With a price of 100 and a common
  // price of 90, a common member gets past this line and sees 90, the badge, and 100 struck
  // through.
  if (!memberPrice) return <Price amount={sku.price} sign="¥" size={22} />;
  return (
    <>
      <Price amount={memberPrice} sign="¥" size={22} />
      <MemberBadge level={membership} />
      <StruckPrice amount={sku.price} sign="¥" />
      <GoodsNote text="原价" />
    </>
  );
}

function PriceBlock({ sku, membership }: Props) {
  // Tested before the seckill, so a SKU with both still shows its promotion price here.
  const isPromotion = isOne(sku.salePromotion);
  // A seckill's band carries its prices.
  if (!isPromotion && isOnSeckill(sku.seckill_status)) return null;
  // A non-member sees the common price, and a member of either level the super one. The result is
  // an amount with its level, ready to be spread into `MemberPrice`.
  const memberPrice = !isPromotion && advertisedMemberPrice(sku, membership);
  return (
    <View style={productStyles.prices}>
      {isPromotion ? <ReducedPrice goods={sku} size={26} /> : <Price amount={sku.price} size={26} />}
      {memberPrice && <MemberPrice {...memberPrice} />}
    </View>
  );
}

/**
 * Invites users below the super level to upgrade, and opens the membership page when pressed.
 */
function SuperMemberRow({ sku, membership }: Props) {
  // The saving is the difference of the two: a price of 100 and a super price of 80 give 20.
  const { price = 0, superMembershipPrice } = sku;
  // Compares with undefined, since the subtraction below needs a number. Super members have
  // nothing to gain, and a SKU with `membership` 0 has no member price.
  if (membership === Membership.super || sku.membership === 0 || superMembershipPrice === undefined)
    return null;
  return (
    <Touchable style={[commonStyles.row, styles.offer]} onPress={openMembership}>
      <MemberBadge level={Membership.super} />
      <Text style={styles.offerText}>
        {`超级会员价${money(superMembershipPrice)},可省${money(price - superMembershipPrice)}`}
      </Text>
      <Text style={styles.link}>免费开通</Text>
      <Arrow size={13} color={metals.gold.deep} />
    </Touchable>
  );
}

/** The block under the pictures: prices, the membership offer and the title. */
export function ProductSummary(props: Props) {
  const { sku } = props;
  // Moves the membership offer: above the title as a rule, below the slogan during a seckill, when
  // the price block may be empty.
  const isSeckill = isOnSeckill(sku.seckill_status);
  // The `!!` matters for `post_free` and `slogan`: a bare 0 or empty string left by `&&` could be
  // rendered outside a Text, which React Native does not allow.
  return (
    <View style={productStyles.summary}>
      <PriceBlock {...props} />
      {!isSeckill && <SuperMemberRow {...props} />}
      <View style={styles.titleRow}>
        {!!sku.post_free && <GoodsTag text="包邮" style={styles.postFree} />}
        <Text style={productStyles.title}>{sku.title}</Text>
      </View>
      {!!sku.slogan && <Text style={styles.slogan}>{sku.slogan}</Text>}
      {isSeckill && <SuperMemberRow {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  offer: {
    minHeight: 34,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: '#fdf4e1',
  },
  offerText: { flex: 1, marginHorizontal: 6, fontSize: 12, color: colors.ink },
  link: { fontSize: 12, color: metals.gold.deep },
  titleRow: { flexDirection: 'row', gap: 6 },
  postFree: { marginTop: 4 },
  slogan: { fontSize: 13, color: colors.muted },
});
