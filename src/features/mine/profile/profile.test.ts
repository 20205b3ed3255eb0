/*
 * Checks the profile editor and the price sheet editor through what a user sees and presses,
 * against a fake server and host. The cases cover the approval gate, the rows and where they lead,
 * creating a shop, changing the background, scrolling to the end, and saving a price sheet. Most
 * of them start from `openEditor`, which serves one user record and opens the screen.
 */
import { screen } from '@testing-library/react-native/pure';
import { ScrollView } from 'react-native';
import {
  advance,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pushes,
  server,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import type { UserInfo } from '@/app/records/user';
import { approvalGate } from './profileRules';

const SAVE_RATES = 'POST /new/users/tattoo/tattooQuotation';
const SAVE_BACKGROUND = 'POST /new/users/store/topBanner';

/**
 * The given fields are spread last, so a test can replace the default `userId` or `sector`. The
 * reply must be set before the screen opens, since the screen loads on opening.
 */
async function openEditor(user: UserInfo, platform: 'ios' | 'android' = 'ios') {
  server.reply('GET /new/user/info', { userInfo: { userId: 7, sector: 30, ...user } });
  await open('UserSettingRN', { platform });
  host.followNavigation = false;
}

// `annual` comes as a number or as an object holding one, and both forms count. A `v` of 0 asks
// for the approval even with a review due, while -1 and 2 raise no tip.
test.each([
  [{}, '去认证'],
  [{ v: 0, annual: 1 }, '去认证'],
  [{ v: 1, annual: 1 }, '去年审'],
  [{ v: 1, annual: { annual: 1 } }, '去年审'],
  [{ v: 1, annual: { annual: 0 } }, undefined],
  [{ v: -1 }, undefined],
  [{ v: 2 }, undefined],
])('the approval gate for %j', (user, button) => expect(approvalGate(user)?.customText).toBe(button));

test('an approved tattooist reaches the professional fields, and sees what is missing', async () => {
  await openEditor({ v: 1, nickname: '阿澈', tattooStyle: '水墨#点刺', exam: 0, companyId: 0 });
  expect(texts()).toEqual(expect.arrayContaining(['水墨 点刺', '不合格', '待更新', '未完善', '未设置']));

  // Pressed in this order, and the pushes below are expected in the same order.
  for (const row of ['擅长风格', '纹身卫生知识考试', '收费标准（必填）']) await press(row);
  // The wizard gets three fields of the user, not the whole record: `v`, `exam` and `companyId`
  // are left out.
  expect(pushes()).toEqual([
    {
      name: 'AdditionalInfo',
      params: { step: 9, edit: true, user: { sector: 30, nickname: '阿澈', tattooStyle: '水墨#点刺' } },
    },
    { name: 'User', params: { userId: '7', isMine: '1', showExam: true } },
    { name: 'AddRates' },
  ]);
});

// 0 is falsy, so a plain truth test would take this gender for unset and open the choice. The row
// must refuse with a toast and push nothing.
test('a gender of 0 counts as set', async () => {
  await openEditor({ gender: 0 });
  await press('女');
  expect([toasts(), pushes()]).toEqual([['性别不能随意更改'], []]);
});

test('creating a shop from the editor asks only for the approval, not for an application', async () => {
  // A `v` of 2 raises no tip at the gate, yet creating a shop still asks for the approval.
  await openEditor({ v: 2 });
  await press('所在店铺');
  await press('创建店铺');
  expect(texts()).toContain('您需要通过实名认证才能创建店铺哦');

  // The opposite case: the gate would ask for the annual review, but creating a shop goes ahead.
  await openEditor({ v: 1, annual: 1 });
  await press('所在店铺');
  await press('创建店铺');
  expect([lastPush(), server.requests('GET /new/company/application')]).toEqual([{ name: 'createShop' }, []]);
});

// A stored key of '-1' stands for a failed upload, which gives a toast and saves nothing. Two
// paths joined by '##' lead to one saved picture, whose address ends in the key.
test.each([
  ['', 'key', [], []],
  ['file:///a', '-1', [], ['上传失败，请重试或者查看网络！']],
  ['file:///a##file:///b', 'key', ['http://127.0.0.1/cdn/key'], []],
])('a background picked as %p and stored as %p', async (picked, key, saved, messages) => {
  await openEditor({}, 'android');
  host.answer('SelectImages.selectAndCrop', picked);
  host.answer('SelectImages.requestQiNiuServer', key);
  await press('更换主页背景图');

  expect(server.requests(SAVE_BACKGROUND).map(({ body }) => body.topBanner)).toEqual(saved);
  // The loading indicator must be gone in each case, whether or not anything was saved.
  expect([toasts(), screen.queryByTestId('loading')]).toEqual([messages, null]);
});

test('`showEnd` scrolls down half a second after the record has loaded', async () => {
  const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd');
  await open('UserSettingRN', { params: { showEnd: true } });
  // The record has loaded by now, but the 500 ms timer has not fired, so this proves the delay.
  expect(scrollToEnd).not.toHaveBeenCalled();
  await advance(500);
  expect(scrollToEnd).toHaveBeenCalled();
});

test('a price sheet is saved only when changed and not empty, with keys for new pictures', async () => {
  // Passed as JSON text, the form in which the editor expects its parameter.
  const tattooQuotation = JSON.stringify({ content: '面议', image_urls: ['old'] });
  await open('AddRates', { platform: 'android', params: { tattooQuotation } });
  // Nothing has changed yet, so this press must not send anything; the check further down covers
  // it together with the next one.
  await press('保存');
  await press('查看图片');
  // On Android the tap goes to the host's viewer through the handler set in `RatesImageGrid`.
  expect(hostCalls('ImagePreview.preview')).toHaveLength(1);

  await type('请详细描述你的收费标准......', '');
  await press('删除图片');
  await press('保存');
  // Neither save was sent: the first sheet was unchanged, the second had lost both its text and
  // its picture.
  expect(server.requests(SAVE_RATES)).toEqual([]);

  host.answer('SelectImages.select', 'file:///a');
  host.answer('SelectImages.requestQiNiuServer', 'new');
  await press('添加图片');
  // One picture is enough to hide the add tile.
  expect(screen.queryByLabelText('添加图片')).toBeNull();
  await press('保存');
  // The body holds the stored key, not the local path, and no `content` because the text was
  // cleared. The empty stack shows that the editor closed.
  expect([server.requests(SAVE_RATES)[0]?.body, stack()]).toEqual([{ image_urls: ['new'] }, []]);
});
