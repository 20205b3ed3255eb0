import { SpecialType } from '@/app/records/specialTattoo';

/** A kind arrives as a number or as its text. */
export type Kind = number | string | undefined;

export const isSeckill = (kind: Kind) => Number(kind) === SpecialType.flashSale;

export const isGroupBuy = (kind: Kind) => Number(kind) === SpecialType.groupBuy;

export const isOneOff = (kind: Kind) => Number(kind) === SpecialType.oneOff;

/** Some headers have a name of their own for a group buy. */
export function kindName(kind: Kind, groupBuyName = '特价团购') {
  if (isSeckill(kind)) return '小图秒杀';
  return isGroupBuy(kind) ? groupBuyName : '一人一图';
}

/** The route that publishes and edits offers of this kind. */
export function formOf(kind: Kind) {
  if (isSeckill(kind)) return 'SalesSecondKillTattooCreate';
  return isGroupBuy(kind) ? 'SalesGrouponTattooCreate' : 'SalesOnceTattooCreate';
}
