import { Membership, Seckill, type MarketSku } from '../types';

/** Why a user of this membership may not buy the SKU now, if so. */
export function seckillRefusal({ seckill_status, super_kill }: MarketSku, membership: number) {
  if (seckill_status !== Seckill.running) return undefined;
  if (membership === Membership.none) return '限时秒杀商品只对\n会员开放';
  return membership === Membership.common && super_kill === 1
    ? '限时秒杀部分商品只对\n超级会员开放'
    : undefined;
}

export const priceForLevel = (sku: MarketSku, level: number) =>
  level === Membership.super ? sku.superMembershipPrice : sku.membershipPrice;

/** The member price that the page shows beside the usual one: the common one to non-members, else the super one. */
export function advertisedMemberPrice(sku: MarketSku, membership: number) {
  const level = membership === Membership.none ? Membership.common : Membership.super;
  const amount = priceForLevel(sku, level);
  return sku.membership === 1 && amount ? { amount, level } : undefined;
}
