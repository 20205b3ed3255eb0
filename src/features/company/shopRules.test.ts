import { certificationOf, signingOf } from './hub/hubTexts';
import { addressLine, canEditPictures, guaranteeState, renewalWarning } from './shopRules';
import { clerkBadge, reviewedBadge } from './team/memberBadges';
import { roleMenu } from './team/teamRules';

test.each([
  [999, '距您999m'],
  [1000, '距您1.00km'],
  [1234, '距您1.23km'],
  [0, ''],
  [undefined, ''],
])('a distance of %s ends the address with "%s"', (distance, end) => {
  expect(addressLine({ cityName: '杭州市', areaName: '西湖区', address: '文三路', distance })).toBe(
    `杭州市·西湖区 文三路 ${end}`,
  );
});

test('only a `v` of 1 certifies a shop, whatever it has signed', () => {
  const shops = [{ v: 1, company_sign: true }, { v: 1 }, { v: 2, company_sign: true }, {}];
  expect(shops.map(guaranteeState)).toEqual([1, 2, 3, 3]);
});

test.each([
  [2, 3, true],
  [3, 2, true],
  [2, 1, false],
  [2, 4, false],
  [1, 2, false],
  [undefined, 2, false],
])(
  'with a contact of role %s, a viewer of role %s may edit pictures: %s',
  (contactRole, companyRole, may) => {
    expect(canEditPictures({ hxMsgServiceUserInfo: { companyRole: contactRole } }, { companyRole })).toBe(
      may,
    );
  },
);

test.each([
  [2, { userId: '7', companyRole: 2 }, '9天'],
  [-1, { userId: 7, companyRole: 3 }, '已过期'],
  [1, { userId: 7, companyRole: 2 }, undefined],
  [-1, { userId: 7, companyRole: 4 }, undefined],
  [-1, { userId: 8, companyRole: 3 }, undefined],
])('a certification of status %s warns %j of %s', (certificationStatus, viewer, stressed) => {
  const shop = { clerkIdList: [7], certification: { certificationStatus, certificationRemainDay: 9 } };
  expect(renewalWarning(shop, viewer)?.stressed).toBe(stressed);
});

test.each([
  [-1, '待年审', '未签约'],
  [2, '待年审', '未签约'],
  [3, '3年认证', '3年签约'],
  [4, '未认证', '未签约'],
])('the term %s reads %s and %s', (term, ...words) => {
  const shop = { certification_status: term, company_sign_status: term };
  expect([certificationOf(shop).text, signingOf(shop).text]).toEqual(words);
});

test.each([
  [4, true, '从本店删除3'],
  [3, true, '转让主理人1 取消店经理4 删除店员3'],
  [undefined, true, '转让主理人1 设为店经理2 删除店员3'],
  [3, false, '转让主理人1 删除店员3'],
])('for role %s, signed shop %s, the owner is offered %s', (companyRole, isSigned, menu) => {
  expect(
    roleMenu({ companyRole }, isSigned)
      .map(({ text, id }) => `${text}${id}`)
      .join(' '),
  ).toBe(menu);
});

test.each([
  [{ v: 0, bao: true }, 0, undefined, 'guaranteePill'],
  [{ v: 1, officialAccount: true, bao: true }, 0, 'officialAccount', 'guaranteePill'],
  [{ v: 1, handicraft_v: 1, handicraft_s: 1 }, 30, 'silver', 'craftPill'],
  [{ v: 1, handicraft_v: 1, handicraft_s: 1 }, 0, 'realName', 'realNamePill'],
  [{}, 30, undefined, undefined],
])('%j, seen from sector %s, wears %s on a card and %s in a review', (member, sector, ...badges) => {
  expect([clerkBadge(member, { sector }), reviewedBadge(member, { sector })]).toEqual(badges);
});
