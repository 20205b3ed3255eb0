/*
 * Pins down the rules for publishing, stock, review stamps and addresses with tables of inputs and
 * results.
 */
import type { UserInfo } from '@/app/records/user';
import { hiddenState } from '@/components/listing/shelfRules';
import { mayPublish, saleState, shopAddress } from './offerRules';

// The role may be the text "2", but the shop's marks must be the number 1: "1" and true are
// refused.
test.each<[object, number[]]>([
  [{ companyRole: 2, company_v: 1, company_sign: 0 }, [2, 3]],
  [{ companyRole: 3, company_v: 2, company_sign: 1 }, [1]],
  [{ companyRole: '2', company_v: 1, company_sign: 1 }, [1, 2, 3]],
  [{ companyRole: 2, company_v: '1', company_sign: true }, []],
  [{ companyRole: 4, company_v: 1, company_sign: 1 }, []],
  [{}, []],
])('%j may publish the kinds %j', (user, kinds) => {
  expect([1, 2, 3].filter((kind) => mayPublish(kind, user as UserInfo))).toEqual(kinds);
});

// Eight sold of ten is exactly 0.8, which isn't yet nearly sold out; nine of ten is.
test.each([
  [2, 8, '马上抢'],
  [1, 9, '即将售罄'],
  [0, 5, '已售罄'],
  [0, undefined, '已售罄'],
  [-1, 3, '已售罄'],
])('%j left and %j sold reads %s', (stock, saleNum, text) => {
  expect(saleState({ _id: 'a', stock, saleNum })).toBe(text);
});

// The review state goes first: 0 with 0 reads as in review, not as off the shelf.
test.each([
  [0, 0, 'inReview'],
  [-1, 1, 'rejected'],
  [1, 0, 'offShelf'],
  [1, 1, undefined],
])('review state %j with shelf state %j is stamped %s', (application, sale, stamp) => {
  expect(hiddenState({ application, sale })).toBe(stamp);
});

// 999.5 stays in metres, 1500 becomes 1.50km, and a distance of 0 adds no text.
test.each([
  [{ province: 330000, city: 330100, area: 330106, distance: 1500 }, '浙江省 · 杭州市 | 西湖区 1.50km'],
  [{ province: 110000, city: 110000, area: 110105, distance: 999.5 }, '北京市 | 朝阳区 999.50m'],
  [{ city: 330100, distance: 0 }, '杭州市'],
])('the address of %j', (shop, text) => {
  expect(shopAddress(shop, ' | ')).toBe(text);
});
