/*
 * Runs the picker screens and the success page against a fake server and a fake host, and checks
 * mainly the order of things: screens close first, then the event, the next screen or the
 * finishing call follows.
 */
import { ids } from '@sandbox/seed/ids';
import { hear, host, hostCalls, launch, open, press, server, stack, texts } from '@sandbox/testing';

/**
 * Each navigator call becomes one flat array, method first, so a single comparison covers order
 * and arguments.
 */
const navigatorCalls = () =>
  host.calls.filter(({ module }) => module === 'navigator').map(({ method, args }) => [method, ...args]);

// The listener returns the stack as it was when the event arrived. The empty array it must have
// returned shows that the picker had closed by then.
test('a choice closes the picker, then tells the form', async () => {
  await open('SelectTopic');
  const onSelected = hear('topicSelected', () => stack());
  await press('新手入门');
  await press('恢复与护理');
  expect(onSelected).toHaveBeenCalledWith(expect.objectContaining({ topicId: '307' }));
  expect(onSelected).toHaveReturnedWith([]);
});

// The expected array has one entry, so a second request for topics or circles would fail the test.
// The three texts left are the title and the two section labels.
test('staff see the other user’s circles alone, and nothing when the request fails', async () => {
  server.fail('GET /new/admin/users/public/circle/list');
  await open('ReplaceSelectTopic');
  expect(server.sent.filter(({ path }) => /topic|circle/.test(path))).toMatchObject([
    { query: { userId: ids.users.tattooist } },
  ]);
  expect(texts()).toEqual(['添加圈子', '加入的圈子', '全部圈子']);
});

test('the guide closes before the plain form opens', async () => {
  await open('CircleGuide');
  host.followNavigation = false;
  await press('不发布到圈子');
  expect(navigatorCalls()).toMatchObject([
    ['getBack', true],
    ['push', 'PublishFeed', undefined, false],
  ]);
});

// feedNum is left out of the item on purpose to cover the zero count, and 25300 covers the
// shortened one.
test.each([
  ['ios', [-1, true], { content: '你好' }],
  ['android', [-1], '{"content":"你好"}'],
] as const)('on %s the success page finishes the publishing', async (platform, back, posted) => {
  await launch({ platform });
  host.followNavigation = false;
  await open('JoinCircleSuccess', {
    params: { item: '{"topicId":"7","joinNum":25300}', data: '{"content":"你好"}' },
  });
  expect(texts()).toContain('0条动态');
  await press('2.5w人加入');
  expect(hostCalls('JSActivity.go')).toEqual([['1', 'topicDetail', { topicId: '7', goBackFirst: true }]]);
  await press('返回');
  expect(navigatorCalls()).toEqual([
    ['getBackTime', ...back],
    ['finishAddFeed', posted],
  ]);
});

// One parameter is cut-off JSON and the other is valid JSON for null. Leaving must still hand an
// empty object to the host.
test('the success page can be left even when its parameters cannot be read', async () => {
  await open('JoinCircleSuccess', { params: { item: '{"topicId', data: 'null' } });
  host.followNavigation = false;
  await press('返回');
  expect(hostCalls('navigator.finishAddFeed')).toEqual([[{}]]);
});
