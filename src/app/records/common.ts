/** Users, shops and Q&A topics have ids that arrive as numbers or as text: compare them with `sameId`. */
export type Id = string | number;

/** A code of China's administrative divisions, such as 330100. */
export type RegionCode = number | string;

/** "YYYY-MM-DD HH:mm:ss". */
export type ServerTime = string;

/** A switch that arrives as true or false, or as 1 or 0: test it by truth. */
export type Flag = boolean | number;

/** A document id that some replies send in place of its text. */
export interface WrappedId {
  $id: string;
}

/** How far the viewer may see someone's WeChat id and phone number. */
export interface ContactQuota {
  /** The viewer must give their own WeChat id first. */
  needChangeWx?: Flag;
  /** 1 when views are limited per day. */
  limitWx?: number;
  remainGetWx?: number;
  /** 1 when views are limited per day. */
  limitPhone?: number;
  remainGetPhone?: number;
}

/** Whether both ids are there and name the same thing. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined) =>
  a !== undefined && a !== null && String(a) === String(b);

/** For a switch that arrives as a number or as its text, where "0" would pass a test by truth. */
export const isOne = (value: unknown) => Number(value) === 1;
