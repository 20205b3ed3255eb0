import { Membership, Seckill, type CartItem } from '@/features/market/types';
import type { World } from '../seed/createWorld';
import type { Sku } from '../seed/mall/Shelf';
import type { User } from '../seed/users';

/** What super membership saves in a year, in yuan. */
export const YEARLY_SAVING = 2680;

export const SECKILL_NOTE = '秒杀商品每人限购1件，超过以原价计算';

export const membershipOf = ({ mall }: World, user: User | undefined) =>
  mall.memberships.get(user?.userId ?? '') ?? Membership.none;

/** A SKU as a line of a cart or an order, priced for a buyer of this membership. */
export function goodsLine(sku: Sku, quantity: number, membership: number = Membership.none) {
  const { _id, spu_id, title, specs, stock, status, cashBackTag, postageTag } = sku;
  const memberPrice = [undefined, sku.membershipPrice, sku.superMembershipPrice][membership];
  return {
    _id,
    spu_id,
    title,
    specs,
    stock,
    status,
    quantity,
    cashBackTag,
    postageTag,
    pic: sku.pic[0],
    price: memberPrice ?? sku.price,
    price_cost: memberPrice ? sku.price : sku.price_cost,
    membership: sku.membership,
    sec_kill: Number(sku.seckill_status === Seckill.running),
  } satisfies CartItem;
}
