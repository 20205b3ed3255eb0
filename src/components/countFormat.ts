const WAN = 10_000;

export const wholeNumber = (value: unknown) => Math.floor(Number(value)) || 0;

/** In units of `unit`, cut (not rounded) to one decimal. */
const cutTo = (count: number, unit: number) => Math.trunc(count / (unit / 10)) / 10;

/** Above 10,000: "9.9w". */
export function countTrans(count?: number | string | null): number | string {
  const whole = wholeNumber(count);
  return whole > WAN ? `${cutTo(whole, WAN)}w` : whole;
}

/** Above 1,000: "1.2k". */
export function countInThousands(count?: number) {
  const whole = wholeNumber(count);
  return whole > 1000 ? `${cutTo(whole, 1000)}k` : whole;
}

/** From 10,000 on: "1.5万", cut. */
export function heatText(count: number | string | undefined) {
  const value = Number(count) || 0;
  return value < WAN ? String(value) : `${cutTo(value, WAN)}万`;
}

/** From 10,000 on: "1.5万", rounded. */
export const disposeTenThousand = (count: number, suffix = '万', decimals = 1) =>
  count < WAN ? count : `${(count / WAN).toFixed(decimals)}${suffix}`;

/** "850m", and from a kilometre on "1.23km". */
export const distanceText = (metres: number) =>
  metres < 1000 ? `${metres}m` : `${(metres / 1000).toFixed(2)}km`;
