import { times } from '@sandbox/seed/lists';
import { advance, host, hostCalls, open, press, scrollTo, server, shownTab, texts } from '@sandbox/testing';

const CATALOGUE = 'GET /new/topic/topicClassify/topic/getAll';
const CIRCLES_COLUMN = { index: 1 };

const classOf = (_id: number, name: string, size: number) => ({
  _id,
  name,
  topicList: times(size, (n) => ({ topicId: `${_id}-${n}` })),
});

test('the highlight starts on the class asked for and follows the scroll, except just after a tap', async () => {
  // The sections start at 0, 130, 286 and 772.
  server.reply(CATALOGUE, { topic: [classOf(1, '风格', 3), classOf(2, '部位', 12), classOf(3, '生活', 3)] });
  await open('CircleClassify', { params: { _id: '1' } });
  await scrollTo(130, CIRCLES_COLUMN);
  expect(shownTab()).toBe('风格');
  expect(texts()).not.toContain('排序');
  await scrollTo(700, CIRCLES_COLUMN);
  expect(shownTab()).toBe('生活');

  await press('我加入的');
  await advance(1900);
  await scrollTo(300, CIRCLES_COLUMN);
  expect(shownTab()).toBe('我加入的');
  await advance(100);
  await scrollTo(310, CIRCLES_COLUMN);
  expect(shownTab()).toBe('部位');
});

test('a joined circle opens on its latest posts and loses its badge', async () => {
  await open('CircleClassify');
  host.followNavigation = false;
  expect(texts()).toContain('128');
  await press('第一次纹身');
  expect(hostCalls('JSActivity.go')).toEqual([['1', 'topicDetail', { topicId: '306', from: 1 }]]);
  expect(texts()).not.toContain('128');
});
