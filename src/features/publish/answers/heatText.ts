const WAN = 10_000;

/** From 10,000 on a count reads in "万", cut (not rounded) to one decimal. */
export function heatText(count: number | string | undefined) {
  const value = Number(count) || 0;
  return value < WAN ? String(value) : `${Math.trunc(value / (WAN / 10)) / 10}万`;
}
