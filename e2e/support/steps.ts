import { times } from '@sandbox/seed/lists';
import type { Phone } from './Phone';

/** The stand-in host's one-key number that has no account yet. */
export const NUMBER = '13900005678';

/** Pages that lie side by side all count as showing; by role, only the one in view is found. */
export async function press(phone: Phone, ...names: (string | RegExp)[]) {
  for (const name of names) await phone.page.getByRole('button', { name }).last().click();
}

export async function openTab(phone: Phone, name: string) {
  await phone.page.getByRole('tab', { name }).last().click();
}

export const fill = ({ page }: Phone, name: string, text: string) =>
  page.getByRole('textbox', { name }).fill(text);

export async function registerAsTattooist(phone: Phone) {
  await phone.tapAll('手机号登录', `${NUMBER}（未注册）`);
  await press(phone, '开始', '我是纹身师', '下一步', '我是男生', '下一步');
  await fill(phone, '昵称', '小新');
  await press(phone, '下一步', '下一步');
  await fill(phone, '微信号', 'xin2024');
  await press(phone, '下一步', '跳过');
  await phone.see('发布自己的纹身作品');
  await phone.tapAll('跳过');
}

export async function fillFields(phone: Phone, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields)) await phone.field(label).fill(text);
}

export async function pick(phone: Phone, cell: string, count = 1) {
  await phone.tapAll(cell, ...times(count, (n) => `示例图片 ${n + 1}`), '完成');
}

export async function fillIdentity(phone: Phone) {
  await fillFields(phone, { 真实姓名: '沈澈', 身份证号: '330106199203150018' });
  for (const photo of ['身份证人像面', '身份证国徽面', '手持证件照']) await pick(phone, `上传${photo}`);
  await phone.tap('本人使用');
}

/** Taps the back arrow until that screen is on top. */
export async function backTo(phone: Phone, screen: RegExp) {
  const stack = () => phone.page.evaluate(() => window.host.stack.map(({ name }) => name));
  const open = await stack();
  for (const beneath of open
    .slice(
      open.findLastIndex((name) => screen.test(name)),
      -1,
    )
    .reverse()) {
    await phone.tap('返回', -1);
    await phone.expectScreen(beneath);
  }
}
