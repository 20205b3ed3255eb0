import { fire, host, lastPush, open, press, pushes, server, texts, type } from '@sandbox/testing';

const LIST = 'GET /new/workVote/list';
const time = ['03', '09', '15', '20'].map((day) => ({
  startTime: `2026-05-${day} 00:00:00`,
  stopTime: '2026-06-01 00:00:00',
}));

test.each([
  ['WorkVoteHome', 0, '开始时间：5月03日', 'WorkVoteDetail'],
  ['WorkVoteHome', 2, '上传时间：5月09日~6月01日', 'WorkVoteDetail'],
  ['WorkVoteHome', 3, '评委打分中，05月20日公布奖项。', undefined],
  ['WorkVoteHome', 4, '投票时间：5月20日~6月01日', 'VoteList'],
  ['WorkVoteHome', -1, '写实', undefined],
  ['WorkVoteMine', 0, '写实 · A7', undefined],
  ['WorkVoteMine', -2, '评委打分中，05月20日公布奖项。', undefined],
  ['WorkVoteMine', 5, '写实 · A7', 'VoteList'],
] as const)(
  'on %s, a tapped card of status %i shows "%s" and opens %s',
  async (route, status, text, opened) => {
    const list = [{ workVoteId: 'g', title: '甲组', style: '写实', workVoteUuid: 'A7', status, time }];
    server.reply(LIST, { list });
    server.reply('GET /new/workVote/mine/list', { list });
    await open(route);
    host.followNavigation = false;
    await press('甲组');
    expect(texts()).toContain(text);
    expect(pushes().map(({ name }) => name)).toEqual(opened ? [opened] : []);
  },
);

test("a search keeps the judges' bar, and a reload asks for every group again", async () => {
  await open('WorkVoteHomeNew');
  const end = server.reply(LIST, { list: [] });
  await type('查找比赛组别', '水墨');
  await press('搜索');
  expect(texts()).toContain('评委打分');
  expect(texts()).not.toContain('东方传统组');

  end();
  await fire('saveProgress');
  expect(texts()).toContain('东方传统组');
  expect(server.requests(LIST).map(({ query }) => query.style)).toEqual([undefined, '水墨', undefined]);
});

test('the points ranking leads through a search to a player and on to a published entry', async () => {
  await open('WorkVoteTeam');
  await type('查找选手', '林');
  await press('搜索');
  await press('林远');
  await press('参赛次数');
  await press('未公布');
  expect(lastPush()?.name).toBe('WorkVoteNotes');
  await press('欧美传统组');
  expect(lastPush()).toEqual({ name: 'WorksDetail', params: { _id: 'group-old-school-entry-1', param: {} } });
});
