import { yuan } from '../money';
import type { OrderCheck, OrderCheckLine, OrderRequest, Postage } from '../order/types';
import { quantityOf, skuMapOf } from '../skuMap';

export const NO_ADDRESS = '请添加邮寄地址！';

export const canStep = (line: OrderCheckLine, step: 1 | -1) =>
  step < 0 ? quantityOf(line) > 1 : quantityOf(line) < Number(line.stock);

/** The lines after a press on the stepper of the one at `index`. Nothing when that line cannot go that way. */
export function steppedLines(lines: OrderCheckLine[] = [], index: number, step: 1 | -1) {
  const pressed = lines[index];
  if (!pressed || !canStep(pressed, step)) return undefined;
  const quantity = quantityOf(pressed) + step;
  return lines.map((line) => (line === pressed ? { ...line, quantity } : line));
}

export const orderRequestOf = ({ address, skus, coupon }: OrderCheck, remark: string): OrderRequest => ({
  addressId: address?._id,
  skus: skuMapOf(skus),
  couponId: coupon?._id,
  remark: remark || undefined,
});

/** How far the order is from free postage; nothing once it has got there. */
export const postageGap = (postage?: Postage) =>
  Number(postage?.lack) ? `还差${yuan(postage?.lack)}元包邮` : undefined;

/** What a choice of coupon changes. The address, the membership figures and the full reduction stay. */
export function withCouponPrices(check: OrderCheck, priced: OrderCheck): OrderCheck {
  const { skus, amount, needPay, postage, rebate, coupon } = priced;
  return { ...check, skus, amount, needPay, postage, rebate, coupon };
}
