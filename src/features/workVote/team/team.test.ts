/*
 * Drives the team screen through its dialogs against a simulated server, checking what is asked,
 * sent and announced.
 */
import {
  hear,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

const TEAM = '/new/workVote/team';

test('the captain kicks a member and hands the team on', async () => {
  const heard = hear('teamManageChange');
  await open('WorkVoteTeamManager');
  await pressAll('修改', '踢出战队', '确定');
  expect(texts()).not.toContain('野火');

  // The first transfer is refused by its check: both dialogs must be gone, and only the toast
  // tells why.
  const end = server.fail(`GET ${TEAM}/transfer/check`, { msg: '已转让过' });
  await pressAll('修改', '转让队长');
  expect(texts().join()).not.toMatch(/修改战队|温馨提示/);
  end();
  await pressAll('修改', '转让队长', '确定');
  expect(toasts()).toEqual(['成功踢出', '已转让过', '成功转让']);
  // Once for the kick and once for the transfer; the refused check announces nothing.
  expect(heard).toHaveBeenCalledTimes(2);
  expect(texts()).toContain('退出战队');
  expect(texts().join()).not.toMatch(/修改|注销战队/);
});

// Type 2 alone is not enough for the first question; canQuit must be true as well.
test.each([
  [{ canQuit: true, type: 2 }, '此次退出战队后，您无法再加入其它战队，确认退出？'],
  [{ canQuit: false, type: 2 }, '您只有一次变更战队的机会，确认退出该战队？'],
])('a member whose check answers %j is asked "%s"', async (check, question) => {
  server.reply(`GET ${TEAM}/quite/check`, check);
  await open('WorkVoteTeamManager', { user: 'fan' });
  await press('退出战队');
  expect(texts()).toContain(question);
  await press('确定');
  expect(texts()).not.toContain('林小满');
  expect(toasts()).toEqual([]);
});

test('a transfer whose check answers after its dialog was closed asks nothing', async () => {
  await open('WorkVoteTeamManager');
  const release = server.hold(`GET ${TEAM}/transfer/check`);
  // Cancelling while the check is held clears the chosen member, so the late answer no longer
  // fits.
  await pressAll('修改', '转让队长', '取消');
  release();
  await settle();
  expect(texts()).not.toContain('温馨提示');
});

test('a dissolution is checked once, sent once and closes two screens once', async () => {
  await open('WorkVoteTeamManager');
  for (const [button, request] of [
    ['注销战队', `GET ${TEAM}/delete/check`],
    ['确定', `PUT ${TEAM}/management`],
  ] as const) {
    // Keeps the request open during both presses, so the second one meets the lock.
    const release = server.hold(request);
    await pressTwice(button);
    release();
    await settle();
    expect(server.requests(request)).toHaveLength(1);
  }
  // A single call that goes back two screens.
  expect(hostCalls('navigator.getBackTime')).toEqual([[2, true]]);
});
