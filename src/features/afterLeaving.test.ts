/*
 * Checks that a late answer does not navigate once the user has left the screen that asked. Each
 * flow runs twice through `navigationAfter`: it opens the route, fills the form, presses the
 * button while all replies are held, then releases them, once with the screen still open and once
 * after going back. What counts is the host's navigator calls made after the release. The last
 * case does the same for a picture pick that ends late.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import { ids } from '@sandbox/seed/ids';
import { CAPTCHA, type SandboxUser } from '@sandbox/seed/personas';
import { advance, host, open, press, pressAll, server, settle, type } from '@sandbox/testing';

interface Case {
  route: RouteName;
  user?: SandboxUser;
  params?: { _id: string };
  /** Typed into the fields with these placeholders. */
  fields?: Record<string, string>;
  /** Pressed first, to reach the button. */
  way?: (string | RegExp)[];
  button: string;
}

const CODE = { 请输入验证码: CAPTCHA };

/**
 * Matches any host module with "navigator" in its name, whatever the case, so a push, a reset and
 * a way back all count.
 */
const navigationCalls = () => host.calls.filter(({ module }) => /navigator/i.test(module));

/** Answers what the host's navigator was asked once the button's request had been accepted. */
async function navigationAfter(
  { route, user, params, fields = {}, way = [], button }: Case,
  leaves: boolean,
) {
  await open(route, { user, params });
  for (const [field, text] of Object.entries(fields)) await type(field, text);
  await pressAll(...way);
  const stopReplying = server.reply('*', { _id: 'new' });
  // From here the request stays unanswered, which gives the test time to leave the screen in
  // between.
  const release = server.hold('*');
  await press(button, -1);
  if (leaves) host.core.screens.back();
  await advance(200);
  // Counted after the way back and the 200 ms, so that leaving itself is not taken for a reaction
  // to the answer.
  const before = navigationCalls().length;
  release();
  await settle();
  stopReplying();
  return navigationCalls().slice(before);
}

test.each<Case>([
  { route: 'FeedDetail', way: [/^更多/], button: '删除' },
  { route: 'PlayVideoDetail', way: ['更多'], button: '删除' },
  { route: 'ImageDetail', user: 'staff', way: ['管理'], button: '删除' },
  { route: 'ImageDetail', params: { _id: ids.pictures.inFanSet }, way: ['删除'], button: '确定' },
  { route: 'NewPictures', fields: { 图集名称: '小图' }, button: '完成' },
  { route: 'PublishFeed', fields: { '这一刻的想法…': '今天完工' }, button: '发布' },
  { route: 'OldPhoneCaptchaInput', fields: CODE, button: '确定' },
  { route: 'NewPhoneCaptchaInput', fields: CODE, button: '确定' },
  { route: 'AppealNewPhoneInput', fields: { 请输入新手机号: '13900005678' }, button: '下一步' },
])('the answer to $button on $route moves on only while the screen is open', async (flow) => {
  // Makes the feed the user's own.
  server.reply('GET /new/feeds/common/detail', { _id: 'own', userInfo: { userId: ids.users.fan } });
  // Shows that the flow does navigate when the screen stays. Without this, the empty list below
  // would prove nothing.
  expect(await navigationAfter(flow, false)).not.toEqual([]);
  expect(await navigationAfter(flow, true)).toEqual([]);
});

test('pictures picked for a fan show open no form once the chooser has gone', async () => {
  // Replaced by the promise's own resolver once the app asks the host for pictures.
  let pick = (_paths: string) => {};
  await open('ReleaseChoose', { platform: 'android' });
  host.answer('SelectImages.select', () => new Promise((resolve) => (pick = resolve)));
  await pressAll('Quorlin粉秀', '返回');
  const before = navigationCalls().length;
  pick('/a.jpg');
  await settle();
  expect(navigationCalls()).toHaveLength(before);
});
