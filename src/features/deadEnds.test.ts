/*
 * Checks that a failed load leaves the user a way on: a retry, a way back or the parts that had
 * already loaded. `server.fail` breaks the requests that match, and the function it returns ends
 * the failure. The last test checks when a return to the foreground loads a page anew.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import {
  fireEvent,
  locate,
  open,
  press,
  server,
  settle,
  stack,
  texts,
  type,
  watchForeground,
} from '@sandbox/testing';

async function search() {
  await type('搜索图集', '水墨');
  fireEvent(locate('搜索图集'), 'submitEditing', { nativeEvent: { text: '水墨' } });
  await settle();
}

test.each<[RouteName, (() => Promise<void>)?]>([
  ['RNMine', undefined],
  ['RNGallery', undefined],
  ['PicturesSearch', search],
  ['QuestionAndAnswer', () => press('最新')],
])('%s offers to try a failed load again', async (route, load) => {
  // A row with its own `load` opens the page while the server still answers, so that the failure
  // hits that later load and not the opening.
  if (load) await open(route);
  const mend = server.fail('*');
  await (load ? load() : open(route));
  expect(texts()).toContain('加载失败');
  mend();
  await press('重试');
  expect(texts()).not.toContain('加载失败');
});

test.each<RouteName>(['PicturesDetail', 'PlayVideoDetail', 'PlayVideoDetailAndroid'])(
  '%s can be left after a failed load',
  async (route) => {
    server.fail('*');
    await open(route);
    await press('返回');
    expect(stack()).toEqual([]);
  },
);

test('a profile keeps its tags when the chosen one fails to load', async () => {
  await open('User');
  server.fail('*');
  // Finds a tag by its shape, a word, a blank and a number such as '水墨 12', so the test does not
  // depend on the names of the tags.
  await press(/^\S+ \d+$/);
  expect(texts()).toContain('全部');
});

test.each<[RouteName, string]>([
  ['User', 'GET /new/users'],
  ['RNShop', 'GET /new/company/home'],
  ['ManuscriptDetail', 'GET /new/free/manuscript/detail'],
  ['DismissAdCard', 'GET /new/users/freeAd/info'],
])('%s, which refuses until the next day, then loads again', async (route, record) => {
  const leaveAndReturn = watchForeground();
  await open(route);
  const loads = [];
  // The steps add up: no time away leaves the one load of the opening, 24 hours (86,400,000 ms)
  // bring the second, and a further return at once adds none. The last step shows that the new
  // load has started the wait afresh.
  for (const hours of [0, 24, 0]) {
    await leaveAndReturn(hours * 3_600_000);
    loads.push(server.requests(record).length);
  }
  expect(loads).toEqual([1, 2, 2]);
});
