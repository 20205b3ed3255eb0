/*
 * Drives the explain pages through a sandboxed server: each test sets a reply, opens a route,
 * presses a button and reads the texts, toasts and pushes that result. Together the cases cover
 * the periods shown, failed loads, the owner check of the shop page and the badge page.
 */
import { fire, lastPush, open, press, pushes, server, texts, toasts } from '@sandbox/testing';

const NAME = 'GET /new/users/certification/v/info';
const SHOP = 'GET /new/company/certification/v/info';
const SIGN = 'GET /new/company/certification/sign/info';
const ENROLMENT = 'GET /new/users/enrolmentApply/certification/info';

/**
 * Months count from zero in Date, so 2 is March: the period runs from 5 March 2024 to 4 March
 * 2025, as DATES prints it.
 */
const period = {
  certificationTime: new Date(2024, 2, 5).getTime(),
  certificationEndTime: new Date(2025, 2, 4).getTime(),
};
const DATES = '2024年03月05日-2025年03月04日';

// Columns are route, endpoint, reply, expected label, button to press and route it opens, where
// undefined means nothing is pushed. The first row leaves out `certificationRemainDay`, which has
// to read as 0 days.
test.each([
  [
    'NameApproveExplainRN',
    NAME,
    { certificationStatus: 2 },
    '实名认证将在0天后过期：',
    '立即年审',
    'NameApprove',
  ],
  [
    'NameApproveExplainRN',
    NAME,
    { certificationStatus: -1 },
    '实名认证已过期（权益消失）：',
    '立即年审',
    'NameApprove',
  ],
  [
    'CompanyApproveExplain',
    SHOP,
    { certificationStatus: 1, annualType: 2 },
    '（认证资料未年审）',
    '已认证',
    undefined,
  ],
  [
    'SignExplain',
    SIGN,
    { certificationStatus: 2, certificationRemainDay: 5 },
    '签约将在5天后过期：',
    '立即续约',
    'Sign',
  ],
  ['RecruitStudentExplain', ENROLMENT, { certificationStatus: 1 }, '入驻有效期：', '已入驻', undefined],
] as const)('%s shows its period: %s %j', async (route, path, validity, label, button, opens) => {
  server.reply(path, { ...period, ...validity });
  await open(route);
  expect(texts()).toEqual(expect.arrayContaining([label, DATES]));
  await press(button);
  expect(lastPush()?.name).toBe(opens);
});

test('the real-name page does without a record, and keeps the one it has when a reload fails', async () => {
  server.fail(NAME);
  await open('NameApproveExplainRN');
  // Compares the complete list, so a stray title, tip or apply button would fail the test.
  expect(texts()).toEqual(['如有疑问请联系官方客服', '客服微信：quorlin_renzheng', '客服']);

  server.reply(NAME, { certificationStatus: 1, ...period });
  await fire('refreshNameApprove');
  // The first event brought a record; this failure must leave its dates on the page.
  server.fail(NAME);
  await fire('refreshNameApprove');
  expect(texts()).toContain(DATES);
});

// 10003 has to equal the id of the user the sandbox opens the page with, or the first case would
// end in the owner dialog.
test.each([
  [{ userId: 10003 }, 'ShopApprove'],
  [undefined, undefined],
])('with the owner %j the shop page opens %s', async (ownerInfo, opens) => {
  server.reply(SHOP, { certificationStatus: 0, ownerInfo });
  await open('CompanyApproveExplain');
  await press('立即认证');
  expect(lastPush()?.name).toBe(opens);
  // The dialog is expected exactly when no route opens.
  expect(texts().includes('请联系您所在店铺主理人')).toBe(!opens);
});

test('a contract can be applied for after a failed load', async () => {
  server.fail(ENROLMENT);
  await open('RecruitStudentExplain');
  await press('申请入驻');
  expect(lastPush()?.name).toBe('RecruitStudentApply');
});

// `type` comes as a string, a number or not at all, and the unknown 9 falls back to a general
// heading. The fan's case expects no link.
describe('a badge', () => {
  test.each([
    [undefined, 'tattooist', '什么是签约保障？', ['了解签约']],
    ['2', 'tattooist', '什么是实名认证？', ['前去认证']],
    [3, 'fan', '什么金奖手艺认证？', []],
    [9, 'tattooist', '手艺认证', []],
  ] as const)('of type %s, read by a %s', async (type, user, text, links) => {
    await open('IdentifyingExplain', { user, params: { type } });
    expect(texts()).toContain(text);
    // Keeps only texts that begin like a link and compares them as a list, so an unexpected link
    // fails too.
    expect(texts().filter((shown) => /^(了解|前去|申请|Vantero)/.test(shown))).toEqual(links);
  });

  test('is not applied for by its holder', async () => {
    await open('IdentifyingExplain');
    await press('申请手艺认证');
    expect([toasts(), pushes()]).toEqual([['已认证'], []]);
  });
});
