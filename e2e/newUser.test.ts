/*
 * Plays one long journey of a newcomer, once as a fan on iOS and once as a tattooist on Android,
 * from the first start to signing in again. Each function is one leg and begins on the screen
 * where the leg before it ended, so their order is fixed. The legs also share data: the post, the
 * number and the password made early on are looked for or typed again at the end.
 */
import { CAPTCHA } from '@sandbox/seed/personas';
import type { Phone } from './support/Phone';
import { fill, NUMBER, openTab, press, registerAsTattooist } from './support/steps';
import { expect, test } from './support/test';

const PASSWORD = 'my-own-secret';
const POST = '我的第一条动态';

/**
 * Taps one name after another, each awaited, because the next target may not exist until the last
 * tap has taken effect.
 */
async function tap(phone: Phone, ...names: (string | RegExp)[]) {
  for (const name of names) await phone.tap(name);
}

async function enterNumber(phone: Phone) {
  await tap(phone, '手机号登录', '使用其他号码');
  await phone.field('输入手机号码').fill(NUMBER);
  await tap(phone, '勾选同意协议', '确定');
}

async function registerAsFan(phone: Phone) {
  await tap(phone, '同意');
  await enterNumber(phone);
  await phone.field('验证码').fill(CAPTCHA);
  await press(phone, '开始', '我是爱好者', '下一步');
  await phone.see(/^第1步/);
  await press(phone, '是', '否', '是', '否', '我是新手', '下一步', '跳过', '找纹身师', '下一步');
  await press(phone, '完善资料，准备开始', '我是女生', '下一步');
  await fill(phone, '昵称', '小新');
  await press(phone, '下一步', '跳过', '下一步');
  await tap(phone, '跳过，进入Quorlin');
}

async function searchAndFollow(phone: Phone) {
  await tap(phone, '搜索', '玫瑰', '青鸾堂');
  // Matches 关注, +关注 and + 关注, but not 已关注, so a user who is already followed cannot be unfollowed
  // by mistake.
  await press(phone, /^\+? ?关注$/);
  await phone.see('已关注');
  await tap(phone, '返回', '返回');
}

async function publishAndComment(phone: Phone) {
  await openTab(phone, '社区');
  await press(phone, /^发布/);
  await tap(phone, '不发布到圈子', '关闭提示');
  await phone.field('这一刻的想法…').fill(POST);
  await tap(phone, '添加图片', '示例图片 2', '示例图片 3', '完成', '发布');
  await expect(phone.text(POST)).toBeInViewport();

  await openTab(phone, '我的');
  await tap(phone, /^(我的)?动态$/, '我知道了！', POST, '写下你的评论...');
  await phone.field('写下你的评论...').fill('给自己留个言');
  await tap(phone, '发送');
  await phone.see('1条评论');
  await tap(phone, '返回', '返回');
}

async function buildPictureSet(phone: Phone) {
  await openTab(phone, '图库');
  await tap(phone, '查看图片', '保存', '新建图集');
  await phone.field('图集名称').fill('心头好');
  await tap(phone, '完成');
  await phone.see('图片详情');
  await tap(phone, '返回');

  await openTab(phone, '我的');
  await tap(phone, '我的图集', '心头好', '添加图案');
  await tap(phone, '添加图片', '示例图片 4', '完成', '发布');
  // One picture was saved from the gallery when the set was made and one was added just now, which
  // makes two.
  await expect(phone.label('查看图片')).toHaveCount(2);
  await tap(phone, '返回', '返回');
}

async function editProfileAndPassword(phone: Phone) {
  await tap(phone, '系统设置', '个人信息', '昵称');
  await phone.page.getByRole('textbox').fill('小新同学');
  await tap(phone, '保存');
  await phone.see('基础信息');
  await tap(phone, '返回', '设置密码', '获取验证码');
  await phone.field('请输入验证码').fill(CAPTCHA);
  await tap(phone, '确定');
  await phone.field('请输入新密码').fill(PASSWORD);
  await phone.field('再次输入新密码').fill(PASSWORD);
  await tap(phone, '确定');
}

/**
 * Starts on the settings screen, where the password change ends. As a tourist it still finds the
 * post written earlier.
 */
async function strollAndSignIn(phone: Phone) {
  await tap(phone, '退出当前账号', '游客逛逛');
  await openTab(phone, '图库');
  await tap(phone, '返回');
  await phone.see('今日推荐');
  await openTab(phone, '社区');
  await openTab(phone, '实时');
  await phone.see(POST);
  await openTab(phone, '我的');
  await tap(phone, '点击登录');

  await enterNumber(phone);
  // The number is registered by now, so a password is asked for and not a code. Getting in shows
  // that the one set before was stored.
  await phone.field('在这里输入密码').fill(PASSWORD);
  await tap(phone, '登录');
  await openTab(phone, '我的');
  await phone.see('小新同学');
}

// Registration is the one leg that differs between the roles, so it is passed in as a function.
// The const assertion keeps platform and role as literal types.
for (const [platform, role, register] of [
  ['ios', 'fan', registerAsFan],
  ['android', 'tattooist', registerAsTattooist],
] as const) {
  test(`a new ${role} finds the way through the app on ${platform}, by tapping alone`, async ({ phone }) => {
    // Triples the time limit, as the whole journey runs as a single test.
    test.slow();
    await phone.open('First', { platform, user: 'tourist' });
    await register(phone);
    await searchAndFollow(phone);
    await publishAndComment(phone);
    await buildPictureSet(phone);
    await editProfileAndPassword(phone);
    await strollAndSignIn(phone);
  });
}
