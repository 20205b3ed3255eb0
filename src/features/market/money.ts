/** Tenths of a yuan, as both markets count. Some replies send them as text. */
export type Tenths = number | string | undefined;

/** The amount in yuan, with a decimal only when it has one: 1995 gives "199.5". A missing one is 0. */
export const yuan = (tenths: Tenths) => String((Number(tenths) || 0) / 10);

/** The amount after a yuan sign. Some rows write the narrow "¥". */
export const money = (tenths: Tenths, sign: '￥' | '¥' = '￥') => `${sign}${yuan(tenths)}`;
