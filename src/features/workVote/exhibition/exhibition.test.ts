/*
 * Drives the exhibition and contest screens against the sandbox server and checks what is
 * requested, shown, toasted and pushed. A test opens a route, acts through visible labels, then
 * reads the recorded requests or the screen. Replies, failures and holds are set by method and
 * path, before the action whose request they are to affect.
 */
import { Linking } from 'react-native';
import { ids } from '@sandbox/seed/ids';
import {
  fireEvent,
  host,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  pushes,
  reachEnd,
  screen,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const LIST = 'GET /new/feeds/exhibition/list';
const DETAIL = 'GET /new/exhibition/detail';
const FIELD = '写下你的评论...';

const lastQuery = () => server.requests(LIST).at(-1)?.query;

// '全部' has the code '', which differs from '中国', so `withChoice` drops the city. The country is
// still sent as an empty string, while the undefined city leaves no key in the query.
test('a change of country clears the city', async () => {
  await open('ExhibitionActivities');
  await pressAll('举办地', '中国', '上海');
  expect(lastQuery()).toMatchObject({ sponsorCountry: '中国', sponsorCity: '上海' });
  await pressAll('上海', '全部');
  expect(lastQuery()).toMatchObject({ sponsorCountry: '' });
  expect(lastQuery()).not.toHaveProperty('sponsorCity');
});

// Closing the menu right after '日本' leaves the tab on '上海'. It is the refresh that moves it to the
// country, since no city is chosen there.
test('the place tab names a country without a city once its rows are listed', async () => {
  await open('ExhibitionActivities');
  await pressAll('举办地', '中国', '上海', '上海', '日本', '关闭弹窗');
  expect(texts()).toContain('上海');
  await pullToRefresh();
  expect([texts().includes('上海'), texts().includes('日本')]).toEqual([false, true]);
});

// The rows on screen still belong to the unfiltered first page when '日本' is picked and the menu
// closed. The page from index 20 continues those rows, so it must carry no country.
test('further pages keep the filter of their first page', async () => {
  await open('ExhibitionActivities');
  await pressAll('举办地', '日本', '关闭弹窗');
  await reachEnd();
  expect(lastQuery()).toMatchObject({ index: '20' });
  expect(lastQuery()).not.toHaveProperty('sponsorCountry');
});

// Just the `<a>` tags are taken out; `<b>` stays as literal text. 'tel:110' is pressed first, yet
// `openURL` is called once, with the https address.
test('descriptions are plain text, and only web addresses open', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const values = ['<b>详见</b><a>https://a.example/x</a>。', '<a>tel:110</a>'];
  server.reply(DETAIL, { _id: 'x', descriptions: values.map((value) => ({ key: 'text', value })) });
  await open('ExhibitionDetail');
  expect(screen.getByText('<b>详见</b>https://a.example/x。')).toBeOnTheScreen();
  await pressAll('tel:110', 'https://a.example/x', '联系方式');
  expect(opened.mock.calls).toEqual([['https://a.example/x']]);
  expect(toasts()).toEqual(['暂无联系方式']);
});

// The one toast comes from the failed load; the three presses add neither a toast nor a push.
test('without the record the footer does nothing', async () => {
  server.fail(DETAIL, { msg: '活动已下架' });
  await open('ExhibitionDetail');
  await pressAll('评论', '收藏', '联系方式');
  expect(toasts()).toEqual(['活动已下架']);
  expect(pushes()).toEqual([]);
});

test.each([
  ['ExhibitionDetail', '收藏', 'POST /new/feeds/exhibition/favorites'],
  ['ExhibitionComments', '点赞', 'POST /new/feeds/comments/like'],
  ['ExhibitionComments', '发布', 'PUT /new/feeds/comments'],
] as const)('on %s, %s goes out once', async (route, button, request) => {
  await open(route);
  if (button === '发布') await type(FIELD, '期待');
  // Holding the reply keeps the first request open during the second press, so a count of 1 shows
  // that the second was ignored.
  const release = server.hold(request);
  await pressTwice(button);
  release();
  await settle();
  expect(server.requests(request)).toHaveLength(1);
});

test.each([
  ['ExhibitionDetail', '收藏'],
  ['ExhibitionComments', '点赞'],
  ['WorkVoteDetail', '立即报名'],
  ['WorkVoteHome', '我的比赛'],
] as const)('on %s, %s sends a tourist to the login', async (route, button) => {
  await open(route, { user: 'tourist' });
  await press(button);
  expect(pushes().map(({ name }) => name)).toEqual(['TouristLogin']);
  expect(toasts()).toEqual([]);
});

test("a tourist's comment outlasts the way to the login", async () => {
  await open('ExhibitionComments', { user: 'tourist' });
  // The push is recorded but not followed, so the comments screen is still there to be blurred and
  // read.
  host.followNavigation = false;
  await type(FIELD, '期待');
  await press('发布');
  fireEvent(screen.getByPlaceholderText(FIELD), 'blur');
  expect(lastPush()?.name).toBe('TouristLogin');
  expect(screen.getByPlaceholderText(FIELD).props.value).toBe('期待');
});

// Index 20 appears twice, once for the failed request and once for its repeat. The third reach of
// the end asks for nothing more.
test('comments are paged until their count is reached, and a failed page is asked again', async () => {
  const COMMENTS = `${DETAIL}/comment`;
  await open('ExhibitionComments', { params: { _id: ids.exhibitions.meetup } });
  const end = server.fail(COMMENTS);
  await reachEnd();
  end();
  await reachEnd();
  await reachEnd();
  expect(server.requests(COMMENTS).map(({ query }) => query.index)).toEqual(['0', '20', '20']);
});

// 'a' and 'b' come back for every index but 4, so the second page brings no new row and paging
// must still move on to find 'c'. Three distinct rows give three like buttons.
test('a page of comments that new ones have pushed down leads on to the next', async () => {
  const COMMENTS = `${DETAIL}/comment`;
  const held = [{ _id: 'a' }, { _id: 'b' }];
  server.reply(COMMENTS, ({ query }) => ({ list: query.index === '4' ? [{ _id: 'c' }] : held, count: 3 }));
  await open('ExhibitionComments');
  await reachEnd();
  expect(screen.getAllByLabelText(/点赞/)).toHaveLength(3);
});

// One distinct row can never reach the count of 3, so paging has to stop by itself, here after
// seven requests in all.
test('a server that repeats its first comments is not asked for ever', async () => {
  const COMMENTS = `${DETAIL}/comment`;
  server.reply(COMMENTS, { list: [{ _id: 'a' }], count: 3 });
  await open('ExhibitionComments');
  await reachEnd();
  expect(server.requests(COMMENTS)).toHaveLength(7);
});

// The further page is still held when the post goes out. Once released it must add nothing to the
// reloaded list, whose single row gives one like button.
test('a further page of comments is dropped when a post has reloaded the first', async () => {
  const COMMENTS = `${DETAIL}/comment`;
  await open('ExhibitionComments', { params: { _id: ids.exhibitions.meetup } });
  const release = server.hold(COMMENTS);
  await reachEnd();
  server.reply(COMMENTS, { list: [{ _id: 'new', content: '期待' }], count: 1 });
  await type(FIELD, '期待');
  await pressAll('发布');
  release();
  await settle();
  expect(screen.getAllByLabelText(/点赞/)).toHaveLength(1);
});
