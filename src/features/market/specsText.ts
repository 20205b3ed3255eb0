import type { SkuSpec } from './types';

/** A SKU's specs on one line, as the cart and the orders write them unless told otherwise. */
export const specsText = (specs: SkuSpec[] | undefined, colon = '：', gap = '  ') =>
  (specs ?? [])
    .map(({ spec_name = '', specvalue_name = '' }) => spec_name + colon + specvalue_name + gap)
    .join('');
