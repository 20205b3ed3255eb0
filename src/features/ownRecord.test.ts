/*
 * Checks how changes to the signed-in user's own record spread through the app. The first table
 * goes through screens that change the record and reads it at the moment `userInfoChange` is
 * heard. The second fires that event and expects screens with a record of their own to reload it
 * without a visible change. The last two tests follow single changes, an approval and a new
 * password and number, into screens that are already open.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import { renewOwnRecord } from '@/app/ownRecord';
import type { UserInfo } from '@/app/records/user';
import { getOwnerInfo } from '@/app/store/store';
import { ids } from '@sandbox/seed/ids';
import { CAPTCHA, PASSWORD, phoneOf, type SandboxUser } from '@sandbox/seed/personas';
import {
  advance,
  fire,
  hear,
  host,
  locate,
  open,
  ORIGIN,
  press,
  pressAll,
  server,
  settle,
  texts,
  type,
} from '@sandbox/testing';
import { Step } from './login/wizard/steps';

interface Change {
  route: RouteName;
  user?: SandboxUser;
  /**
   * Overrides for the user's record at the start, such as `v: 0`, so that a later 1 can be told
   * from the old value.
   */
  userInfo?: UserInfo;
  params?: object;
  /** Typed into the fields with these placeholders. */
  fields?: Record<string, string>;
  /**
   * Labels pressed in this order, after the fields are filled.
   */
  way: string[];
  /** What the host's record then holds. */
  changed: keyof UserInfo;
  /**
   * Left out where the field must end up undefined, as `companyId` does after leaving a shop.
   */
  to?: unknown;
}

const PHONE = '13900005678';

test.each<Change>([
  { route: 'RNShop', user: 'tattooist', way: ['更多', '退出店铺', '退出本店', '确定'], changed: 'companyId' },
  { route: 'RNAllTattoo', user: 'tattooist', way: ['管理', '退出本店', '确定'], changed: 'companyId' },
  { route: 'ManageTeam', user: 'tattooist', way: ['退出店铺', '确定'], changed: 'companyId' },
  {
    route: 'EmployeeManager',
    user: 'owner',
    way: ['管理', '转让主理人', '确定'],
    changed: 'companyRole',
    to: 1,
  },
  { route: 'ChangeAddress', user: 'owner', way: ['确定'], changed: 'company_v', to: -1 },
  {
    route: 'BandingBankCard',
    fields: { 请输入银行卡号: '6222000011112222', 请输入姓名: '沈澈' },
    way: ['选择银行', '深圳银行', '绑定'],
    changed: 'bankcard',
    to: { name: '沈澈' },
  },
  {
    route: 'NewPhoneCaptchaInput',
    fields: { 请输入验证码: CAPTCHA },
    way: ['确定'],
    changed: 'phonenum',
    to: PHONE,
  },
  {
    route: 'ChangePhone',
    fields: { 请输入新手机号: PHONE, 验证新手机号: CAPTCHA, 输入密码验证您的身份: PASSWORD },
    way: ['完 成'],
    changed: 'phonenum',
    to: PHONE,
  },
  {
    route: 'AdditionalInfo',
    params: { step: Step.nickname, edit: true, user: {} },
    fields: { 请填写您的昵称: '新名字' },
    way: ['保存'],
    changed: 'nickname',
    to: '新名字',
  },
  {
    route: 'AddInfo',
    params: { steps: '["haveTattoo"]' },
    way: ['我知道了', '没纹身', '完成'],
    changed: 'haveTattoo',
    to: 0,
  },
  { route: 'GenderSetting', way: ['保存'], changed: 'gender', to: 1 },
  { route: 'UserSettingRN', way: ['更换主页背景图'], changed: 'topBanner', to: `${ORIGIN}/cdn/x` },
  {
    route: 'RNNameApprove',
    userInfo: { v: 0 },
    way: ['立即支付', '微信支付', '确认支付'],
    changed: 'v',
    to: 1,
  },
  { route: 'OpenCommonMember', user: 'tattooist', way: ['立即开通'], changed: 'v', to: 1 },
])('what $route changes is in the host’s record before the others hear of it', async (change) => {
  const { route, user, userInfo, params, fields = {}, way, changed, to } = change;
  // The listener reads the field while the event is being delivered, and the mock keeps what it
  // returned. A record updated just after the event would therefore show its old value here.
  const heard = hear('userInfoChange', () => getOwnerInfo()[changed]);
  await open(route, { platform: 'android', user, userInfo, ...(params && { params: params as never }) });
  // Stands in for picking an image and uploading it. The upload answers 'x', which the
  // UserSettingRN case expects to find as `${ORIGIN}/cdn/x`.
  host.answer('SelectImages.selectAndCrop', '/a.jpg');
  host.answer('SelectImages.requestQiNiuServer', 'x');
  for (const [field, text] of Object.entries(fields)) await type(field, text);
  await pressAll(...way);
  // A payment reaches the server only after a while.
  await advance(5000);
  // The arrays must be equally long, so the event has to be heard exactly once; a second one fails
  // the test even with the right value.
  expect(heard.mock.results).toMatchObject([{ value: to }]);
});

/** Screens with a record of their own, and its request. */
test.each<[RouteName, SandboxUser, string]>([
  ['RNMine', 'tattooist', 'GET /new/user/info'],
  ['UserSettingRN', 'tattooist', 'GET /new/user/info'],
  ['RankExplainNew', 'tattooist', 'GET /new/user/info'],
  ['CuteHand', 'tattooist', 'GET /new/users/smartAssistant/info'],
  ['RNAppointment', 'tattooist', 'GET /new/users/certification/management'],
  ['NameApproveExplainRN', 'tattooist', 'GET /new/users/certification/v/info'],
  ['CompanyApproveExplain', 'owner', 'GET /new/company/certification/v/info'],
  ['SelectMembership', 'tattooist', 'GET /new/mall/user/membership/service'],
  ['OpenSuperMember', 'tattooist', 'GET /new/mall/user/membership/service'],
  ['SuperMember', 'tattooist', 'GET /mall/user/superMembership/auth/info'],
  ['OpenCustomer', 'tattooist', 'GET /new/customer/management/service'],
  ['CustomerList', 'tattooist', 'GET /new/users/customer/visit/list'],
  ['Account', 'tattooist', 'GET /mall/user/info'],
  ['User', 'tattooist', 'GET /new/users'],
  ['MarketProductDetail', 'tattooist', 'GET /mall/commoditypage'],
  ['MarketCart', 'tattooist', 'GET /mall/cart/list'],
  ['MarketToOrder', 'tattooist', 'POST /mall/order/check'],
])('%s loads its own record again in place', async (route, user, request) => {
  await open(route, { user });
  // Taken before the event, as the picture that must not change while the reload is out.
  const shown = texts();
  const before = server.requests(request).length;
  // Holding the answer keeps the screen in its loading state for the check below; otherwise a
  // short flash of a spinner or an empty page could go unnoticed.
  const release = server.hold(request);
  await fire('userInfoChange');
  // One request more and the same texts: the old content stays up until the new record arrives.
  expect([server.requests(request).length - before, texts()]).toEqual([1, shown]);
  // Lets the held request finish inside this test.
  release();
  await settle();
});

test('an open gate closes with the approval, and what was typed into its form stays', async () => {
  // A function, so the user is looked up in the server's world at the time of use.
  const user = () => server.world.users.get(ids.users.tattooist);
  await open('PublishSecondHand', { user: 'tattooist', userInfo: { v: 0 } });
  await type('请输入产品名称', '线圈机');
  expect(texts()).toContain('立即认证');
  await renewOwnRecord();
  await settle();
  expect(texts()).not.toContain('立即认证');
  // The gate has to go without the form being mounted anew, or the typed name would be lost.
  expect(locate('请输入产品名称').props.value).toBe('线圈机');

  // The second half changes the server's user directly: 0 shows the gate on the style row, and 1
  // followed by the event must remove it while the screen stays open.
  user().v = 0;
  await open('UserSettingRN');
  await press('擅长风格');
  expect(texts()).toContain('去认证');
  user().v = 1;
  await fire('userInfoChange');
  expect(texts()).not.toContain('去认证');
});

test('a first password and a changed number reach the settings, also when they are opened again', async () => {
  // Keeps just the password row and the masked number: '138****0001' matches the second pattern,
  // other texts drop out.
  const settingsShow = () => texts().filter((text) => /密码$|^13\d\*/.test(text));
  const confirmed = hear('ConformPhone');
  // Fixes the account as one without a password for the whole test, whatever is set later.
  server.reply('GET /new/users/account/info', { password: 0 });
  await open('PersonalSet');
  await open('SetPassword', { params: { phoneNum: phoneOf(ids.users.fan), captcha: CAPTCHA, backTime: 0 } });
  await type('请输入新密码', 'secret1');
  await type('再次输入新密码', 'secret1');
  await press('确定');
  await advance(200);
  // The row now offers to change the password although the server's reply still says 0, so the
  // open screen has to learn this from the app itself.
  expect(settingsShow()).toEqual(['修改密码', '138****0001']);

  await open('NewPhoneCaptchaInput', { params: { countryCode: 86, phoneNum: PHONE, backTime: 0 } });
  await type('请输入验证码', CAPTCHA);
  await press('确定');
  await advance(200);
  // The mask keeps the first three and last four digits: 13900005678 becomes 139****5678.
  // `ConformPhone` must have been heard once by now.
  expect([settingsShow(), confirmed.mock.calls.length]).toEqual([['修改密码', '139****5678'], 1]);
  // Closes the settings too, so that they start from nothing below.
  host.closeAll();
  await open('PersonalSet');
  // A fresh screen follows the fixed reply with password 0 again. That reply has no number, so the
  // new one must come from elsewhere.
  expect(settingsShow()).toEqual(['设置密码', '139****5678']);
});
