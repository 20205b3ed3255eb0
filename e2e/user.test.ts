/*
 * Tests the profile and what hangs on it: works, follows, the black list, bans and the daily limit
 * on WeChat views. The tests drive the phone fixture by visible labels and take the accounts' ids
 * from the seed data. fillWorkForm is shared by the test that publishes a work and the one whose
 * upload fails, so both send the same form. Counts such as 14 and 15 rest on the seeded works.
 */
import { ids } from '@sandbox/seed/ids';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const { freelancer, master, tattooist } = ids.users;

/**
 * Fills the form for a new work but does not send it, so the caller decides how the upload ends.
 */
async function fillWorkForm(phone: Phone) {
  // The host's answer has to be in place before the tap that asks for a picture. The address
  // carries its size in the key.
  await phone.answer('SelectImages.select', `${phone.origin}/cdn/work-rose-1_W_750X750`);
  await phone.tap('添加图片');
  await phone.field('请填写作品名称').fill('初夏');
  await phone.tapAll('作品标签', '肩部', '水彩', '自定义');
  await phone.field(/可填写/).fill('玫瑰');
  // The box for a custom tag lies over the tag list and both have this button. The last match
  // closes the box, the next tap closes the list.
  await phone.tap('确定', -1);
  await phone.tap('确定');
  await phone.see('肩部；水彩；玫瑰');
}

test('a fan filters the works, collects one, follows its author and copies the WeChat id', async ({
  phone,
}) => {
  await phone.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await phone.open('User', { params: { userId: freelancer } });
  await expect(phone.label(/^查看作品/)).toHaveCount(3);
  // Matches a filter whose label ends in its count, such as "水彩 1". That count must equal the
  // number of works left after the tap.
  await phone.tap(/^\S+ 1$/, -1);
  await expect(phone.label(/^查看作品/)).toHaveCount(1);

  await phone.tap(/^查看作品/);
  await phone.expectScreen('ProductDetail');
  await phone.tap('收藏');
  await phone.expectToast('收藏成功！');
  await phone.tap('+ 关注', -1);
  await phone.see('已关注');

  await phone.tap('返回', -1);
  await phone.tapAll('微信联系', '复制微信');
  await phone.see('已复制，打开微信 >');
  // The clipboard is read in the page itself, so the label alone cannot make the test pass.
  expect(await phone.page.evaluate(() => navigator.clipboard.readText())).toBe(`quorlin_${freelancer}`);
});

// The two platforms take the same steps but end publishing differently: Android calls
// finishEditProduct on the host once, iOS not at all.
for (const platform of ['ios', 'android'] as const) {
  test(`on ${platform} a tattooist publishes, pins, edits and deletes a work`, async ({ phone }) => {
    await phone.open('User', {
      platform,
      user: 'tattooist',
      params: { userId: tattooist, isMine: '1', isWorks: '1' },
    });
    await phone.tapAll('我知道了！', '上传作品');
    await fillWorkForm(phone);
    await phone.tap('发布');
    await phone.see('这是你发布的第 15 个作品');
    expect(await phone.calls('navigator.finishEditProduct')).toHaveLength(platform === 'ios' ? 0 : 1);
    await phone.tap('返回', -1);
    await phone.expectScreen('User');
    // Until it has closed, the page above takes the taps.
    await phone.settle();

    await phone.see('初夏');
    await phone.tapAll('置顶', '置顶2');
    // The menu has an entry with the same text, so it must be gone before 置顶2 can be taken as the
    // mark on the work.
    await expect(phone.page.getByRole('menu')).toHaveCount(0);
    await phone.see('置顶2');

    await phone.tapAll('查看作品初夏', '编辑');
    await expect(phone.field('请填写作品名称')).toHaveValue('初夏');
    await phone.field('请填写作品名称').fill('盛夏');
    await phone.tap('发布');
    await phone.expectScreen('ProductDetail');
    await phone.tap('返回', -1);
    await phone.settle();

    await phone.tapAll('查看作品盛夏', '编辑', '删除作品', '确定');
    await phone.expectToast('删除成功！');
    // Deleting from the editor has to leave the editor and the work's own page together, as that
    // work no longer exists.
    await phone.expectScreen('User');
    await phone.seeNo('盛夏');
  });
}

test('a user follows and unfollows in the lists, blocks somebody and unblocks them', async ({ phone }) => {
  await phone.open('User', { params: { userId: master } });
  await phone.tap(/^\d+ 粉丝\s*$/);
  await phone.tap('关注');
  await phone.expectToast('关注成功！');
  await phone.tap('返回', -1);
  await phone.settle();

  await phone.tap(/^\d+ 关注$/);
  await phone.expectScreen('FollowingList');
  await phone.see('阿澈');
  await phone.tap('已关注', -1);
  await phone.expectToast('取消关注！');
  await phone.tap('返回', -1);
  await phone.tapAll('更多', '加入黑名单');
  await phone.expectToast('操作成功');

  // Opens as another user, whose list of followed accounts is separate from the changes made
  // above.
  await phone.open('AttentionTab', { user: 'fan' });
  await phone.see('运营小鹿');
  await phone.tap('已关注');
  await phone.seeNo('运营小鹿');

  await phone.open('BlackList');
  await phone.see('苏青鸾');
  await phone.tap('移除');
  await phone.expectToast('移除成功！');
  await phone.seeNo('苏青鸾');
});

test('an administrator bans an account', async ({ phone }) => {
  await phone.open('User', { user: 'staff', params: { userId: freelancer } });
  await phone.see('野火');
  await phone.tapAll('管理', '一键封号', '确定');
  await phone.see('该用户已被封禁');
  await phone.seeNo('微信联系');
});

test('once the views of the day are used up, no WeChat id is shown', async ({ phone }) => {
  await phone.open('User');
  // Five recorded views, each of another account, use up the day without tapping through five
  // profiles. page.request shares its cookies with the page.
  for (const userId of ['10017', '10018', '10019', '10020', '10021']) {
    const form = { userId, action: 'clickWx' };
    await phone.page.request.post(`${phone.origin}/api/new/users/statistics/personal/action`, { form });
  }
  // Opened afresh, so that the screen starts from the used-up count.
  await phone.open('User');
  await phone.tap('微信联系');
  await phone.see('今天查看纹身师微信次数已用完');
  await phone.seeNo(`quorlin_${tattooist}`);
});

test('a picture that fails to upload leaves the form filled and submits nothing', async ({ phone }) => {
  await phone.open('PublishProduct', { platform: 'android' });
  // Makes the upload step fail; the form can still be filled because picking a picture is a
  // different host call.
  await phone.answer('SelectImages.requestQiNiuServer', '-1');
  await fillWorkForm(phone);
  await phone.tap('发布');
  await phone.expectToast('第1上传失败，请重试或者查看网络！');
  await expect(phone.field('请填写作品名称')).toHaveValue('初夏');
  // A loading layer left behind would keep the user from trying again.
  await expect(phone.page.getByTestId('loading')).toHaveCount(0);

  await phone.open('User');
  // Still the seeded count. A work that had slipped through would make it 15, the number the
  // publishing test sees.
  await phone.see('个人作品（14）');
});

// The showExam parameter alone brings the exam into view. By then the tabs have scrolled off, so
// they must appear in the top bar.
test('the profile scrolls to the exam, and its top bar takes over the tabs', async ({ phone }) => {
  await phone.open('User', { user: 'tattooist', params: { userId: tattooist, showExam: true } });
  await expect(phone.text('纹身卫生安全考试')).toBeInViewport();
  await expect(phone.page.getByTestId('profile-top-bar').getByText('作品集')).toBeVisible();
});
