/*
 * The tests drive the settings screens through presses, typed text and host events, and check the
 * requests, toasts, host calls and remaining screens. Much of the care goes to repeated taps and
 * failed requests, since the identity switch is a toggle and a second request would undo the
 * first. server.hold, fail and respond each return a function that ends the disturbance, so one
 * test can cover both the trouble and the recovery.
 */
import { screen } from '@testing-library/react-native/pure';
import {
  fire,
  host,
  hostCalls,
  open,
  press,
  pushes,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { storage } from '@/app/storage/storage';

const SWITCH_IDENTITY = 'POST /new/users/sector/change';
const FEEDBACK = 'POST /new/users/userMakeComplaints/submit';
const PERSONALISATION = '/new/users/recommend/content/setting';

/**
 * False also when no switch is drawn, so it does not by itself prove that one is there and off.
 */
const isSwitchedOn = () => screen.queryByRole('switch', { checked: true }) !== null;

describe('the personal settings', () => {
  test('send the identity switch once, however often it is confirmed', async () => {
    await open('PersonalSet');
    await press('我的身份');
    // Keeps the reply back, so the second press falls while the first request is still open.
    const release = server.hold(SWITCH_IDENTITY);
    await press('确定');
    await press('确定');
    // It lies over the dialog, whose "取消" would not stop the switch.
    expect(screen.getByTestId('loading')).toBeTruthy();
    release();
    await settle();

    expect(server.requests(SWITCH_IDENTITY)).toHaveLength(1);
    // One toast and one logout show that the second press did not run the success steps again
    // either.
    expect([toasts(), hostCalls('Logout.logout').length]).toEqual([['修改成功，开始重启app！'], 1]);
  });

  test('do not switch back when the reply was lost and the user confirms again', async () => {
    await open('PersonalSet');
    await press('我的身份');
    // The request reaches the server and takes effect before the error is thrown, so the switch is
    // made but the screen cannot know it.
    const reconnect = server.respond(SWITCH_IDENTITY, async (_request, passOn) => {
      await passOn();
      throw new TypeError('Network request failed');
    });
    await press('确定');
    expect(hostCalls('Logout.logout')).toEqual([]);
    reconnect();
    await press('确定');
    // The second confirmation finds the switch made by reading the profile. It logs out without
    // another post, so each count is 1.
    expect([server.requests(SWITCH_IDENTITY).length, hostCalls('Logout.logout').length]).toEqual([1, 1]);
  });

  test('do not take a record that leaves the identity out for a switched one', async () => {
    await open('PersonalSet', { user: 'tattooist' });
    await press('我的身份');
    const reconnect = server.fail(SWITCH_IDENTITY, { status: 502, msg: '' });
    await press('确定');
    reconnect();
    // The record has no sector. Read as "not a tattooist", it would differ from the signed-in
    // tattooist and pass for a finished switch; instead a second request must go out.
    server.reply('GET /new/user/info', { userInfo: {} });
    await press('确定');
    expect(server.requests(SWITCH_IDENTITY)).toHaveLength(2);
  });

  test('keep the dialog when the switch is refused', async () => {
    server.fail(SWITCH_IDENTITY, { msg: '只能修改一次' });
    await open('PersonalSet');
    await press('我的身份');
    await press('确定');
    // The server's own message is shown, and nobody is logged out.
    expect([toasts(), hostCalls('Logout.logout')]).toEqual([['只能修改一次'], []]);
    expect(screen.getByTestId('dialog')).toBeTruthy();
  });

  test('start both flows from a changed number', async () => {
    // An account reply without a password field makes the row read '设置密码', which is pressed below.
    server.reply('GET /new/users/account/info', {});
    await open('PersonalSet');
    host.followNavigation = false;
    // Sent without a country code, so the 86 expected below comes from the default.
    await fire('changePhoneNum', { phoneNum: '13900005678' });
    await press('设置密码');
    // The row is found by its masked value: the middle four digits of 13900005678 are hidden.
    await press('139****5678');

    const params = { countryCode: 86, phoneNum: '13900005678' };
    expect(pushes()).toEqual([
      { name: 'UpdatePasswordCaptchaInput', params },
      { name: 'OldPhoneCaptchaInput', params },
    ]);
  });

  test('have no password and phone rows until a phone is bound', async () => {
    // The pattern would also catch the password and phone rows, so '注销账号' alone shows that both
    // are absent. No toast means that no password check was tried with an empty number.
    await open('PersonalSet', { userInfo: { noBindPhone: true, phonenum: undefined } });
    expect([texts().filter((text) => /密码|手机号|注销/.test(text)), toasts()]).toEqual([['注销账号'], []]);

    // A renewed host record is enough to bring the rows in, without reopening the screen.
    void host.setState({ userInfo: { sector: 0, phonenum: '13900005678' } });
    await settle();
    expect(texts()).toContain('139****5678');
  });
});

// An undefined field means that the screen needs no text before it can send.
test.each([
  ['GenderSetting', undefined, '保存', 'POST /new/users/info'],
  ['LogoutApply', /^请您详细说明/, '提交申请', 'POST /new/users/applyLogout/apply'],
  ['AppFeedback', /^请您输入反馈意见/, '提交', FEEDBACK],
] as const)('%s ignores a second tap while it sends', async (route, field, button, pattern) => {
  await open(route);
  if (field) await type(field, '一句话');
  const release = server.hold(pattern);
  await press(button);
  await press(button);
  release();
  await settle();
  // One request and one step back: a second step would leave the screen underneath too.
  expect([server.requests(pattern).length, hostCalls('navigator.getBack').length]).toEqual([1, 1]);
});

test('a deletion request needs a reason, and stays silently when refused', async () => {
  server.fail('POST /new/users/applyLogout/apply');
  await open('LogoutApply', { app: { setting: {} } });
  await press('提交申请');
  await type(/^请您详细说明/, ' ');
  await press('提交申请');
  await press('联系客服');

  // The press without a reason sent nothing; only the one after typing did.
  expect(server.requests('POST /new/users/applyLogout/apply')).toHaveLength(1);
  // The sole toast is the one for the missing reason. The refusal adds none, the screen stays open
  // and the progress display is gone.
  expect([toasts(), stack(), screen.queryByTestId('loading')]).toEqual([
    ['请填写注销账号的原因！'],
    ['LogoutApply'],
    null,
  ]);
});

describe('feedback', () => {
  const picked = (count: number) =>
    Array.from({ length: count }, () => ({ uri: 'http://127.0.0.1/cdn/sample-1' }));

  // The pictures come in two lots of three, so the second lot has to be cut to two.
  test('holds at most five pictures, and does not ask the picker for none', async () => {
    await open('AppFeedback', { platform: 'android' });
    host.answer('SelectImages.select', '');
    await fire('imagePicker', picked(3));
    await press('查看图片');
    expect(texts()).toContain('3/5');

    await fire('imagePicker', picked(3));
    await press('查看图片');
    expect(texts()).toContain('5/5');
    // The single picker call asked for 5 - 3 = 2 pictures. At five the press made no call, and the
    // button for adding is gone.
    expect([hostCalls('SelectImages.select'), screen.queryByLabelText('添加图片')]).toEqual([[[2]], null]);
  });

  // The images field is a JSON string, not an array: '[]' without pictures, and a list of one
  // address for one.
  test.each([
    [0, /^\[\]$/],
    [1, /^\["http:.*\/cdn\/\d+"\]$/],
  ])('with %d pictures sends their addresses as JSON text', async (count, images) => {
    await open('AppFeedback', { platform: 'android' });
    host.fire('imagePicker', picked(count));
    await type(/^请您输入反馈意见/, '很好用');
    await press('提交');

    expect(server.requests(FEEDBACK)[0]?.body).toEqual({
      remark: '很好用',
      images: expect.stringMatching(images),
    });
    // One upload for each picture, and an empty stack because the form closed after success.
    expect([server.requests('POST /upload').length, toasts(), stack()]).toEqual([count, ['提交成功'], []]);
  });
});

describe('the personalisation switch', () => {
  test('of a user starts on, and moves only once the server has accepted', async () => {
    // The reply leaves the setting out, so the switch starts on by the screen's default.
    server.reply(`GET ${PERSONALISATION}`, {});
    const mend = server.fail(`POST ${PERSONALISATION}`);
    await open('FeatureSetting');
    await press(screen.getByRole('switch'));
    // After the refused post the switch is still on and nothing has been stored.
    expect([isSwitchedOn(), await storage.find('FEATURESETTINGOPEN')]).toEqual([true, undefined]);

    mend();
    await press(screen.getByRole('switch'));
    // Once accepted, the same press turns it off and stores false.
    expect([isSwitchedOn(), await storage.find('FEATURESETTINGOPEN')]).toEqual([false, { value: false }]);
  });

  test('of a tourist starts off, and is remembered', async () => {
    await open('TouristFeatureSetting');
    expect(isSwitchedOn()).toBe(false);
    await press(screen.getByRole('switch'));
    // Opening the screen again makes it read the storage, so a switch that is on proves the
    // saving. The empty list of sent requests shows that the server took no part.
    await open('TouristFeatureSetting', { user: 'tourist' });
    expect([isSwitchedOn(), server.sent]).toEqual([true, []]);
  });
});
