/*
 * Checks the personal page and what hangs on it: layouts by kind of user, coupon scanning, the
 * profile editor, approval, likes and records, settings and help. Native events such as a scanned
 * code or a message count are fired through window.host in the loaded page. Changes to the seeded
 * user are made before opening, so that the first load already shows them. Many tests go back to
 * the screen they came from, which also shows whether it picks up what was saved meanwhile.
 */
import { ids } from '@sandbox/seed/ids';
import { CAPTCHA } from '@sandbox/seed/personas';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const back = (phone: Phone) => phone.tap('返回');

/** What the scanner does once it has read a code. */
const scan = (phone: Phone, data: string) =>
  phone.page.evaluate((code) => window.host.fire('ScanResults', { data: code, from: 'RNMine' }), data);

test('the mine page has a layout for fans, one for tattooists and one for tourists', async ({ phone }) => {
  await phone.open('RNMine', { user: 'fan' });
  for (const text of ['林小满', '关注的店', '我的互动', '2张']) await phone.see(text);
  // Counts above 99 are cut off, so 120 is shown as 99+.
  await phone.page.evaluate(() => window.host.emit('sendCount', { messageCount: 120 }));
  await phone.see('99+');

  await phone.open('RNMine', { user: 'tattooist', platform: 'android' });
  for (const text of ['墨斋刺青', '资料待完善 85%', '个人服务']) await phone.see(text);
  await phone.tap('查看全部任务');
  await phone.expectScreen('CuteHand');

  await phone.open('RNTouristMine');
  await phone.tapAll('系统设置');
  await phone.expectScreen('TouristPersonalSet');
  await back(phone);
  // From here on navigation is recorded and not carried out, so all six entries can be tapped on
  // the same page. The settings visit above needed real navigation and has to come first.
  await phone.onlyRecordNavigation();
  const entries = ['我的主页', '点击登录', '我的粉丝', '消息中心', '我的优惠券', '在线客服'];
  await phone.tapAll(...entries);
  // slice(1) drops the push that opened the settings earlier. What remains is one push for each
  // entry, reduced to the screen name.
  const pushed = (await phone.calls('navigator.push')).slice(1).map(([name]) => name);
  expect(pushed).toEqual(entries.map(() => 'TouristLogin'));
});

test('a shop owner writes a coupon off, and is refused the second time', async ({ phone }) => {
  await phone.open('RNMine', { user: 'owner' });
  await phone.see('邀请成员加入你的团队！');
  await phone.tapAll('我知道了', '扫码核销');
  await phone.expectPush('CodeScanning', { from: 'RNMine' });
  await phone.see('手动输入');
  await back(phone);

  await scan(phone, '12345678');
  // The data travels as a JSON string, so the number is looked for as text inside it and the other
  // fields are left open.
  await phone.expectPush('Verification', { data: expect.stringContaining('"number":"12345678"') });
  await phone.see('优惠劵使用成功');
  await back(phone);

  // The same code again: the first scan used the coupon up on the server, and this one must end in
  // a toast with no progress text left behind.
  await scan(phone, '12345678');
  await phone.expectToast('该优惠券已被核销');
  await phone.seeNo('正在核销');
});

test('the editor and the mine page show what was saved', async ({ phone, sandbox }) => {
  // The hint about the missing gender needs a user without one, so it is removed before the page
  // loads.
  delete sandbox.world.users.get(ids.users.tattooist).gender;
  await phone.open('RNMine', { platform: 'android' });
  await phone.see('设置性别会有更多朋友与你沟通哦');
  await phone.tapAll('阿澈', '昵称');
  await phone.page.getByRole('textbox').fill('阿澈同学');
  await phone.tap('保存');
  await phone.see('阿澈同学');

  await phone.tapAll('选择性别', '女生', '保存');
  await phone.expectScreen('UserSettingRN');
  await phone.see('女');

  await phone.tap('收费标准（必填）');
  await phone.field('请详细描述你的收费标准......').fill('每小时 800 元');
  await phone.tap('保存');
  await phone.expectScreen('UserSettingRN');

  await back(phone);
  // The page is returned to and not opened again, so it has to fetch the new name and drop the
  // hint by itself.
  await phone.see('阿澈同学');
  await phone.seeNo('设置性别会有更多朋友与你沟通哦');

  // A different screen, opened afresh, shows that the price text was stored and not just kept in
  // the editor.
  await phone.open('RatesDetail');
  await phone.see('每小时 800 元');
  await expect(phone.page.getByRole('img', { name: '价格表' })).toBeVisible();
});

test('a tattooist without approval is led from the professional rows to the approval', async ({
  phone,
  sandbox,
}) => {
  sandbox.world.users.get(ids.users.tattooist).v = 0;
  await phone.open('UserSettingRN');
  await phone.tap('擅长风格');
  await phone.see('您需要通过实名认证才能填写职业信息哦');
  await phone.tap('去认证');
  await phone.expectPush('NameApprove');
  await expect(phone.field('真实姓名')).toBeVisible();
});

test('likes and collections are read, and one kind of record is cleared', async ({ phone }) => {
  await phone.open('RNMine', { user: 'fan' });
  await phone.tap('我的互动');
  await phone.see('我赞过的动态(6)');
  await phone.tap('更多操作');
  await phone.tap('收藏', -1);
  await phone.expectToast('收藏成功！');
  await phone.tap('文章');
  await phone.see('我赞过的文章(4)');

  await phone.tapAll('返回', '我的收藏');
  await expect(phone.text('已收藏')).toHaveCount(4);
  await phone.tapAll('返回', '最近浏览', '点赞');
  // The records screen writes its count in full-width brackets, unlike the plain ones on the likes
  // screen, and the texts have to match exactly.
  await phone.see('我赞过的动态（6）');
  // The last pill is the shown top tab's, and it stays chosen while another top tab shows.
  await phone.page.getByRole('tab', { name: '图集' }).last().click();
  await phone.see('我赞过的图集（3）');
  // Leaves the likes tab and returns to it before clearing. The question then still names picture
  // sets, so the chosen pill has survived the switch.
  await phone.tapAll('浏览', '点赞', '清空记录');
  await phone.see('确定清空点赞图集记录吗？');
  await phone.tap('确定');
  await phone.see('我赞过的图集（0）');
});

test('the settings change the number and a switch, clear the cache, ask for deletion and sign out', async ({
  phone,
}) => {
  await phone.open('RNMine', { user: 'fan' });
  await phone.tapAll('系统设置', '修改手机号', '获取验证码');
  await phone.field('请输入验证码').fill(CAPTCHA);
  await phone.tap('确定');
  await phone.field('输入手机号码').fill('13900005678');
  await phone.tap('下一步');
  await phone.field('请输入验证码').fill(CAPTCHA);
  await phone.tap('确定');
  // The new number is masked to its first three and last four digits: 13900005678 becomes
  // 139****5678.
  await phone.see('139****5678');

  await phone.tap('个性化选项');
  await phone.page.getByRole('switch').click();
  await expect(phone.page.getByRole('switch')).not.toBeChecked();
  await phone.tapAll('返回', '23.6M');
  await phone.seeNo('23.6M');

  await phone.tap('注销账号');
  await phone.field(/^请您详细说明/).fill('不再使用了');
  await phone.tap('提交申请');
  await phone.expectToast('提交成功');
  // Signing out ends the session, so it stands last. It also shows that asking for deletion leaves
  // the account signed in.
  await phone.tap('退出当前账号');
  await phone.expectScreen('Cover');
});

test('the help centre leads through its levels to an answer', async ({ phone }) => {
  await phone.open('CommonQuestion');
  await phone.tapAll('纹身师入驻', '认证');
  await phone.seeNo('咨询客服');
  await phone.tap('如何完成实名认证？');
  await phone.expectPush('WebView', { uri: `${phone.origin}/web/help/1`, title: '如何完成实名认证？' });
});
