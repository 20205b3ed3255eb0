/*
 * Checks the wording of vouchers, discounts and an unknown kind, including a discount without
 * content, where missing values must turn into empty text and not into the word undefined.
 */
import { couponWording } from './couponWording';

test.each([
  [
    1,
    { consumption: 500, reduction: 50 },
    ['代金券', '满500减50', '（满500减50）', '领券减50元', '满500减', '50元'],
  ],
  [
    2,
    { discountRange: '花臂', discount: 8.5 },
    ['折扣券', '花臂8.5折', '（花臂8.5折）', '花臂8.5折', '全场', '8.5折'],
  ],
  [2, undefined, ['折扣券', '折', '（折）', '折', '全场', '折']],
  [3, { reduction: 50 }, ['', '', '', '', '', '']],
])('kind %d with %j', (type, discountContent, expected) => {
  const { label, short, bracketed, shopCard, condition, figure, unit } = couponWording({
    type,
    discountContent,
  });
  expect([label, short, bracketed, shopCard, condition, figure + unit]).toEqual(expected);
});
