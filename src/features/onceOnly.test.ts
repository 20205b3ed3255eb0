/*
 * Checks that a button sends one request however quickly it is pressed twice, and that it works
 * again once that request is refused. A case tells how to reach the button and what to type first.
 * The test then makes the server withhold its answers, presses twice, lets the refusal through and
 * presses the same control again.
 */
import { ids } from '@sandbox/seed/ids';
import type { RouteName } from '@/app/navigation/routeParams';
import { CAPTCHA, PASSWORD } from '@sandbox/seed/personas';
import { host, locate, open, press, pressAll, pressTwice, server, settle, type } from '@sandbox/testing';

interface Case {
  route: RouteName;
  /**
   * A pattern serves labels with a changing part, such as a count before 赞.
   */
  button: string | RegExp;
  params?: { topicId: string } | { _id: string };
  /** Pressed first, to reach the button. */
  way?: string[];
  /** Typed into the fields with these placeholders. */
  fields?: Record<string, string>;
}

const CODE = { 请输入验证码: CAPTCHA };
const PHONE = '13900005678';

/** Every request waits for the answered function, and is then refused. */
function refuseLater() {
  // The executor replaces this empty function synchronously, so the caller gets the real resolver.
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  server.respond('*', async () => {
    // A withheld request isn't counted as busy while it waits. The count is raised again before
    // the answer is given, so it stays balanced.
    server.busy -= 1;
    // Once released, later requests pass this point without waiting and are refused too, so the
    // third press gets its answer as well.
    await released;
    server.busy += 1;
    return Response.json({ code: 1, msg: '不行' }, { status: 500 });
  });
  return release;
}

test.each<Case>([
  { route: 'SetPassword', button: '确定', fields: { 请输入新密码: 'secret1', 再次输入新密码: 'secret1' } },
  { route: 'NewPhoneCaptchaInput', button: '确定', fields: CODE },
  { route: 'OldPhoneCaptchaInput', button: '确定', fields: CODE },
  { route: 'UpdatePasswordCaptchaInput', button: '获取验证码' },
  { route: 'AccountUnusual', button: '获取验证码' },
  { route: 'AccountUnusual', button: '登 录', fields: { 输入验证码: CAPTCHA } },
  { route: 'AppealNewPhoneInput', button: '下一步', fields: { 请输入新手机号: PHONE } },
  { route: 'LoginPasswordInput', button: '登录', fields: { 在这里输入密码: PASSWORD } },
  {
    route: 'ChangePhone',
    button: '完 成',
    fields: { 请输入新手机号: PHONE, 验证新手机号: CAPTCHA, 输入密码验证您的身份: PASSWORD },
  },
  { route: 'RecommendAttentionList', button: '关注' },
  { route: 'AttentionRemindSet', button: '关注的人赞了动态提示' },
  { route: 'CircleAttentionRemindSet', button: /^[^，]+提示$/ },
  { route: 'ImageDetail', button: '确定', way: ['删除'], params: { _id: ids.pictures.inFanSet } },
  { route: 'PicturesDetail', button: /关注$/ },
  { route: 'GalleryDetail', button: '查看报价' },
  { route: 'FeedDetail', button: /收藏$/ },
  { route: 'ProductDetail', button: '收藏' },
  { route: 'ImageDetail', button: /^\d*赞$/ },
  { route: 'PicturesDetail', button: /赞$/ },
  { route: 'PicturesBrowser', button: '保存至本地' },
  { route: 'User', button: /^(\+ ?|已)?关注$/ },
  { route: 'TopicList', button: '+ 加入', params: { topicId: ids.topics.notJoined } },
  { route: 'BlackList', button: '移除' },
])(
  '$route sends $button once while it is out, and again after a refusal',
  async ({ route, button, params, way = [], fields = {} }) => {
    await open(route, { params });
    host.followNavigation = false;
    await pressAll(...way);
    for (const [field, text] of Object.entries(fields)) await type(field, text);
    // Comes after opening, pressing and typing, so those steps still get the server's ordinary
    // answers.
    const release = refuseLater();
    const before = server.sent.length;

    // Found once and kept, so the press after the refusal doesn't depend on what the label says by
    // then.
    const control = locate(button);
    await pressTwice(control);
    expect(server.sent.length - before).toBe(1);

    release();
    await settle();
    // Counted anew, since the refusal itself may have led to requests.
    const refused = server.sent.length;
    await press(control);
    // Asks for more rather than exactly one more, because a press may send several requests when
    // it isn't blocked.
    expect(server.sent.length).toBeGreaterThan(refused);
  },
);
