/*
 * Checks the skill application from the date dialog to the closing of the screens, the verdict
 * pages, and the explanation with its medal and apply button.
 */
import {
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  texts,
  toasts,
} from '@sandbox/testing';

const INFO = 'GET /new/users/handicraft/authentication/info';
const SUBMIT = 'POST /new/users/handicraft/authentication';

test('a cancelled date is no date; a chosen one completes a form that is sent and closed once', async () => {
  // Only the date is missing, so the form's completeness hangs on the dialog alone.
  const stored = { exhibitionName: '江南展', exhibitionRank: '金奖', image: ['cup'] };
  server.reply(INFO, stored);
  await open('SkillApprove', { platform: 'ios' });
  await pressAll('获奖时间', '取消', '提交');
  expect(server.requests(SUBMIT)).toEqual([]);

  // Confirming without turning the wheels takes the day at which the iOS picker opens.
  await pressAll('获奖时间', '确定');
  expect(texts()).toContain('2015年1月1日');
  await pressTwice('提交');
  expect(server.bodies(SUBMIT)).toEqual([
    { ...stored, exhibitionStringTime: '2015-01-01', exhibitionDes: '' },
  ]);
  expect(hostCalls('navigator.getBackTime')).toEqual([[2, true]]);
});

// The texts are compared in full, so a form field or a button to apply again would fail the test.
// The passed case has `reapply` 1 and still must not offer it.
test.each([
  [{ status: 0 }, ['手艺认证', '资料正在审核中', '请耐心等待…']],
  [{ status: 1, reapply: 1 }, ['手艺认证', '手艺认证审核通过']],
  [{ status: -1, reason: '照片模糊' }, ['手艺认证', '手艺认证审核不通过', '失败原因：', '照片模糊']],
])('an application of %j offers only customer service', async (record, shown) => {
  server.reply(INFO, record);
  await open('SkillApprove');
  expect(texts()).toEqual([...shown, '若有疑问，请联系 ', '官方客服']);
});

describe('the explanation', () => {
  const VALIDITY = 'GET /new/users/handicraft/certification/info';

  test('shows the best medal', async () => {
    // Both medals are set, and the filter would also catch the apply button, so the single match
    // proves that silver wins and that the button is absent.
    server.reply(VALIDITY, { certificationStatus: 1, userInfo: { handicraft_s: 1, handicraft_c: 1 } });
    await open('SkillApproveExplain');
    expect(texts().filter((text) => /牌手艺|申请手艺/.test(text))).toEqual(['银牌手艺']);
  });

  // Neither reply has a status, so the button shows in both cases; only `v` decides between the
  // push and the toast.
  test.each([
    [{ v: 1 }, 'ToSkillApprove', []],
    [undefined, undefined, ['请先完成实名认证']],
  ])('lets %j apply at %s', async (userInfo, opens, said) => {
    server.reply(VALIDITY, { userInfo });
    await open('SkillApproveExplain');
    await press('申请手艺认证');
    expect([lastPush()?.name, toasts()]).toEqual([opens, said]);
  });
});
