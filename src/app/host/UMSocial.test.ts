/*
 * Checks how `UMSocial` turns the host's answers and failures into records. The host's methods are
 * given canned answers, and `hostCalls` then shows what was really sent to them. The tables cover
 * the failure codes of a share and the account fields of the four sign-ins.
 */
import { host, hostCalls } from '@sandbox/testing';
import { UMSocial } from './UMSocial';

/**
 * Builds the rejection only when the host method is called, so no promise is left rejected and
 * unhandled beforehand.
 */
const failing = (failure: object) => () => Promise.reject(failure);

test('a share fills in only the missing fields, and picks the mini program by its type', async () => {
  host.answer('UMSocial.shareWeiXin', 'wechat');
  host.answer('UMSocial.shareMinWeiXin', 'wechat');

  expect(await UMSocial.shareWeiXin({ title: null })).toEqual({ isOk: true, platform: 'wechat' });
  // An empty title is kept, because only null and undefined take the default. `shareType` picks
  // the method and is not passed on.
  await UMSocial.shareWeiXin({ title: '', desc: '锦鲤', shareType: 1 });

  expect(hostCalls('UMSocial.shareWeiXin')).toEqual([
    [{ title: '分享默认标题', desc: '分享默认描述', img_url: '', link_url: '' }],
  ]);
  expect(hostCalls('UMSocial.shareMinWeiXin')).toEqual([
    [{ title: '', desc: '锦鲤', img_url: '', link_url: '' }],
  ]);
});

// The platform is read only from a code of exactly two parts, so 'a#b#c' yields just the error
// 'a'. `toEqual` ignores fields that are undefined, which is why the missing ones are not listed.
test.each([
  ['2009#qq', { error: '2009', platform: 'qq' }],
  [2009, { error: '2009' }],
  ['a#b#c', { error: 'a' }],
  [undefined, {}],
])('a share that fails with the code %j', async (code, parts) => {
  host.answer('UMSocial.shareWeb', failing({ code, message: '失败' }));
  expect(await UMSocial.shareWeb({})).toEqual({ isOk: false, msg: '失败', ...parts });
});

// An account with only one of the two ids gets it in both places. 'm' is neither of the two known
// words and becomes "-1", and Apple's name is dropped.
test.each([
  [
    'weixinAuth',
    { openid: 'o', gender: '男', name: '阿青', iconurl: 'i' },
    { uid: 'o', openId: 'o', gender: '1', nickname: '阿青', avatar: 'i' },
  ],
  [
    'qqAuth',
    { uid: 'u', gender: '女', accessToken: 't' },
    { uid: 'u', openId: 'u', gender: '0', accessToken: 't' },
  ],
  ['weiboAuth', { uid: 'u', openid: 'o', gender: 'm' }, { uid: 'u', openId: 'o', gender: '-1' }],
  ['appleAuth', { openid: 'o', identityToken: 't', name: '阿青' }, { openId: 'o', identityToken: 't' }],
] as const)('%s reads the account', async (method, account, data) => {
  host.answer(`UMSocial.${method}`, JSON.stringify(account));
  expect(await UMSocial[method]()).toEqual({ isOk: true, data });
});

test('a refused or unreadable sign-in is a failure record', async () => {
  host.answer('UMSocial.qqAuth', failing({ code: 'cancel' }));
  host.answer('UMSocial.weixinAuth', 'not json');
  expect(await UMSocial.qqAuth()).toEqual({ isOk: false, error: 'cancel', msg: '' });
  // The text of a JSON parse error depends on the engine, so only `isOk` is compared.
  expect(await UMSocial.weixinAuth()).toMatchObject({ isOk: false });
});
