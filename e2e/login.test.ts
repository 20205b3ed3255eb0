/*
 * Covers the ways into an account: password, captcha, a replaced password, and the binding or
 * changing of a phone number. The personas of the sandbox supply numbers and passwords that it
 * knows, and CAPTCHA is the code that it accepts. The two helpers bring a test to the step after
 * the number and send a password; from there the tests part. Success is read from the screen that
 * opens and, where the order or the content matters, from the recorded calls to the host.
 */
import { hostStateFor } from '@sandbox/seed/hostState';
import { CAPTCHA, personas } from '@sandbox/seed/personas';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const { fan } = personas;
const FREE_NUMBER = '13900005678';

/** From the cover to the screen that follows the number. */
async function enterNumber(phone: Phone, phoneNum: string) {
  await phone.open('Cover', { platform: 'android' });
  await phone.tap('手机号登录');
  await phone.tap('使用其他号码');
  await phone.field('输入手机号码').fill(phoneNum);
  await phone.tap('确定');
  await phone.tap('同意');
}

async function enterPassword(phone: Phone, password: string) {
  await phone.field('在这里输入密码').fill(password);
  await phone.tap('登录');
}

test('a user logs in by password: the market first, then the host', async ({ phone }) => {
  await enterNumber(phone, fan.phone);
  // The wait starts before the tap, since a request sent before anyone listens would be missed. It
  // is awaited after the tap that causes it.
  const marketLogin = phone.page.waitForRequest(/loginByApp/);
  await enterPassword(phone, fan.password);
  await marketLogin;
  await phone.expectScreen('MainTattooer');
  expect(String((await phone.calls('state.update'))[0])).toMatch(/"type":"LOGIN".*林小满/);
});

test('a user logs in by captcha', async ({ phone }) => {
  await enterNumber(phone, fan.phone);
  await phone.tap('验证码登陆');
  await phone.field('验证码').fill(CAPTCHA);
  // No button is tapped after the code: filling the field completely is what submits it.
  await phone.expectScreen('MainTattooer');
});

test('a forgotten password is replaced, and the new one logs in', async ({ phone }) => {
  await phone.open('LoginPasswordInput');
  await enterPassword(phone, 'forgotten');
  await phone.expectToast('手机号或密码错误');
  await phone.tap('忘记密码？');
  await phone.tap('可接收验证码');

  await phone.field('验证码').fill('000000');
  await phone.see('验证码不匹配 请重新输入');
  // The message must go away by itself before the right code is typed into the same field.
  await phone.seeNo('验证码不匹配 请重新输入');
  await phone.field('验证码').fill(CAPTCHA);

  await phone.field('请输入新密码').fill('remembered');
  await phone.field('再次输入新密码').fill('remembered');
  await phone.tap('确定');
  await phone.expectScreen('LoginPasswordInput');
  // The persona's own password is not used here; getting in with the new one shows that the
  // replacement was stored.
  await enterPassword(phone, 'remembered');
  await phone.expectScreen('MainTattooer');
});

test('the gate offers the one-key number, and binds a typed one when that is taken', async ({ phone }) => {
  await phone.open('none', { user: 'fan' });
  const app = hostStateFor('fan', phone.origin);
  // The rest of the fan's state is kept, and just the number is taken away, which is what makes
  // the gate appear on publishing.
  const userInfo = { ...app.userInfo, phonenum: undefined, noBindPhone: true };
  await phone.page.evaluate((state) => window.host.setState(state), { ...app, userInfo });
  await phone.openOver('GuidePhoto');
  await phone.answer('SelectImages.select', `${phone.origin}/cdn/sample-1`);
  // The number offered belongs to the owner persona, so it is already in use by another account.
  await phone.answer('UMOneKeyLogin.oneKeyLogin', `0###onekey-${personas.owner.phone}`);
  await phone.tap('添加图片');
  await phone.tap('发布，进入Quorlin');

  await phone.see(personas.owner.phone);
  await phone.tap('更换其他手机号');
  await phone.field('输入手机号码').fill(FREE_NUMBER);
  await phone.tap('获取验证码');
  // The countdown shows that a code was requested for the typed number.
  await phone.see(/等待\d+秒/);
  await phone.field('验证码').fill(CAPTCHA);
  await phone.tap('提 交');
  await phone.expectScreen('GuidePhoto');
  // Binding returns to the form without publishing it, so the button has to be tapped again.
  await phone.tap('发布，进入Quorlin');
  await phone.expectScreen('MainFans');
});

test('the number is changed, and the three screens close', async ({ phone }) => {
  await phone.open('OldPhoneCaptchaInput', { platform: 'android' });
  await phone.tap('获取验证码');
  await phone.field('请输入验证码').fill(CAPTCHA);
  await phone.tap('确定');
  await phone.field('输入手机号码').fill(FREE_NUMBER);
  await phone.tap('下一步');
  // The number is shown with its middle hidden: of 13900005678 the first three and the last four
  // digits remain.
  await phone.see('已发送验证码至 139****5678');
  await phone.field('请输入验证码').fill(CAPTCHA);
  await phone.tap('确定');
  await phone.expectToast('修改成功');
  // One call goes back three screens at once; separate steps back would be recorded under another
  // name or as several entries.
  expect(await phone.calls('navigator.getBackTime')).toEqual([[3]]);
});

for (const platform of ['ios', 'android'] as const) {
  test(`the password field of the tab in view has the focus on ${platform}`, async ({ phone, page }) => {
    const focused = page.locator('input[type=password]:focus');
    await phone.open('Login', { platform, params: { tabIndex: 1 } });
    // A ratio of 1 asks for the whole field. A focused field on the neighbouring tab, or one half
    // moved out of view, fails even though it has the focus.
    await expect(focused).toBeInViewport({ ratio: 1 });
    await expect(phone.text('提交')).toBeInViewport();

    await phone.tap('登录');
    await expect(phone.text('忘记密码？')).toBeInViewport({ ratio: 1 });
    await expect(focused).toBeInViewport({ ratio: 1 });
  });
}
