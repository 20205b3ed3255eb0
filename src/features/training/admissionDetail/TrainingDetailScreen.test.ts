/*
 * Checks the detail screen of an admission post: the contact sheet with its gates, the wording for
 * a missing teacher and the teacher's badge. Replies are scripted for each case, and any detail
 * that matters is set through them or through the options of `open`.
 */
import {
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  screen,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

const DETAIL = 'GET /new/cultivation/detail';
const CONTACT = 'GET /new/cultivation/contact';

// A limit of 1 still opens the sheet; the next case shows that 2 means used up. The reply has no
// WeChat number, so copying gives a toast, and dialling closes the sheet.
test('two taps ask once and leave the sheet open, also for a limit of 1', async () => {
  server.reply(CONTACT, { wxLimit: 1, phoneNum: '139', wxLimitNum: 3 });
  await open('TrainingDetail');
  const release = server.hold(CONTACT);
  await pressTwice('联系方式');
  release();
  await settle();
  expect(server.requests(CONTACT)).toHaveLength(1);
  expect(screen.getByText('今天还可查看3个招生信息')).toBeVisible();
  await pressAll('复制', '拨打');
  expect(toasts()).toEqual(['对方未留下微信']);
  expect(hostCalls('NativeUtils.callWithPhoneNumber')).toEqual([['139']]);
  expect(texts()).not.toContain('联系电话');
});

// The login gate comes before the request, so a tourist uses up no view. The second half opens the
// screen again as a signed-in user, who does reach the server.
test('a tourist is sent to the login, and used-up views give only a toast', async () => {
  server.reply(CONTACT, { wxLimit: 2 });
  await open('TrainingDetail', { user: 'tourist' });
  await press('联系方式');
  expect(lastPush()?.name).toBe('TouristLogin');
  expect(server.requests(CONTACT)).toEqual([]);

  await open('TrainingDetail', { user: 'fan' });
  await press('联系方式');
  expect(toasts()).toEqual(['您的今天查看微信次数已用完，请明天再试']);
  expect(texts()).not.toContain('联系微信');
});

test.each([2, 3])('a post of kind %i without a teacher says nothing of one', async (cultivationType) => {
  server.reply(DETAIL, { _id: 'p1', cultivationType, companyInfo: {} });
  await open('TrainingDetail');
  expect(texts().filter((text) => text.includes('老师'))).toEqual([]);
});

// Both teachers have the same two certifications and differ only in sector: 30 gives the craft
// badge, 0 the real-name one. The viewers differ as well, to show that the badge does not follow
// them.
test.each([
  [30, 'fan', '手艺认证'],
  [0, 'owner', '实名认证'],
] as const)(
  "a teacher of sector %i shows a %s the badge %s, whatever the viewer's trade",
  async (sector, user, badge) => {
    server.reply(DETAIL, { _id: 'p1', companyInfo: {}, teacherInfo: { sector, v: 1, handicraft_v: 1 } });
    await open('TrainingDetail', { user, app: { setting: {} } });
    expect(texts()).toContain(badge);
  },
);
