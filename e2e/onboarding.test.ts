/*
 * Takes new accounts through number or outside sign-in and the guide's pages, and checks what is
 * sent to the server as their profile. Buttons are pressed by role, because neighbouring guide
 * pages are in the document at the same time. A wait for the profile request is started before the
 * press that sends it and awaited afterwards. The later tests open single steps on their own:
 * resuming, editing an avatar and filling in missing fields.
 */
import { CAPTCHA, SESSION_COOKIE } from '@sandbox/seed/personas';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

/** The guide's pages lie side by side; by role, only the one in view is found. */
async function pressAll({ page }: Phone, ...names: string[]) {
  // A name given as a string also matches longer names that contain it, so 是 may find several
  // buttons. The last match is the one pressed.
  for (const name of names) await page.getByRole('button', { name }).last().click();
}

const fill = ({ page }: Phone, name: string, text: string) => page.getByRole('textbox', { name }).fill(text);

/**
 * Sees requests made after the call and not earlier ones, so callers keep the promise, press the
 * button and then await it.
 */
const savedProfile = ({ page }: Phone) =>
  page
    .waitForRequest((request) => request.url().includes('/new/users/info'))
    .then((request) => request.postDataJSON());

test('a new number registers as a fan and comes out on the home tabs', async ({ phone }) => {
  await phone.open('LoginPhoneInput');
  await phone.field('输入手机号码').fill('13900005678');
  await phone.tap('勾选同意协议');
  await phone.tap('确定');
  await phone.expectScreen('RegisterCaptchaInput');
  // Typed key by key, and no button is tapped afterwards: the full code takes the user on by
  // itself.
  await phone.field('验证码').pressSequentially(CAPTCHA, { delay: 200 });
  await phone.expectScreen('Guide');

  await pressAll(phone, '开始', '我是爱好者', '下一步');
  await phone.see(/^第1步\s+1\/8$/);
  await pressAll(
    phone,
    '是',
    '否',
    '是',
    '否',
    '我是新手',
    '下一步',
    '跳过',
    '找纹身师',
    '下一步',
    '完善资料，准备开始',
  );
  await pressAll(phone, '我是女生', '下一步');
  await fill(phone, '昵称', '小满');
  const saved = savedProfile(phone);
  await pressAll(phone, '下一步', '跳过', '下一步');
  // The '0' comes from 我是女生. No press here chooses a city, so the guide sends that value on its
  // own.
  expect(await saved).toMatchObject({ nickname: '小满', gender: '0', city: '330100' });

  await phone.expectScreen('GuideCounselling');
  await phone.tap('跳过，进入Quorlin');
  await phone.expectScreen('MainFans');
});

test('an unknown outside account registers as a tattooist, binds the one-key number and posts', async ({
  phone,
}) => {
  await phone.open('Cover', { platform: 'android' });
  await phone.tap('微信登录');
  await phone.tap('同意');
  await phone.tap('使用新账号');
  await phone.expectPush('Guide', { isThird: true, info: { type: 1, openId: 'weixin-new' } });

  // The outside account has given the nickname and the avatar.
  await pressAll(phone, '开始', '我是纹身师', '下一步', '我是男生', '下一步', '选择城市');
  for (const region of ['河北省', '唐山市', '路南区']) await phone.tap(region);
  await phone.see('河北省 唐山市 路南区');
  await pressAll(phone, '下一步');
  await fill(phone, '微信号', 'ayi2024');
  await pressAll(phone, '下一步');

  await phone.see('发布自己的纹身作品');
  await phone.answer('SelectImages.select', `${phone.origin}/cdn/sample-1`);
  await phone.tap('添加图片');
  await phone.tap('发布，进入Quorlin');
  await phone.tap('13900005678（未注册）');
  // The first press on publish asks for a number to bind. Waiting for the one step back makes sure
  // that screen has closed before publish is pressed again.
  await expect.poll(() => phone.calls('navigator.getBack')).toHaveLength(1);
  await phone.tap('发布，进入Quorlin');
  await phone.expectScreen('MainFans');
});

test('a guide closed half-way resumes from the home page at the next start', async ({ phone, sandbox }) => {
  await phone.open('Guide');
  await pressAll(phone, '开始', '我是爱好者', '下一步');
  await phone.see(/^第1步/);
  await pressAll(phone, '是', '否', '是', '否', '有过几次', '下一步');
  await phone.see(/^第6步/);

  // The guide is tied to this seeded account, found by how its number begins. Users without a
  // number are passed over by the optional call.
  const newcomer = sandbox.world.users.all.find(({ phonenum }) => phonenum?.startsWith('137'));
  await phone.open('none', { user: 'tourist' });
  // Added after the page was opened as a tourist, so that this session is the one in force when
  // the app starts again.
  await phone.page
    .context()
    .addCookies([{ name: SESSION_COOKIE, value: String(newcomer?.userId), url: phone.origin }]);
  await phone.openOver('First');

  await phone.expectScreen('GuideDetail');
  // The guide was left at step 6, whose question was not answered yet. It resumes one step
  // earlier, at the last answer given, which must still be selected.
  await phone.see(/^第5步\s+5\/7$/);
  const answer = phone.page.getByRole('button', { name: '有过几次' });
  await expect(answer).toBeInViewport({ ratio: 1 });
  await expect(answer).toHaveAttribute('aria-selected', 'true');
});

test('an edited avatar is uploaded and saved', async ({ phone }) => {
  await phone.open('AdditionalInfo', { user: 'fan', params: { step: 6, edit: true, user: {} } });
  await phone.answer('SelectImages.selectAndCrop', `${phone.origin}/cdn/sample-2`);
  await phone.tap('点击选择头像');
  const saved = savedProfile(phone);
  await phone.tap('保存');
  // The chosen picture ends in sample-2, which this pattern refuses. A number at the end shows
  // that the address returned by the upload was saved.
  expect((await saved).avatar).toMatch(/\/cdn\/\d+$/);
  await phone.expectToast('保存成功');
});

test('the missing fields are asked for in the order given', async ({ phone }) => {
  // The steps are a JSON string and their order counts: the number is asked for first, then the
  // gender, and one request carries both.
  await phone.open('AddInfo', { params: { steps: '["wxNum","gender"]' } });
  await phone.tap('我知道了');
  await phone.field('请填写您的微信号码').fill('xiao_man');
  const saved = savedProfile(phone);
  await pressAll(phone, '下一步', '女', '完成');
  expect(await saved).toMatchObject({ wxNum: 'xiao_man', gender: '0' });
  await phone.expectToast('保存成功');
});
