/*
 * Drives the activity detail screen through its visible texts against the sandbox server, checking
 * what is shown, what is sent and where the user ends up.
 */
import { hear, open, press, pressAll, server, settle, stack, texts, toasts, type } from '@sandbox/testing';

const EDIT = 'POST /new/companyActivity/editQuantityReceived';
const QUIT = 'POST /new/companyActivity/quitTheActivity';
const enrolment = { companyId: '2001', activitiesId: 'coupon-activity-1', regId: 'registration-1' };

/**
 * Returns the text that follows the label "代金券数量", which is the quantity on display after the
 * attempt.
 */
async function changeTo(typed: string) {
  await press('修改');
  await type('请输入优惠劵数量最多不超过100', typed);
  await press('确定');
  return texts()[texts().indexOf('代金券数量') + 1];
}

test('a new quantity shows only once the server has taken it', async () => {
  await open('ActivityDetail');
  // 101 is stopped on the device and never sent. 0 is sent but refused, so 26 stays. 007 is
  // accepted and shown exactly as typed.
  expect([await changeTo('101'), await changeTo('0'), await changeTo('007')]).toEqual(['26', '26', '007']);
  expect(toasts()).toEqual(['最大设置数量为100', '数量应为1至100的整数']);
  expect(server.bodies(EDIT)).toEqual(['0', '007'].map((availableNum) => ({ ...enrolment, availableNum })));
});

test('a refused exit keeps the question open; an accepted one is sent once and leaves once', async () => {
  const refresh = hear('EnrollmentRefresh');
  await open('PastActivities');
  await open('ActivityDetail');
  const mend = server.fail(QUIT, { status: 200, code: 1 });
  await pressAll('退出活动', '确认退出');
  expect([toasts(), texts().includes('正在退出')]).toEqual([[], false]);

  mend();
  const release = server.hold(QUIT);
  // The second press comes while the first request is held. The two bodies expected below are
  // therefore the earlier refusal and one accepted exit.
  await pressAll('确认退出', '确认退出');
  release();
  await settle();
  expect([server.bodies(QUIT), stack()]).toEqual([[enrolment, enrolment], ['PastActivities']]);
  expect(refresh).toHaveBeenCalledTimes(1);
});
