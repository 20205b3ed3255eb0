/*
 * Covers the tattooist's calendar, from the gate in front of it to entries, reminders and staff,
 * and then customer relations. Entries are followed from form to list and banner, so that a change
 * made on one screen is also looked for on those beneath. Dates are reckoned from today, which
 * keeps the booking in the future whenever the tests run.
 */
import dayjs from 'dayjs';
import { expect, test } from './support/test';

test('a tattooist passes the gate and books an entry for a colleague', async ({ phone, page }) => {
  await phone.open('CalendarHome', { user: 'tattooist', platform: 'android' });
  // The gate asks for an account to be bound and then followed; the way into the calendar is
  // tapped only when 已关注 shows.
  await phone.tapAll('去绑定', '使用新账号', '去关注', '保存二维码到相册');
  await phone.expectToast('保存成功');
  await phone.tap('返回');
  await phone.see('已关注');
  await phone.tap('进入纹身日历');

  // Two months on, to match the two taps on 下个月. The 15th exists in every month, so the date
  // cannot slip into another one.
  const day = dayjs().add(2, 'month').date(15);
  // Saved without details on purpose: the form must refuse and say so before anything is typed.
  await phone.tapAll('下个月', '下个月', day.format('YYYY-MM-DD'), '新建日程', '保存');
  await phone.see('请填写日程详情');
  await phone.tap('确定');
  const details = phone.field('请输入日程详情...');
  await details.fill('王小姐 后颈蝴蝶');
  // Enter has to add a line and leave the cursor in the field, not send the form or close the
  // keyboard.
  await page.keyboard.press('Enter');
  await expect(details).toHaveValue('王小姐 后颈蝴蝶\n');
  await expect(details).toBeFocused();
  await phone.tapAll(day.format('YYYY年MM月DD日'), '确定', '分配', '白鹭', '保存');
  await phone.expectScreen('Calendar');
  await phone.see('王小姐 后颈蝴蝶');
  // A single mark means that the month shown holds this entry and no other.
  await expect(page.getByTestId('day-mark')).toHaveCount(1);
});

test('an undated entry is edited and deleted, and the banner follows', async ({ phone }) => {
  await phone.open('Calendar');
  await phone.tapAll('进入纹身日历', '您有3个待定日程', '给新作品拍一组恢复后的照片');
  await phone.settle();
  await phone.tap('编辑');
  await phone.field('请输入备注（选填）').fill('带上补光灯');
  await phone.tap('保存');
  await phone.expectScreen('ScheduleDetail');
  await phone.see('带上补光灯');

  await phone.tapAll('编辑', '删除', '确定');
  await phone.expectScreen('RemindSchedule');
  await phone.seeNo('给新作品拍一组恢复后的照片');
  await phone.tap('返回');
  // Three undated entries less the deleted one. The banner lies on a screen that was covered all
  // the while, so it must have followed the deletion.
  await phone.see('您有2个待定日程');
});

test('all entries reach into the past, and filter to one clerk', async ({ phone }) => {
  await phone.open('AllSchedule');
  await phone.see('新客咨询：情侣花体字');
  // Pulls the list down by 320, which brings entries from before its starting point into view.
  await phone.drag([187, 200], [187, 520]);
  await phone.see('赵先生 满背龙 第二次割线');
  await phone.tapAll('筛选', '十一');
  await phone.see('十一的所有日程');
  await phone.see('橘子汽水 脚踝小猫');
  // Checked after an entry of the chosen clerk shows, when the filter has taken effect.
  await phone.seeNo('新客咨询：情侣花体字');
});

test('the owner changes a reminder, removes a member, hands the shop over and leaves it', async ({
  phone,
}) => {
  await phone.open('CalendarSetting');
  await phone.tapAll('纹身后回访', '1月后');
  await phone.seeNo('1周后');
  await phone.tap('店员管理');
  // The last 管理 belongs to 十一, the member who must be gone after the deletion.
  await phone.tap('管理', -1);
  await phone.tap('从本店删除');
  await phone.seeNo('十一');
  // The order counts: the shop is handed to the member now first in the list, and only then does
  // the former owner leave.
  await phone.tapAll('管理', '转让主理人', '确定', '退出店铺', '确定');
  await phone.seeNo('陈墨');
});

test('a user without a shop is led to create one', async ({ phone }) => {
  await phone.open('CalendarSetting', { user: 'fan' });
  await phone.tapAll('店员管理', '创建店铺');
  await phone.expectPush('createShop');
  await phone.see('上传店铺logo');
});

test('a tattooist opens customer relations and reaches customers', async ({ phone }) => {
  await phone.open('CustomerList');
  await phone.openOver('OpenCustomer');
  await phone.tapAll('立即开通', '客情管理开通成功');
  await phone.expectScreen('CustomerList');

  await phone.tapAll('微信联系', '复制微信', '已复制，打开微信 >', '好', '电话联系', '拨打电话');
  expect(await phone.calls('NativeUtils.openWeixin')).toHaveLength(1);
  expect(await phone.calls('ReVoravaduz.call')).toHaveLength(1);
  await phone.open('CustomerList');
  await phone.tap('私信联系');
  await phone.expectPush('Chat', { userId: '10001', nickname: '林小满' });
  await expect(phone.field('请输入消息...')).toBeVisible();
  await phone.tap('返回');

  await phone.tap('最近访客');
  // Each turn scrolls once more, and the short timeout keeps it from waiting long on a page not
  // yet complete. It ends when all 32 visitors are listed.
  await expect(async () => {
    await phone.scroll(3000);
    await expect(phone.text('查看访客')).toHaveCount(32, { timeout: 500 });
  }).toPass();
});
