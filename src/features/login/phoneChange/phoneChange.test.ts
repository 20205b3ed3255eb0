/*
 * Checks both routes that change a phone number, as they behave when a reply is lost and when the
 * server refuses. The shared table drives two tests: one loses the reply to a change that went
 * through and then tries again, the other gets a plain refusal. The remaining tests open
 * `ChangePhone` alone, for a foreign number and for a wrong password.
 */
import { getOwnerInfo } from '@/app/store/store';
import { open, press, pressAll, screen, server, stack, texts, toasts, type } from '@sandbox/testing';

/**
 * The labels in `fields` and `button` are the texts by which the tests find the controls, so they
 * must match the screens exactly, down to the space in `完 成`.
 */
const CHANGES = [
  {
    route: 'NewPhoneCaptchaInput',
    request: 'PUT /new/users/captcha/changeUserPhonenum',
    fields: { 请输入验证码: '123456' },
    button: '确定',
    whenLost: '验证码不匹配 请重新输入',
    whenRefused: '验证码不匹配 请重新输入',
  },
  {
    route: 'ChangePhone',
    request: 'PUT /new/users/changeUserPhonenum',
    fields: { 请输入新手机号: '13900005678', 验证新手机号: '123456', 输入密码验证您的身份: 'quorlin123' },
    button: '完 成',
    whenLost: '操作失败请重试！！！',
    whenRefused: '密码错误',
  },
] as const;

test.each(CHANGES)(
  'after an outage $route takes the refusal of a number that it has changed already for a success',
  async ({ route, request, fields, button, whenLost }) => {
    await open(route);
    const mends = [
      server.respond(request, async (_request, passOn) => {
        // The request goes through before the 502 is returned, so the number has changed although
        // the screen hears of a failure.
        await passOn();
        return new Response('<h1>Bad Gateway</h1>', { status: 502 });
      }),
      server.goOffline('GET /new/user/info'),
    ];
    for (const [field, text] of Object.entries(fields)) await type(field, text);
    await press(button);
    // The screen must stay open here, as it can neither read the reply nor ask for the user's
    // record.
    expect(stack()).toEqual([route]);
    expect([...toasts(), ...texts()]).toContain(whenLost);

    for (const mend of mends) mend();
    // A server may keep phones as numbers.
    server.respond('GET /new/user/info', async (_request, passOn) => {
      const reply = await (await passOn()).text();
      return new Response(reply.replace('"13900005678"', '13900005678'));
    });
    await press(button);
    // An empty stack means that the screen has closed itself. The stored number is numeric because
    // the record came back without its quotes.
    expect([stack(), getOwnerInfo().phonenum]).toEqual([[], 13900005678]);
  },
);

test.each(CHANGES)('a refusal by $route is told without waiting for anything', async (change) => {
  await open(change.route);
  server.fail(change.request, { msg: '密码错误' });
  // The record is held back for good, so a screen that waited for it before telling of the refusal
  // would fail here.
  server.hold('GET /new/user/info');
  for (const [field, text] of Object.entries(change.fields)) await type(field, text);
  await press(change.button);
  expect([...toasts(), ...texts()]).toContain(change.whenRefused);
});

test('a number from abroad is filled in without its calling code', async () => {
  await open('ChangePhone');
  await pressAll('+86', '新加坡 +65');
  await type('请输入新手机号', '+6591234567');
  expect(screen.getByPlaceholderText('请输入新手机号')).toHaveDisplayValue('91234567');
});

test('the present number with a wrong password is refused', async () => {
  await open('ChangePhone');
  await type('请输入新手机号', '13800010001');
  await type('验证新手机号', '123456');
  await type('输入密码验证您的身份', 'wrong-one');
  await press('完 成');
  expect([toasts(), stack()]).toEqual([['密码错误'], ['ChangePhone']]);
});
