/*
 * Tests the two explanation pages through what a user can see and press. The table drives the
 * application links with different user records and compares the toasts and opened pages; the
 * other tests cover the style wizard's starting data, the customer's view and a missing WeChat id.
 */
import {
  advance,
  host,
  lastPush,
  open,
  press,
  pressAll,
  pushes,
  server,
  texts,
  toasts,
} from '@sandbox/testing';
import type { UserInfo } from '@/app/records/user';

/**
 * Each pair is a fold's title and the link inside it, tapped in that order because a shut fold
 * does not render its link.
 */
const SHOP = ['什么是营业认证?', '申请营业认证'];
const SIGN = ['什么是签约纹身师？', '申请签约'];
const REAL_NAME = ['什么是实名认证？', '申请实名认证'];
const STYLE = ['如何提供风格排名？', '设置擅长风格'];

test.each<[string[], UserInfo, string[]]>([
  [SHOP, { v: 2 }, ['请先完成实名认证']],
  [SHOP, { companyId: 0 }, ['请先创建店铺']],
  [SHOP, { company_v: 1 }, []],
  [SHOP, { company_v: 0, annual: { annual: 1 } }, ['ShopApprove']],
  [SIGN, { bao: 1 }, ['您已经申请成功']],
  [SIGN, { bao: 0 }, ['SignTattoo']],
  [SIGN, { bao: 1, noBindPhone: true }, ['BindPhoneInput']],
  [REAL_NAME, { v: 1 }, ['已经完成实名认证']],
  [REAL_NAME, { v: -1 }, ['NameApproveExplainRN']],
  [STYLE, { v: 0 }, ['请先完成实名认证']],
])('%j for a tattooist with %j leads to %j', async (taps, userInfo, outcome) => {
  await open('RankExplainNew', { userInfo });
  host.followNavigation = false;
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  await pressAll(...taps);
  // Toasts come before page names in the combined list. An empty outcome therefore proves that
  // neither happened, as for the certified shop.
  expect([...toasts(), ...pushes().map(({ name }) => name)]).toEqual(outcome);
});

test("without the fresh record the wizard still gets the user's styles", async () => {
  // With this request failing, the styles can only come from the owner's record.
  server.fail('GET /new/user/info');
  await open('RankExplainNew');
  await pressAll(...STYLE);
  expect(lastPush()).toMatchObject({
    name: 'AdditionalInfo',
    params: { step: 9, user: { tattooStyle: '水墨#新传统' } },
  });

  // Also those that were chosen just before.
  await pressAll('几何', '保存');
  await advance(1000);
  // One tap is enough here, as the fold is still open from before.
  await press('设置擅长风格');
  expect(lastPush()?.params).toMatchObject({ user: { tattooStyle: '水墨#新传统#几何' } });
});

test('a customer reads the short texts, without links', async () => {
  await open('RankExplainNew', { user: 'tourist' });
  await press('什么是签约纹身师？');
  expect(texts()).toEqual(expect.arrayContaining(['签约店铺旗下的店长主理人', '什么是风格排名?']));
  expect(texts()).not.toContain('申请签约');
  // Opening the page as a tourist must not even ask for the user's record.
  expect(server.sent).toEqual([]);
});

test('a missing WeChat id is not reported as copied', async () => {
  await open('CraftExplain', { app: { setting: {} } });
  await pressAll('客服', '复制客服微信');
  expect(toasts()).toEqual(['暂无客服微信']);
});
