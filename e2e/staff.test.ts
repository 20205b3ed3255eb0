/*
 * Follows the staff through their notices, the users they look after, the removal of a post and a
 * change of identity. Work done on one screen is looked for on another: a remark among the
 * notices, the reason for a removal on the page its author reads. Ids, phone and password come
 * from the seed, so the steps fit the data the servers start with.
 */
import { ids } from '@sandbox/seed/ids';
import { personas } from '@sandbox/seed/personas';
import { expect, test } from './support/test';

test('staff narrow their notices, act on a card and open what was announced', async ({ phone }) => {
  await phone.open('ThousandNotice');
  await phone.tapAll('我的维护', '警示提醒');
  await phone.seeNo('发布了新动态');
  await phone.tapAll('警示提醒', '收藏');
  await phone.see('已收藏');
  // Accepts a label that begins with either word, whatever follows it.
  await phone.tap(/^赞|^点赞/);

  for (const [title, screen] of [
    ['发布了新作品', 'ProductDetail'],
    ['发布了新动态', 'FeedDetail'],
  ] as const) {
    // From the title up to its parent, then to the text with a bar in it: that line is what opens
    // the work or post, within the same notice.
    await phone.text(title).first().locator('..').getByText(/\|/).click();
    await phone.expectScreen(screen);
    // Closes the opened screen, so that the next title is looked for in the list again.
    await phone.page.keyboard.press('Escape');
  }
});

test('staff filter the users of a plan and write a remark on one', async ({ phone }) => {
  await phone.open('ThousandNotice', { platform: 'android' });
  await phone.tap('用户管理');
  // The user is further down than the first scroll may reach, so scrolling goes on until the name
  // turns up.
  await expect(async () => {
    await phone.scroll(3000);
    await expect(phone.text('云朵')).toBeAttached({ timeout: 500 });
  }).toPass();
  await phone.tapAll(
    '城市',
    '四川省',
    '成都市',
    '确定',
    '认证',
    '已认证',
    '排序',
    '最近备注',
    '备注',
    '未备注',
  );
  await phone.seeNo('苏青鸾');
  await phone.see('唐棠');

  await phone.tap('备注');
  // Both screens have a 备注 to tap. Waiting for the detail makes the second tap land there and not
  // on the list again.
  await phone.see('备注详情');
  await phone.tap('备注');
  await phone.field('请填写备注').fill('下周回访');
  await phone.tap('发送');
  await phone.see('运营小鹿 备注：下周回访');

  await phone.tapAll('返回', '我的维护');
  await phone.expectScreen('Maintenance');
  await expect(phone.text('运营小鹿 更新了新的备注')).toHaveCount(2);
});

test('the author of a removed post reads the reason', async ({ phone, sandbox }) => {
  await phone.open('Delete', { params: { removeType: 1, id: ids.feeds.byTattooist } });
  await phone.tap('其它');
  await phone.field('请详细描述用户具体违规行为').fill('盗用他人作品');
  await phone.tap('提交');
  await phone.expectToast('删除成功！');
  // The toast comes first, so the removal is over when the store is read.
  expect(sandbox.world.feeds.find(ids.feeds.byTattooist)).toBeUndefined();

  // The id of a removal arises only when the post is deleted, so it is read from the store and not
  // from the seed.
  await phone.open('DeleteReason', { params: { id: sandbox.world.removals.all[0]?._id } });
  await phone.see('此内容包含以下违规信息：盗用他人作品');
});

test("an administrator changes to the tattooists' mine page, which leads to the newest works", async ({
  phone,
}) => {
  await phone.open('RNMine', { user: 'staff', platform: 'android' });
  await phone.tapAll('系统设置', '我的身份', '确定', '手机号登录', '使用其他号码');
  await phone.field('输入手机号码').fill(personas.staff.phone);
  await phone.tapAll('确定', '同意');
  await phone.field('在这里输入密码').fill(personas.staff.password);
  await phone.tap('登录');
  // 我的 is tapped only when the new home screen is on top, after the sign-in has changed the
  // identity.
  await phone.expectScreen('MainTattooer');
  await phone.tapAll('我的', '管理操作', '最新作品');
  await phone.expectScreen('ProductionList');
});
