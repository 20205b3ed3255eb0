/*
 * Drives the newcomer's guide from choosing an identity to the saved profile, against a sandbox
 * host and server. Most tests enter through `register`, which starts with the params of a login
 * that found no account, or through `reopen`, which fills the store for a launched user and goes
 * straight to the detail page. They then press labels and compare the requests sent, the texts
 * shown and the host's user. Replies are held, failed or dropped to try late answers and retries,
 * and must be released or mended before the test goes on.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getOwnerInfo } from '@/app/store/store';
import {
  advance,
  emit,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import type { RegistrationParams } from '../profile/submitRegister';
import { saveGuideProfile } from './guideAccount';
import type { GuideInfo } from './guideInfo';
import { guideStore } from './guideStore';

const REGISTER = 'POST /new/users/captcha/register';
const DIRECT = 'POST /new/users/third/direct/register';
const SAVE = 'POST /new/users/info';
const TOKEN = 'GET /new/qiniu/upload/token';
/**
 * Proven by a captcha, whereas `older` below carries a password and a token. `account` has neither
 * a number nor a proof of one.
 */
const phone = { countryCode: 86, phoneNum: '13900005678', captcha: '123456' };
const older = {
  countryCode: 86,
  phone: phone.phoneNum,
  password: 'secret1',
  token: `checked-${phone.phoneNum}`,
};
const account = { type: 1, uid: 'u', openId: 'o', nickname: '小满', avatar: 'https://a.example/1' };

/**
 * Stops after the identity page's next button, so a reply that is not held has been handled by
 * then.
 */
async function register(identity: string, params: RegistrationParams = { info: phone }) {
  await open('Guide', { params });
  await pressAll('开始', identity, '下一步');
}

/** As the home page does it, for the user who has been launched. */
async function reopen(answers: Partial<GuideInfo>) {
  // The user is set before the answers, and both init calls come after them. The page opens last,
  // so that it starts from a filled store.
  guideStore.userInfo = {};
  guideStore.userInfo = getOwnerInfo();
  Object.assign(guideStore.data, answers);
  await guideStore.initDataWithSector(getOwnerInfo().sector);
  await guideStore.initData();
  host.open('GuideDetail');
  await settle();
}

// The params alone decide the path: captcha or token, with or without an outside account, or an
// outside account with no number. The last is registered directly.
test.each<[string, RegistrationParams]>([
  ['/new/users/captcha/register', { info: phone }],
  ['/new/users/register', { info: older }],
  ['/new/users/third/register', { isThird: true, info: { ...account, ...older } }],
  ['/new/users/captcha/third/register', { isThird: true, info: { ...account, ...phone } }],
  ['/new/users/third/direct/register', { isThird: true, info: account }],
])('registers through %s, which keeps what was proven', async (path, params) => {
  await register('我是纹身师', params);
  // The array also fixes the count: one request, with '30' for a tattooist. A fan sends '0'.
  expect(server.requests(`POST ${path}`)).toMatchObject([{ body: { tattooer: '30' } }]);
  await press('返回');
  expect(toasts()).toEqual(['选择身份成功！', '选定身份后不能进行更改']);
});

// The sandbox server refuses this captcha, and the host shows its message. After that the detail
// page is gone from the stack.
test('a refused registration stays on the first page, from where back leaves', async () => {
  await register('我是爱好者', { info: { ...phone, captcha: '000000' } });
  expect(hostCalls('Toast.show')).toEqual([['验证码错误', false]]);
  await press('返回');
  expect(stack()).toEqual(['Guide']);
});

// While the reply is held, the other identity is tapped. The one request still says '0', and the
// page that follows is the fan's questionnaire.
test('taps during the registration change nothing', async () => {
  const release = server.hold(REGISTER);
  await register('我是爱好者');
  await pressAll('我是纹身师', '下一步');
  release();
  await settle();
  expect(server.requests(REGISTER)).toMatchObject([{ body: { tattooer: '0' } }]);
  expect(texts()).toContain('你是否面临以下问题');
});

describe.each<[string, RegistrationParams]>([
  [REGISTER, { info: phone }],
  [DIRECT, { isThird: true, info: account }],
])('%s is sent once', (path, params) => {
  // Leaves through the host's back key rather than the page's own button, waits 200 ms for the
  // screen to go, and enters again from the guide page beneath.
  async function leaveAndReturn() {
    host.core.screens.back();
    await advance(200);
    await press('开始');
  }

  test('and whoever leaves by the back key goes on where they were', async () => {
    await register('我是爱好者', params);
    await pressAll('是', '否');
    await leaveAndReturn();
    expect(texts()).toContain('第2步  2/7');
    expect(server.requests(path)).toHaveLength(1);
  });

  test('also when it is answered after the user has left', async () => {
    const release = server.hold(path);
    await register('我是纹身师', params);
    await leaveAndReturn();
    release();
    await settle();
    await pressAll('我是爱好者', '下一步');
    // The gender page follows a tattooist's registration, while a fan gets the questionnaire
    // first. Seeing it shows that the first choice held against the later tap.
    expect(texts()).toContain('请选择你的性别');
    expect(server.requests(path)).toHaveLength(1);
  });

  // Here the second choice is made while the first request is still open, so it has to wait for
  // that one instead of sending its own.
  test('even when the user is back and has chosen again before it is answered', async () => {
    const release = server.hold(path);
    await register('我是纹身师', params);
    await leaveAndReturn();
    await pressAll('我是爱好者', '下一步');
    release();
    await settle();
    expect([texts(), lastPush()?.name]).toEqual([expect.arrayContaining(['请选择你的性别']), 'GuideDetail']);
    expect(server.requests(path)).toHaveLength(1);
  });
});

describe('after a slow registration that was left, another newcomer', () => {
  // Leaves the first registration unanswered, opens the guide with an outside account, and returns
  // the release so that each test chooses when the late reply lands.
  async function comeAsAnother() {
    const release = server.hold(REGISTER);
    await register('我是纹身师');
    host.core.screens.back();
    await advance(200);
    host.open('Guide', { isThird: true, info: account });
    await settle();
    await press('开始');
    return release;
  }

  // Reads the storage itself and not the store, since answers saved under the wrong user would
  // show up only there.
  const answersKept = async () => {
    const records = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    return records.flatMap(([key, text]) =>
      key.startsWith('GUIDEINF') ? [[key, JSON.parse(text ?? '')]] : [],
    );
  };

  test('gives it none of their answers', async () => {
    const release = await comeAsAnother();
    release();
    await settle();
    expect(await answersKept()).toEqual([]);
  });

  test('gets an account of their own, and stays signed in to it', async () => {
    const release = await comeAsAnother();
    await pressAll('我是爱好者', '下一步');
    release();
    await settle();
    const { userId, phonenum } = getOwnerInfo();
    // The first newcomer registered with a number, so a missing one tells that the outside account
    // is the user signed in.
    expect(phonenum).toBeUndefined();
    expect(await answersKept()).toEqual([
      [`GUIDEINF${userId}`, expect.objectContaining({ nicheng: '小满' })],
    ]);
  });
});

test('the same digits with another country code are another number', async () => {
  await register('我是爱好者');
  // A different user is answered the second time, as a real second registration would.
  server.reply(REGISTER, { userInfo: { userId: '77' } });
  await register('我是爱好者', { info: { ...phone, countryCode: 852 } });
  expect(server.requests(REGISTER)).toHaveLength(2);
});

// `passOn` lets the server carry out the registration before the error is thrown, so the account
// exists though the app saw a failure. The next press therefore leads to the captcha login with
// the same number.
test('a number whose registration lost its reply signs in instead', async () => {
  const mend = server.respond(REGISTER, async (_request, passOn) => {
    await passOn();
    throw new TypeError('Network request failed');
  });
  await register('我是爱好者');
  mend();
  await press('下一步');
  const { countryCode, phoneNum } = phone;
  expect(lastPush()).toEqual({ name: 'LoginCaptchaInput', params: { countryCode, phoneNum } });
});

test('an outside account whose registration lost its reply makes no second account', async () => {
  server.goOffline(DIRECT);
  await register('我是爱好者', { isThird: true, info: account });
  // The retry asks through the third-party login and finds this user. Its sector is 30, so the
  // gender page comes next although a fan was chosen.
  server.reply('POST /new/thirdLogin', { userInfo: { userId: '77', sector: 30 } });
  await press('下一步');
  expect(server.requests(DIRECT)).toHaveLength(1);
  expect(texts()).toContain('请选择你的性别');
});

test('the questionnaire is saved from the ready overlay, which a refusal leaves up', async () => {
  await register('我是爱好者');
  await pressAll('是', '否');
  expect(screen.getByText('第3步  3/8')).toBeOnTheScreen();
  // One target is tapped twice, which takes it off again. That leaves two of the three, sent as
  // '[5,4]', and the skipped question adds no field to the body.
  await pressAll(
    '是',
    '否',
    '下一步',
    '有过几次',
    '下一步',
    '跳过',
    '结识同好',
    '找纹身师',
    '咨询答疑',
    '找纹身师',
    '下一步',
  );
  const mend = server.fail(SAVE, { msg: '稍后再试' });
  await press('完善资料，准备开始');
  expect(toasts()).toContain('稍后再试');
  mend();
  await press('完善资料，准备开始');
  // The second request, as the first was the one refused.
  expect(server.requests(SAVE)[1]?.body).toEqual({ tattooLevel: '2', useTarget: '[5,4]' });
  expect(texts()).toContain('请选择你的性别');

  await press('返回');
  expect(texts()).toContain('完善资料，准备开始');
});

test('what an outside account gave is passed over both ways, and saved without an upload', async () => {
  await register('我是纹身师', { isThird: true, info: account });
  await pressAll('我是女生', '下一步', '返回');
  expect(texts()).toContain('请选择你的性别');
  await pressAll('下一步', '下一步');
  // Of 21 characters the field keeps 20.
  await type('最多不超过20个字', '满'.repeat(21));
  expect(screen.getByPlaceholderText('最多不超过20个字').props.value).toBe('满'.repeat(20));
  await type('最多不超过20个字', '小满');
  // A single character is too short for this field, so nothing is sent yet. Three are enough.
  await type('微信号', 'm');
  await press('下一步');
  expect(server.requests(SAVE)).toEqual([]);
  await type('微信号', 'man');
  await press('下一步');

  // No city was picked in these steps, so the codes come from the located place.
  const place = { province: '330000', city: '330100', area: '330106' };
  expect(server.requests(SAVE)[0]?.body).toEqual({
    nickname: '小满',
    avatar: account.avatar,
    gender: '0',
    wxNum: 'man',
    ...place,
  });
  // The avatar is already a web address, so no upload token is asked for.
  expect(server.requests(TOKEN)).toEqual([]);
  expect(lastPush()?.name).toBe('GuidePhoto');
});

test('the saved values reach the host, and skipped ones change nothing', async () => {
  await launch({ user: 'fan' });
  const { userId, avatar, city } = getOwnerInfo();
  await reopen({ duo1: { id: 1 }, xingbie: 1, nicheng: '新名字' });
  await pressAll('下一步', '跳过', '跳过');
  // Skipped answers are sent as empty strings, but the host's user keeps the avatar and city it
  // had.
  expect(server.requests(SAVE)[0]?.body).toMatchObject({ avatar: '', province: '', city: '', area: '' });
  expect(getOwnerInfo()).toMatchObject({ userId, avatar, city, nickname: '新名字', gender: 1 });
  expect(lastPush()?.name).toBe('GuideCounselling');
});

// The number is bound after the registration, straight in the host's state. A save that wrote back
// the user as registered would lose it.
test("a save keeps what has been bound since the registration, and is no other user's", async () => {
  await register('我是爱好者', { isThird: true, info: account });
  const user = { ...getOwnerInfo(), phonenum: phone.phoneNum, noBindPhone: undefined };
  await host.setState({ userInfo: user });
  guideStore.data.xingbie = 1;
  expect(await saveGuideProfile(() => {})).toBe(true);
  expect(getOwnerInfo()).toMatchObject({ phonenum: phone.phoneNum, gender: 1 });

  // The user changes while the save is on its way. The late reply must then answer false and leave
  // user 7 untouched.
  const release = server.hold(SAVE);
  const save = saveGuideProfile(() => {});
  await settle();
  await host.setState({ userInfo: { userId: '7' } });
  release();
  expect([await save, getOwnerInfo()]).toEqual([false, { userId: '7' }]);
});

test('a cancelled pick is no avatar, and a failed upload ends the save', async () => {
  await launch({ user: 'tattooist', platform: 'android' });
  await reopen({ weixin: 'man' });
  // An empty answer stands for a pick that was cancelled.
  host.answer('SelectImages.selectAndCrop', '');
  await pressAll('下一步', '点击选择头像', '下一步');
  expect(server.requests(TOKEN)).toEqual([]);

  host.answer('SelectImages.selectAndCrop', '/http-cache/a.jpg##');
  // With '-1' the upload fails: the loading sign goes away and no save is sent, so the last step
  // finds one save in all.
  host.answer('SelectImages.requestQiNiuServer', '-1');
  await pressAll('点击选择头像', '下一步');
  expect(toasts()).toEqual(['上传失败，请重试或者查看网络！']);
  expect(screen.queryByTestId('loading')).toBeNull();

  host.answer('SelectImages.requestQiNiuServer', 'key-1');
  await press('下一步');
  expect(server.requests(SAVE)).toMatchObject([{ body: { avatar: expect.stringMatching(/\/cdn\/key-1$/) } }]);
});

test('a nickname of blanks alone leads no further', async () => {
  await launch({ user: 'tattooist' });
  await reopen({ xingbie: 1 });
  await press('下一步');
  await type('昵称', '   ');
  // The page stays and asks for the nickname.
  await press('下一步');
  expect(texts()).toContain('请填写您的昵称');
});

test('the city page locates once the host is ready, but keeps a stored place until asked', async () => {
  await launch({ user: 'tattooist' });
  // The first attempt gets no position, so the page asks the user to choose. `LocationReady` makes
  // it try again.
  host.answer('sales.location', '');
  await reopen({ nicheng: '阿澈' });
  await press('下一步');
  expect(texts()).toContain('点击选择');
  host.answer('sales.location', '120,30');
  await emit('LocationReady');
  expect(texts()).toContain('浙江省 杭州市 西湖区');

  await launch({ user: 'owner' });
  await reopen({ chengshi: { addressText: ['四川省', '成都市', '锦江区'] } });
  expect(texts()).toContain('四川省 成都市 锦江区');
  await press('选择当前定位');
  // One call in all, made by the press and not by the opening of the page.
  expect(hostCalls('NativeUtils.getLocationAuth')).toHaveLength(1);
  expect(texts()).toContain('浙江省 杭州市 西湖区');
});

// The number is how many place lookups the late position sets off: one from the page's own
// request, and one more when the button was pressed too.
test.each([
  ['at first', ['下一步'], 1],
  ['on demand', ['下一步', '选择当前定位'], 2],
])('a location asked for %s that comes late leaves the chosen place alone', async (_, steps, count) => {
  await launch({ user: 'tattooist' });
  let locate = (_position: string) => {};
  // Both requests wait for this one promise, which is resolved only after a city has been picked
  // by hand.
  host.answer('sales.location', new Promise((resolve) => (locate = resolve)));
  await reopen({ nicheng: '阿澈' });
  await pressAll(...steps, '选择城市', '河北省', '唐山市', '路南区');
  locate('120,30');
  await settle();
  // Shows that the late position really was looked up, so the picked place stayed because the
  // result was passed over.
  expect(hostCalls('sales.getCityByLocationInfo')).toHaveLength(count);
  expect(texts()).toContain('河北省 唐山市 路南区');
});
