/*
 * Pins down, in tables of input and expected result, how counts, shop data and approval data
 * become badges and tags, and how phone numbers are masked. An expected undefined means that no
 * mark is drawn.
 */
import { maskPhone } from '@/app/phoneText';
import { approvalTag, countBadge, shopTag } from './rules';

// Counts arrive as numbers or text, and the width follows the length of the label.
test.each([
  ['0', undefined],
  ['', undefined],
  ['abc', undefined],
  [undefined, undefined],
  [5, { text: '5', width: 16 }],
  ['99', { text: '99', width: 25 }],
  [100, { text: '99+', width: 30 }],
])('the badge of the count %p', (count, badge) => expect(countBadge(count)).toEqual(badge));

// The company id is checked first: with an id of 0 the result is 未开通, although `tipType` 1 would
// otherwise give 未年审.
test.each([
  [{}, '未开通'],
  [{ companyId: 0, companyCertification: { tipType: 1 } }, '未开通'],
  [{ companyId: 7, companyCertification: { tipType: 0 } }, '未认证'],
  [{ companyId: 7, companyCertification: { tipType: 1 } }, '未年审'],
  [{ companyId: 7, companyCertification: { tipType: 2 } }, undefined],
  [{ companyId: 7, companyCertification: { tipType: 3 } }, '未完善'],
  [{ companyId: 7 }, undefined],
])('the shop tag of %j', (user, text) => expect(shopTag(user)?.text).toBe(text));

test.each([
  [{ v: 1 }, undefined],
  [{ v: -1 }, '未认证'],
  [{ v: 1, annual: { annual: 1 } }, '待年审'],
])('the approval tag of %j', (user, text) => expect(approvalTag(user)?.text).toBe(text));

test('a phone number is masked unless it is too short', () => {
  expect(['13812345678', '110', undefined].map(maskPhone)).toEqual(['138****5678', '110', '']);
});
