/*
 * Opens the screen of the user's own posts against a test server and checks the starting tab, the
 * kinds requested at first, and the paging of manuscripts.
 */
import { times } from '@sandbox/seed/lists';
import { open, reachEnd, server, shownTab } from '@sandbox/testing';

const LIST = 'GET /new/users/feed/list';
/**
 * Query values come back as text, in the order of the requests.
 */
const asked = (field: string) => server.requests(LIST).map(({ query }) => query[field]);

// Index 4 is the fifth of the tattooist's tabs, but a fan has two, so the first one opens. An
// `index` outside `info` is ignored.
test.each([
  ['tattooist', { info: { index: 4 } }, '想进修'],
  ['tattooist', { index: 3 } as object, '动态'],
  ['fan', { info: { index: 4 } }, '纹身咨询'],
] as const)('a %s who opens it with %j starts on %s', async (user, params, tab) => {
  await open('MyFeedsWrapper', { user, params });
  expect(shownTab()).toBe(tab);
});

// The sets ignore order and repeated requests, so the check is about which kinds were asked for,
// not how often.
test.each([
  ['ios', ['1']],
  ['android', ['1', '5', '7', '8', '3', '4']],
] as const)('%s first loads the kinds %j', async (platform, kinds) => {
  await open('MyFeedsWrapper', { platform });
  expect(new Set(asked('type'))).toEqual(new Set(kinds));
});

test('manuscripts page by what the server sent', async () => {
  // Three of the twenty have no pictures, so 17 can be shown.
  const list = times(20, (n) => ({ _id: `m${n}`, title: `稿${n}`, image_urls: n < 3 ? undefined : ['a'] }));
  const withoutPictures = list.map(({ _id }) => ({ _id }));
  const pages: Partial<Record<string, object[]>> = { 0: list, 20: withoutPictures };
  server.reply(LIST, ({ query }) => ({ list: pages[String(query.index)] ?? [] }));
  await open('MyFeedsWrapper', { params: { info: { index: 5 } } });
  await reachEnd();
  // The offset grows by the 20 records sent, not the 17 shown, and goes on to 40 although the
  // second page has nothing to show.
  expect(asked('index')).toEqual(['0', '20', '40']);
});
