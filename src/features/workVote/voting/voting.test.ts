/*
 * Checks the header lines as a plain function, then the voting pages through the sandbox: the
 * group shown first, a late reply, votes from a card, and lists that load once.
 */
import { open, press, pressTwice, reachEnd, server, settle, texts, toasts } from '@sandbox/testing';
import { groupStateLines } from './votingRules';

const INFO = 'GET /new/h5/workVote/vote/info';
const VOTE = 'POST /new/h5/workVote/product/vote';

test.each([
  [{ status: 5, popularity: 1 }, 12, ['评委投票已结束', '12位评委 共有12票']],
  [{ status: 5, popularity: 1 }, 0, ['评委投票已结束']],
  [{ status: 5 }, 12, ['评委打分已结束', '综合评分（去掉一个最高分和一个最低分，取平均分）']],
  [{ status: 4, finish: 1 }, 12, ['评委打分已结束', '仅展示大众投票排名(未包含评委打分)']],
  [{ status: 3 }, 12, []],
])('the header of %j with %i judges', (group, judges, lines) => {
  // Status 5 acts as ended, 4 as voting and 3 as neither. A jury of 0 drops the line with its
  // count.
  expect(groupStateLines(group, judges)).toEqual(lines);
});

test.each([
  [{ workVoteId: 'group-old-school', index: 1 }, 'group-old-school'],
  [{ workVoteId: 'unknown', index: 1 }, 'group-dotwork'],
  [{ index: 99 }, 'group-ink'],
])('opened with %j, it shows %s first', async (params, workVoteId) => {
  // One request is expected, so the fallback must be settled before anything is loaded.
  await open('VoteList', { params });
  expect(server.requests(INFO).map(({ query }) => query.workVoteId)).toEqual([workVoteId]);
});

test("a late reply does not show one group's entries under another", async () => {
  await open('VoteList');
  // Two groups are chosen while replies are held; once released, only the one chosen last may
  // show.
  const release = server.hold(INFO);
  await press('点刺手稿组');
  expect(texts()).not.toContain('E001');
  await press('欧美传统组');
  release();
  await settle();
  expect(texts()).toContain('G001');
  expect(texts()).not.toContain('F001');
});

test('a card votes one at a time, again once answered, and counts only what was accepted', async () => {
  server.reply(INFO, { status: 4, list: [{ _id: 'e', voteCount: 7 }] });
  server.reply(VOTE);
  await open('VoteList', { user: 'tourist' });
  const release = server.hold(VOTE);
  // Two quick taps must give one vote, taking 7 to 8; the refused vote afterwards adds nothing.
  await pressTwice('投 票');
  release();
  await settle();
  server.fail(VOTE, { msg: '今天的票已用完' });
  await press('投 票');
  expect(toasts()).toEqual(['投票成功！', '今天的票已用完']);
  expect(texts()).toContain('8票');
});

test.each([
  ['ActivitiesGame', 'GET /new/workVote/previousWorkVote'],
  ['Communication', 'GET /new/workVote/getCommunicationList'],
] as const)('%s never asks for a further page', async (route, request) => {
  // Twenty items give the list an end to reach, yet the request from opening must remain the only
  // one.
  server.reply(request, { list: Array.from({ length: 20 }, () => ({ title: '往届' })) });
  await open(route);
  await reachEnd();
  expect(server.requests(request)).toHaveLength(1);
});
