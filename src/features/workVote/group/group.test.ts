import { ids } from '@sandbox/seed/ids';
import {
  advance,
  fire,
  hear,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

const DETAIL = 'GET /new/workVote/detail';
const COMMIT = 'POST /new/workVote/feed/commitVote';
const TICK = /^请确认所有照片/;

const answer = (fields: object) =>
  server.reply(DETAIL, { workVoteId: 'g', workVoteFeedId: 'e', status: 2, type: 1, ...fields });

test('a group that has moved on to scoring is refused', async () => {
  const heard = hear('changeProgress');
  await open('WorkVoteDetail', { params: { workVoteId: ids.contest.groups.scoring } });
  expect(toasts()).toEqual(['该组别比赛状态已改变,请重新点击进入']);
  expect(stack()).toEqual([]);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('before its start nobody signs up, and a missing phone comes first', async () => {
  answer({ status: 0 });
  await open('WorkVoteDetail');
  await pressAll('已阅读并同意', '立即报名');
  expect(toasts()).toEqual(['请耐心等待比赛开始', '请耐心等待比赛开始']);

  await open('WorkVoteDetail', { userInfo: { noBindPhone: true } });
  await press('立即报名');
  expect(hostCalls('UMOneKeyLogin.oneKeyLogin')).toHaveLength(1);
});

test('the outline opens by itself once, counts anew at each opening and keeps its page', async () => {
  await open('WorkVoteDetail');
  await advance(5000);
  await pressAll('上一步', '下一步', '下一步', '完成');
  await fire('saveProgress');
  expect(texts()).not.toContain('大赛规则概要');

  await fire('showUpdateAlert');
  expect(texts()).toEqual(expect.arrayContaining(['3/3', '请仔细阅读比赛规则（5s）']));
});

test('an empty outline is left out', async () => {
  answer({ ruleOutline: [] });
  await open('WorkVoteDetail');
  await fire('showUpdateAlert');
  expect(texts()).not.toContain('大赛规则概要');
});

test('a manuscript starts at its second step, which opens only after the tip has run out', async () => {
  answer({ type: 2 });
  await open('WorkVoteDetail');
  expect(texts()).not.toContain('模特照片');
  await press('手稿成品');
  expect(texts()).not.toContain('开始上传(5)');

  await pressAll('手稿创作花絮', '开始上传(5)');
  expect(lastPush()).toBeUndefined();
  await advance(5000);
  await press('开始上传');
  expect(lastPush()).toMatchObject({
    name: 'WorkVoteUploadNext',
    params: { index: 2, title: '手稿创作花絮', _id: 'e', type: 2 },
  });
});

test('a step just saved is read back when it opens again, although the reload failed', async () => {
  answer({ type: 2 });
  await open('WorkVoteDetail');
  server.fail(DETAIL);
  await fire('saveProgress', { entryId: 'other', step: 'workAfter' });
  await fire('saveProgress', { entryId: 'e', step: 'workFilming' });
  await press('手稿创作花絮');
  await advance(5000);
  await press('开始上传');
  expect(lastPush()).toMatchObject({ name: 'WorkVoteUploadNext', params: { isUpload: true } });
});

test('the entry is submitted once, even when the reload fails', async () => {
  answer({ workAfter: true });
  server.reply(COMMIT);
  await open('WorkVoteDetail');
  await pressAll('确定', TICK);

  const release = server.hold(COMMIT);
  await pressAll('提交评选', '确定', '提交评选', '确定');
  server.fail(DETAIL);
  release();
  await settle();
  await press('已提交');
  expect(server.bodies(COMMIT)).toEqual([{ _id: 'e' }]);
  expect(toasts()).toEqual(['提交成功', '作品已提交，可点击底部“预览”查看效果']);
});
