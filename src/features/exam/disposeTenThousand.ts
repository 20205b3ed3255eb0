const TEN_THOUSAND = 10_000;

/** From ten thousand on, a count reads in ten-thousands, rounded to one decimal: "1.5万". */
export const disposeTenThousand = (count: number, suffix = '万') =>
  count < TEN_THOUSAND ? count : `${(count / TEN_THOUSAND).toFixed(1)}${suffix}`;
