import { sameId } from '@/app/records/common';
import { quantityOf } from '../skuMap';
import { Membership, OFF_SHELF, type CartItem } from '../types';

export interface CartLine extends CartItem {
  /** Ticked. */
  on: boolean;
}

export const canBuy = ({ stock, status }: CartItem) => stock !== 0 && status !== OFF_SHELF;

/** Ticks what can be bought; with `choice`, only the lines that it names. The lines of `held` keep their ticks. */
export const tickedOnLoad = (items: CartItem[], choice?: string[], held: CartLine[] = []): CartLine[] =>
  items.map((item) => {
    const isWanted =
      held.find(({ _id }) => _id === item._id)?.on ?? choice?.some((id) => sameId(id, item._id)) ?? true;
    return { ...item, on: canBuy(item) && isWanted };
  });

export const withQuantity = (lines: CartLine[], id: string, quantity: number) =>
  lines.map((line) => (line._id === id ? { ...line, quantity } : line));

/** The lines that an order would hold. */
export const orderedLines = (lines: CartLine[]) => lines.filter((line) => line.on && quantityOf(line) !== 0);

/** Only the first unit of a seckill line is reduced. */
const reducedUnits = (line: CartItem) =>
  line.sec_kill === 1 ? Math.min(1, quantityOf(line)) : quantityOf(line);

function sumOver(lines: CartLine[], amountOf: (line: CartLine, price: number, usualPrice: number) => number) {
  return orderedLines(lines).reduce((sum, line) => {
    const price = Number(line.price) || 0;
    return sum + amountOf(line, price, Number(line.price_cost) || price);
  }, 0);
}

/** What the ticked lines cost, in tenths of a yuan. */
export const totalOf = (lines: CartLine[]) =>
  sumOver(
    lines,
    (line, price, usualPrice) =>
      price * reducedUnits(line) + usualPrice * (quantityOf(line) - reducedUnits(line)),
  );

const savingOf = (lines: CartLine[]) =>
  sumOver(lines, (line, price, usualPrice) => (usualPrice - price) * reducedUnits(line));

export const wholeYuan = (tenths: number) => Math.round(tenths / 10);

/** What super membership saves on the ticked lines; where that is nothing, in a year. */
export function savingTip(lines: CartLine[], membership: number | undefined, saveMoney = 0) {
  const isSuper = membership === Membership.super;
  const hasMembershipProduct = lines.some((line) => line.on && line.membership === 1);
  const saving = wholeYuan(savingOf(lines));
  return hasMembershipProduct && saving > 0
    ? { title: isSuper ? '您已开通超级会员，本单立省' : '开通超级会员，本单立省', price: saving }
    : { title: isSuper ? '您已开通超级会员，预计每年立省' : '开通超级会员，预计每年立省', price: saveMoney };
}
