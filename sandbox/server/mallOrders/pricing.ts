/*
 * Works out what a buyer owes for a map of SKU ids to quantities, without storing anything. The
 * map becomes order lines, and these decide the coupon, the postage and the cash back. All of them
 * meet in one sum: goods plus postage, less cash back, less the coupon. Previews, new orders and
 * seeded orders share this path, so a change here moves all three. A request that cannot be met
 * ends in a refusal, which throws.
 */
import { parseRecord } from '@/app/json';
import { CouponStatus, DISCOUNT_COUPON } from '@/features/market/coupon/types';
import { Membership, OFF_SHELF } from '@/features/market/types';
import type { World } from '../../seed/createWorld';
import type { Coupon, Order, ShopName } from '../../seed/mall/buyers';
import { STICKER_OFFERS } from '../../seed/mall/stickers';
import type { User } from '../../seed/users';
import { goodsLine, membershipOf, SECKILL_NOTE, YEARLY_SAVING } from '../mallPrices';
import { refuse } from '../refuse';

/** A user in one shop. */
export interface Buyer {
  world: World;
  shop: ShopName;
  user: User;
}

type Line = Order['skus'][number] & { stock: number; saving?: number };

const OWN_STORE = 'Quorlin 自营';

const POSTAGE = {
  equipment: { cost: 100, freeFrom: 1990 },
  sticker: { cost: 60, freeFrom: STICKER_OFFERS.freeShipping * 10 },
};

export const sumOf = <Item>(items: Item[], value: (item: Item) => number) =>
  items.reduce((sum, item) => sum + value(item), 0);

export const amountOf = (lines: Order['skus']) => sumOf(lines, ({ price, quantity }) => price * quantity);

export const couponsOf = ({ world, shop, user }: Buyer, status: number = CouponStatus.unused) =>
  world.buyers.coupons.all.filter(
    (held) => held.userId === user.userId && held.shop === shop && held.status === status,
  );

/** Only one unit goes at a seckill's price; the others make a line of their own. */
function linesOf({ world, shop, user }: Buyer, skuId: string, quantity: number): Line[] {
  // A fee id wins over the shop's SKUs and skips the shelf and stock checks: its stock is simply
  // the quantity asked for.
  const fee = world.buyers.fees.find(skuId);
  if (fee) return [{ ...fee, quantity, stock: quantity, supplier: OWN_STORE, authentication: 1, buy_now: 1 }];

  const sku = world.mall[shop].skus.get(skuId);
  if (sku.status === OFF_SHELF) refuse(400, `${sku.title} 已下架`);
  if (quantity > sku.stock) refuse(400, `${sku.title} 库存不足`);
  const priced = goodsLine(sku, quantity, membershipOf(world, user));
  const line = {
    ...priced,
    supplier: sku.supplier ?? OWN_STORE,
    buy_now: world.mall[shop].spus.get(sku.spu_id).buy_now,
    isrebate: Number(Boolean(sku.rebate_price)),
    ispostfree: sku.post_free,
    saving: (sku.price - priced.price) * quantity,
  };
  if (!priced.sec_kill) return [line];
  // At quantity 3 the buyer gets one unit at the seckill price and a second line of 2 at
  // price_cost, or at the same price when there is no price_cost. Both lines carry the same _id.
  const others = {
    ...line,
    quantity: quantity - 1,
    price: priced.price_cost ?? priced.price,
    price_cost: undefined,
  };
  return [{ ...line, quantity: 1, iskill: 1 }, ...(quantity > 1 ? [others] : [])];
}

function reductionBy({ type, zk = 100, minus }: Coupon, amount: number) {
  // For a discount coupon zk is the percentage still paid and minus is the cap: with zk 85, an
  // amount of 2000 loses 300, or 200 if minus is 200.
  return type === DISCOUNT_COUPON ? Math.min(minus, Math.round((amount * (100 - zk)) / 100)) : minus;
}

/** What the goods of the coupon's categories cost together. */
function amountUnder({ range }: Coupon, { world, shop }: Buyer, lines: Line[]) {
  if (!range) return amountOf(lines);
  const { categories, spus } = world.mall[shop];
  // A coupon's range names parent categories, so the line's SPU leads to its category and that to
  // the parent whose name is compared.
  const categoryOf = ({ spu_id }: Line) =>
    categories.find(categories.find(spus.find(spu_id)?.category_id)?.parent_id)?.name;
  return amountOf(lines.filter((line) => range.some(({ name }) => name === categoryOf(line))));
}

/** The buyer's coupons that these goods allow, each with what it takes off. */
const usableCoupons = (buyer: Buyer, lines: Line[]) =>
  couponsOf(buyer).flatMap((coupon) => {
    const amount = amountUnder(coupon, buyer, lines);
    // The check for more than 0 matters for coupons whose man is 0: they would otherwise pass with
    // no goods of their range in the order.
    return amount > 0 && amount >= coupon.man ? { coupon, reduction: reductionBy(coupon, amount) } : [];
  });

/** Coupons without a threshold are gifts, which only their owner spends. */
const bestCoupon = (buyer: Buyer, lines: Line[]) =>
  usableCoupons(buyer, lines)
    .filter(({ coupon }) => coupon.man > 0)
    .sort((a, b) => b.reduction - a.reduction)[0];

/**
 * Lets gifts in, unlike bestCoupon. An id that is unknown, spent or below its threshold is
 * refused, not ignored.
 */
const chosenCoupon = (buyer: Buyer, couponId: string, lines: Line[]) =>
  usableCoupons(buyer, lines).find(({ coupon }) => coupon._id === couponId) ??
  refuse(400, '订单金额未达到使用门槛');

function postageOf(shop: ShopName, lines: Line[], usePostal: boolean) {
  const { cost, freeFrom } = POSTAGE[shop];
  const isFree = lines.every((line) => line.ispostfree || line.authentication);
  // Goods worth 1500 in the equipment shop lack 490 of free postage. A lack above 0 is what makes
  // priceOrder charge the cost, so a postal coupon or super membership waives it by setting the
  // lack to 0.
  const lack = isFree ? 0 : Math.max(0, freeFrom - amountOf(lines));
  return lack > 0 && usePostal ? { cost, lack: 0, usePostal: 1 } : { cost, lack };
}

function cashBackOf(shop: ShopName, lines: Line[]) {
  if (shop !== 'sticker') return {};
  // The offers are in units ten times larger than the line prices. Only tagged lines count towards
  // the threshold, and a remaining lack of 25 is reported as 3.
  const lack = STICKER_OFFERS.cashBackFrom * 10 - amountOf(lines.filter((line) => line.cashBackTag));
  return {
    cashBackAmount: lack > 0 ? 0 : STICKER_OFFERS.cashBack,
    cashBackAmountLack: Math.max(0, Math.ceil(lack / 10)),
  };
}

export function membershipTip({ world, user }: Buyer) {
  const membership = membershipOf(world, user);
  const saveDesc = `${membership === Membership.super ? '您已' : ''}开通超级会员，预计每年立省`;
  return { membership, saveDesc, saveMoney: YEARLY_SAVING };
}

/** Prices a SKU map with that coupon, with none, or with the "best" one. */
export function priceOrder(buyer: Buyer, skuMap: string | undefined, couponId?: string) {
  const { world, shop, user } = buyer;
  const wanted = Object.entries(parseRecord<Record<string, number>>(skuMap));
  const skus = wanted.flatMap(([skuId, quantity]) => linesOf(buyer, skuId, Number(quantity)));
  if (skus.length === 0) refuse(400, '请选择商品');

  const amount = amountOf(skus);
  const authentication = skus.every((line) => line.authentication);
  const best = authentication ? undefined : bestCoupon(buyer, skus);
  const { coupon, reduction = 0 } =
    (couponId === 'best' ? best : couponId ? chosenCoupon(buyer, couponId, skus) : undefined) ?? {};
  const tip = membershipTip(buyer);
  const postage = postageOf(shop, skus, Boolean(coupon?.postal) || tip.membership === Membership.super);
  const cashBack = cashBackOf(shop, skus);
  const due = amount + (postage.lack ? postage.cost : 0) - (cashBack.cashBackAmount ?? 0) * 10;
  // The coupon is capped at what is due: a reduction of 500 on 300 due takes off 300 and leaves 0
  // to pay.
  const minus = Math.min(due, reduction);
  const addresses = world.buyers.addresses.all.filter(({ userId }) => userId === user.userId);

  return {
    ...tip,
    ...cashBack,
    skus,
    amount,
    postage,
    authentication,
    needPay: due - minus,
    coupon: coupon && { _id: coupon._id, minus, info: { ...coupon, _type: coupon.type } },
    address: addresses.find(({ latestUse }) => latestUse) ?? addresses[0],
    seckillDes: skus.some(({ iskill }) => iskill) ? SECKILL_NOTE : undefined,
    totalSaveMoney: sumOf(skus, ({ saving = 0 }) => saving),
  };
}
