/*
 * Drives the activity pages through a simulated server and clock: the countdowns, the letter and
 * quantity steps, the certification notice and the scan button. The tests act through the texts on
 * the screen, then check texts, toasts, pushes and requests.
 */
import {
  advance,
  hear,
  host,
  lastPush,
  open,
  press,
  pressAll,
  pullToRefresh,
  screen,
  server,
  settle,
  texts,
  toasts,
  type,
  watchForeground,
} from '@sandbox/testing';

const LIST = 'GET /new/companyActivity/getCompanyActivityList';
const ENROL = 'POST /new/companyActivity/registrationActivities';
const FIELD = '请输入可使用的代金劵（最多100个）';
const MINUTE = 60_000;

function expectCountdowns(...lines: string[]) {
  expect(screen.queryAllByText('报名截止')).toHaveLength(lines.length);
  for (const line of lines) expect(screen.getByText(line)).toBeTruthy();
}

/**
 * Goes from the list to the quantity step. The countdown still shows 0 after 30 seconds and
 * unlocks one second later, hence the 31.
 */
async function readLetter() {
  await pressAll('未报名', '我已阅读承诺函，并确认报名。');
  await advance(31_000);
  await press('设置优惠数量');
}

test('the time left follows the real clock through ticks, reloads and the background', async () => {
  const spendInBackground = watchForeground();
  const endingIn = (minutes: number) => ({
    _id: `${minutes}`,
    registrationEndTime: Date.now() + minutes * MINUTE,
  });
  // After two minutes the first activity is over and its card is gone, while 25 hours 7 minutes
  // have become 1 day, 1 hour and 5 minutes.
  server.reply(LIST, { list: [endingIn(2), endingIn(25 * 60 + 7)] });
  await open('Enrollment');
  await advance(2 * MINUTE);
  expectCountdowns('剩余1天01时05分');

  await advance(MINUTE / 2);
  server.reply(LIST, { list: [endingIn(1), endingIn(30)] });
  await pullToRefresh();
  expectCountdowns('剩余0天00时01分', '剩余0天00时30分');
  await spendInBackground(10 * MINUTE);
  expectCountdowns('剩余0天00时20分');
});

test("an enrolled activity's time loses the background once, and stops at 0", async () => {
  const spendInBackground = watchForeground();
  server.reply('GET /new/companyActivity/getActivityInfo', { registrationEndTime: Date.now() + 30 * MINUTE });
  await open('ActivityDetail');
  // 30 minutes less 10 in the background and 1 in front leave 19. Taking the background off twice
  // would leave 9.
  await spendInBackground(10 * MINUTE);
  await advance(MINUTE);
  expectCountdowns('剩余0天00时19分');
  await spendInBackground(60 * MINUTE);
  expectCountdowns('剩余0天00时00分');
});

test('the letter must be read and agreed to, afresh at each opening', async () => {
  await open('Enrollment');
  await pressAll('未报名', '我已阅读承诺函，并确认报名。');
  await advance(20_000);
  // Closing discards the first opening, so the 30 seconds below only bring the new countdown to 0,
  // and the tick is gone as well.
  await pressAll('阅读倒计时（10）', '关闭弹窗', '未报名');
  await advance(30_000);
  expect(texts()).toContain('阅读倒计时（0）');
  await advance(1000);
  await press('设置优惠数量');
  expect([toasts(), server.requests(LIST).length]).toEqual([['请同意承诺函'], 1]);
});

test('a quantity is checked, sent once as typed, and kept after a refusal', async () => {
  const enrolled = hear('EnrollmentRefresh');
  await open('Enrollment', { userInfo: { company_sign: 0, company_v: -1 } });
  await readLetter();
  // The empty field and 101 are stopped before any request. The 0 is sent, and the third toast is
  // the server's refusal.
  for (const typed of ['', '101', '0']) {
    await type(FIELD, typed);
    await press('立即报名');
  }
  expect(toasts()).toEqual(['请输入数量', '最大设置数量为100', '数量应为1至100的整数']);

  await type(FIELD, '0100');
  const release = server.hold(ENROL);
  // The reply is held back, so the second tap comes while the first request is still running and
  // must send nothing.
  await pressAll('立即报名', '立即报名');
  release();
  await settle();
  expect(server.bodies(ENROL).map(({ availableNum }) => availableNum)).toEqual(['0', '0100']);
  expect(texts().filter((text) => /未报名|立即报名|正在报名/.test(text))).toEqual([]);
  expect(enrolled).toHaveBeenCalledTimes(1);
});

test('an uncertified shop is led to the certification instead', async () => {
  await open('Enrollment', { userInfo: { company_sign: false, company_v: 0 } });
  host.followNavigation = false;
  await readLetter();
  await type(FIELD, '5');
  await pressAll('立即报名', '立即认证');
  expect(lastPush()?.name).toBe('ShopApprove');
  // No enrolment was sent, yet leaving the notice loads the list a second time.
  expect([server.requests(ENROL).length, server.requests(LIST).length]).toEqual([0, 2]);
});

test.each([
  ['3', 'CodeScanning'],
  [4, '请联系主理人或店经理进行核销'],
])('role %p asks for the scanner and gets %s', async (role, outcome) => {
  const userInfo: object = { companyRole: role };
  await open('Enrollment', { userInfo });
  await press('扫码核销');
  expect(lastPush()?.name ?? toasts()[0]).toBe(outcome);
});
