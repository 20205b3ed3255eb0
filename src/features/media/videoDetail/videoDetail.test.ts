/*
 * Runs the video page in the sandbox app against a fake server and host, and checks what is shown,
 * requested and handed to the host. `openVideo` starts the app, sets the answers and opens one of
 * two routes, whose differences several tables spell out. Many tests hold a request with
 * `server.hold`, act while it is pending, then release it and settle, which is how overlapping
 * sends and late answers are covered. The texts on screen serve as selectors, so a changed label
 * breaks tests here.
 */
import { EventBus } from '@/app/eventBus';
import { RCTChatInputView } from '@/app/host/views';
import type { Feed } from '@/app/records/feed';
import { fireAbout } from '@/features/feed/actions/eventSubject';
import { DetailPlayer } from '@sandbox/host/views/VideoPlayers';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  fireEvent,
  host,
  hostCalls,
  lastPush,
  launch,
  longPress,
  open,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  pushes,
  screen,
  server,
  setKeyboardHeight,
  settle,
  stack,
  texts,
  toasts,
  type,
  within,
} from '@sandbox/testing';
import type { LaunchOptions } from '@sandbox/testing/session';

const DETAIL = 'GET /new/feeds/common/detail';
const COMMENT = 'PUT /new/feeds/common/comments';
const PILL = '说点什么吧…';
/**
 * Placeholder of the bar for a plain comment; a reply's bar reads '回复' and the name instead.
 */
const FIELD = '点击此处说两句…';

/**
 * The count of 3 is two comments plus one reply. Tests build on it: 4 after a new comment, 2 after
 * one deletion.
 */
const post: Feed = {
  _id: 'v',
  feed_video_url: '/v.mp4',
  userInfo: { userId: Number(ids.users.fan), sector: 0 },
  comment_count: 3,
  comment_list: [
    {
      _id: 'c',
      content: '第一条',
      userInfo: { nickname: '甲' },
      replyList: [{ _id: 'r', comment_id: 'c', content: '一条回复', userInfo: { nickname: '乙' } }],
    },
    { _id: 'd', content: '第二条' },
  ],
};

type Options = LaunchOptions & { route?: 'PlayVideoDetail' | 'PlayVideoDetailAndroid'; feed?: Feed };

/**
 * The answers have to be set before `open`, because the page loads its post on opening. The
 * comment endpoint echoes the content under the id 'new', which gives the page a record to insert.
 */
async function openVideo({ route = 'PlayVideoDetail', feed = post, ...options }: Options = {}) {
  await launch(options);
  server.reply(DETAIL, feed);
  server.reply(COMMENT, ({ body }) => ({ _id: 'new', content: body.content }));
  await open(route, { params: { _id: 'v' } });
}

async function send(text: string, field = FIELD) {
  await type(field, text);
  await press('发送', -1);
}

/**
 * The number on the comment button, read from the element's children, so it is compared as a
 * number and not as text.
 */
const barCount = () => within(screen.getByLabelText('评论')).getByText(/\d/).props.children;
/**
 * Looks for the plain comment's placeholder only, so an open reply bar gives false.
 */
const isBarOpen = () => screen.queryByPlaceholderText(FIELD) !== null;

/**
 * The spy records calls and still lets them through, so events reach their listeners. Clearing it
 * before each test keeps one test's events out of the next.
 */
const fire = jest.spyOn(EventBus, 'fire');
beforeEach(() => fire.mockClear());

describe('the post', () => {
  test("the host's player gets the record as loaded, also one without an author", async () => {
    const feed = { _id: 'v', feed_video_url: '/v.mp4' };
    await openVideo({ feed });
    expect(server.requests(DETAIL)[0]?.query).toMatchObject({ _id: 'v', flag: 'circle' });
    expect(screen.UNSAFE_getByType(DetailPlayer).props).toEqual({
      style: { width: 375, height: 665 },
      data: { width: 375, height: 674, path: '/v.mp4', cover: '', feed, userId: '' },
    });
    // The post brings no `comment_count`, and the bar shows 0 for it.
    expect(texts()).toEqual([PILL, '收藏', '0']);
  });

  // Both routes show the post as collected, but only the first tells the host with `feedCollect`.
  test.each([
    ['PlayVideoDetail', [['feedCollect', { isFavorite: true, _id: 'v' }]]],
    ['PlayVideoDetailAndroid', []],
  ] as const)('collecting on %s', async (route, events) => {
    await openVideo({ route });
    server.reply('POST /new/feeds/favorites');
    await press('收藏');
    expect(texts()).toContain('已收藏');
    expect(fire.mock.calls).toEqual(events);
  });

  test('a refused like, collect or deletion changes nothing', async () => {
    await openVideo();
    // Set after the post has loaded; otherwise the load would be refused too.
    server.fail('*', { msg: '不行' });
    for (const target of ['点赞', '收藏', '更多', '删除']) await press(target);
    // Four presses give three messages, since '更多' only opens the menu. The like shows the
    // server's own text, the other two a fixed one.
    expect(toasts()).toEqual(['不行', '操作失败请重试！！！', '删除失败请重试！！！']);
    expect(texts().slice(0, 3)).toEqual([PILL, '收藏', '3']);
  });

  // The middle column lists what to press first: deletion sits in the menu, the other two on the
  // page itself.
  test.each([
    ['POST /new/feeds/detail/like', [], '点赞'],
    ['POST /new/feeds/favorites', [], '收藏'],
    ['DELETE /new/feeds', ['更多'], '删除'],
  ])('%s is not sent again while it runs', async (endpoint, before, action) => {
    await openVideo();
    server.reply(endpoint);
    // Holding the answer keeps the first request running during both presses; without it the
    // second press could come after the end and rightly send again.
    const release = server.hold(endpoint);
    await pressAll(...before);
    await pressTwice(action);
    release();
    await settle();
    expect(server.requests(endpoint)).toHaveLength(1);
  });

  test('the way back stays open while a deletion runs', async () => {
    await openVideo();
    // Never released, so the deletion is still running when the back button is pressed.
    server.hold('DELETE /new/feeds');
    await pressAll('更多', '删除', '返回');
    expect(hostCalls('navigator.getBack')).toHaveLength(1);
  });

  test('a tourist is sent to the login by every action', async () => {
    await openVideo({ user: 'tourist' });
    host.followNavigation = false;
    // '更多', '评论' and the field only open something and need no login. Like, collect, report,
    // comment like and the send below make the five pushes.
    for (const target of ['点赞', '收藏', '更多', '举报', '评论', '点赞评论', FIELD]) await press(target);
    await send('你好');
    expect(pushes().map(({ name }) => name)).toEqual(Array(5).fill('TouristLogin'));
    // The one request is the load of the post, so none of the actions reached the server.
    expect(server.sent).toHaveLength(1);
  });

  test('`collect` and `delete` count only when they are about this post', async () => {
    await openVideo();
    fireAbout('other', 'collect', true);
    fireAbout('other', 'delete');
    await settle();
    expect(texts()).toContain('收藏');

    fireAbout('v', 'collect', true);
    await settle();
    expect(texts()).toContain('已收藏');
    fireAbout('v', 'delete');
    expect(stack()).toEqual([]);
  });
});

describe('the comment bar', () => {
  // Follows one send from the empty field to the raised count, with the request held so that the
  // bar can be seen to close before the answer.
  test('a comment goes out whole, with emoji codes and null for the reply ids, after the bar has gone', async () => {
    await openVideo();
    await press(PILL);
    await press('发送');
    expect(toasts()).toEqual(['请输入内容！']);

    // Three cases in one text: the known '[白眼]' becomes '/{baiyan}', the unknown '[无]' stays as
    // typed, and the final '##57' is cut off while the '##' inside the text survives.
    host.emit('ChatInputContentChange', '[白眼]a##b[无]##57');
    await settle();
    const sent = jest.spyOn(globalThis, 'fetch');
    const release = server.hold(COMMENT);
    // Pressed twice without waiting in between. The array match below also checks the length, so
    // only one request may have gone out.
    fireEvent.press(screen.getByText('发送'));
    await press('发送');
    await setKeyboardHeight(0);
    expect(isBarOpen()).toBe(false);
    release();
    await settle();
    expect(server.requests(COMMENT)).toMatchObject([
      { body: { content: '/{baiyan}a##b[无]', feed_id: 'v' } },
    ]);
    // Null goes as the bare name.
    expect(sent.mock.lastCall?.[1]?.body).toContain('&comment_id&commentReply_id&');
    expect(barCount()).toBe(4);
  });

  // An answer to a comment sends an empty `commentReply_id`; an answer to a reply sends that
  // reply's id along with the comment it stands under.
  test.each([
    ['第一条', '回复 甲', { comment_id: 'c', commentReply_id: '' }],
    ['一条回复', '回复 乙', { comment_id: 'c', commentReply_id: 'r' }],
  ])(
    'an answer to %s is filed under its comment, and both counts follow',
    async (answered, field, fields) => {
      await openVideo();
      await press('评论');
      await press(answered);
      await send('同意', field);
      expect(server.requests(COMMENT)[0]?.body).toMatchObject(fields);
      // Keeps the sheet's heading, the comments and the new answer, in screen order. '同意' has to
      // follow the reply of the first comment and come before the second comment.
      const shown = texts().filter((text) => /条|同意/.test(text));
      expect(shown).toEqual(['共4条评论', '第一条', '一条回复', '同意', '第二条']);
      expect(barCount()).toBe(4);
    },
  );

  test("the host's gate stops a send silently, and a refusal is shown", async () => {
    await openVideo();
    await press(PILL);
    // With 0 the host stops the send: no request goes out. The single toast expected at the end
    // shows that no message appeared for it either.
    host.answer('sales.showVLimit', 0);
    await send('一');
    expect(server.requests(COMMENT)).toEqual([]);

    host.answer('sales.showVLimit', 1);
    server.fail(COMMENT, { msg: '不行' });
    // Typed into the same bar, which stayed open after the stopped send.
    await send('二');
    expect(toasts()).toEqual(['不行']);
    expect(barCount()).toBe(3);
  });

  test('a comment written while another is on its way stays; a refused one comes back to its own target', async () => {
    await openVideo();
    // `mend` ends the refusals later in the test, so the first comment fails and the following
    // ones are accepted.
    const mend = server.fail(COMMENT, { msg: '不行' });
    const release = server.hold(COMMENT);
    await press(PILL);
    await send('一');
    await press(PILL);
    await type(FIELD, '二');
    // '一' is refused while '二' is being written. The message appears, but the field keeps '二' and
    // isn't overwritten by the returned text.
    release();
    await settle();
    expect([toasts(), screen.getByPlaceholderText(FIELD).props.value]).toEqual([['不行'], '二']);

    mend();
    // Now '二' is on its way while '三' is written as a reply; its success must not close or empty
    // the reply's bar.
    const releaseSecond = server.hold(COMMENT);
    await press('发送');
    await press('评论');
    await press('第一条');
    await type('回复 甲', '三');
    releaseSecond();
    await settle();
    expect(screen.getByPlaceholderText('回复 甲').props.value).toBe('三');
    // Dropping the reply clears the way to the plain bar, where the refused '一' is waiting to be
    // sent again.
    await press('关闭弹窗');
    await press(FIELD);
    expect(screen.getByPlaceholderText(FIELD).props.value).toBe('一');
    await press('发送', -1);
    expect(server.bodies(COMMENT).map(({ content }) => content)).toEqual(['一', '二', '一']);
  });

  test('a comment accepted without a record reloads the post', async () => {
    await openVideo();
    // An answer without a body, so there is no record to insert. The two detail requests are the
    // first load and the reload.
    server.reply(COMMENT);
    await press(PILL);
    await send('一');
    expect(server.requests(DETAIL)).toHaveLength(2);
  });

  test('it leaves the keyboard to a page that has opened over it', async () => {
    await openVideo();
    await press(PILL);
    // `keepChange` is read before and after the keyboard rises under another page; an equal value
    // means the bar behind sent its input view no new order.
    const orders = () => screen.UNSAFE_getAllByType(RCTChatInputView)[0]?.props.data.keepChange;
    const before = orders();
    host.open('FeedDetail');
    await settle();
    await setKeyboardHeight(300);
    expect(orders()).toBe(before);
  });

  test('what is being written outlasts the keyboard, whatever takes that, but not a tap beside the bar', async () => {
    await openVideo();
    // Opens the bar again and returns the text it comes up with.
    const typed = async () => {
      await press(PILL);
      return screen.getByPlaceholderText(FIELD).props.value;
    };
    await press(PILL);
    await type(FIELD, '写到一半');
    // First the keyboard is lost to another page, then it is simply hidden; the draft survives
    // both. Only the tap beside the bar empties it.
    await open('FeedDetail');
    await setKeyboardHeight(0);
    await press('返回', -1);
    await advance(1000);
    expect(await typed()).toBe('写到一半');
    await setKeyboardHeight(0);
    expect(await typed()).toBe('写到一半');
    await press('关闭弹窗');
    expect(await typed()).toBe('');
  });

  test('it closes with the keyboard, unless the emoji panel took its place', async () => {
    await openVideo();
    await press(PILL);
    // With the panel open the hidden keyboard leaves the bar standing. Once the keyboard returns
    // the panel is gone, so the next hiding closes the bar.
    await press('表情');
    await setKeyboardHeight(0);
    expect(isBarOpen()).toBe(true);

    await setKeyboardHeight(300);
    expect(screen.queryByLabelText('白眼')).toBeNull();
    await setKeyboardHeight(0);
    expect(isBarOpen()).toBe(false);
  });

  // The bottom bar makes way for the comment bar except on `PlayVideoDetail` under iOS.
  test.each([
    ['PlayVideoDetail', 'ios', true],
    ['PlayVideoDetail', 'android', false],
    ['PlayVideoDetailAndroid', 'ios', false],
  ] as const)('while it is open on %s (%s), the bottom bar stays: %s', async (route, platform, stays) => {
    await openVideo({ route, platform });
    await press(PILL);
    expect(texts().includes(PILL)).toBe(stays);
  });
});

describe('the sheet', () => {
  test('its likes and its own deletions last, and the bottom bar counts along', async () => {
    await openVideo();
    server.reply('POST /new/feeds/comments/like');
    server.reply('DELETE /new/feeds/common/comments');
    await press('评论');
    await press('点赞评论');
    await longPress('一条回复');
    await press('删除');
    // A deletion on another post, which must not lower the count: 3 minus the deleted reply is 2.
    fireAbout({}, 'deleteComment', { _id: 'elsewhere', index: 1, subIndex: -1 });
    await press('关闭');
    expect(barCount()).toBe(2);

    // The sheet is built anew here, so the like and the deletion can only come from the state of
    // the page.
    await press('评论');
    expect(texts().filter((text) => text.includes('条'))).toEqual(['共2条评论', '第一条', '第二条']);
    expect(screen.getByLabelText('取消点赞评论')).toHaveTextContent('1');
  });

  test('a deletion whose answer comes after the sheet has closed lasts too', async () => {
    await openVideo();
    server.reply('DELETE /new/feeds/common/comments');
    const release = server.hold('DELETE /new/feeds/common/comments');
    await press('评论');
    await longPress('第二条');
    // The sheet is closed before the answer arrives, so the deletion has to reach the page without
    // it.
    await pressAll('删除', '关闭');
    release();
    await settle();
    expect(barCount()).toBe(2);
    await press('评论');
    expect(texts()).not.toContain('第二条');
  });

  test("a reply's names open their profiles", async () => {
    const reply = { _id: 'r', comment_id: 'c', replyUserInfo: { userId: 7, nickname: '丙' } };
    await openVideo({ feed: { ...post, comment_list: [{ _id: 'c', replyList: [reply] }] } });
    host.followNavigation = false;
    await press('评论');
    await press('丙');
    // The record's numeric 7 arrives in the route's params as the string '7'.
    expect(lastPush()).toMatchObject({ name: 'User', params: { userId: '7' } });
  });
});

describe('the variant that the host opens', () => {
  test('it reloads at the first turn to the comments, which leaves the open sheet as it is', async () => {
    await openVideo({ route: 'PlayVideoDetailAndroid', feed: { _id: 'v' } });
    expect(texts()).toContain('没有更多数据');
    // The first load had no comments; this fuller answer is what the reload will bring.
    server.reply(DETAIL, post);
    await press('评论');
    // The reload has arrived, but the open sheet keeps the list it was opened with until it is
    // opened again.
    expect(texts()).not.toContain('第一条');
    await press('关闭');
    expect(texts()).toEqual([PILL, '收藏', '3']);

    await press('评论');
    expect(texts()).toContain('第一条');
    // The first load and one reload: the second turn to the comments doesn't load again, while
    // pulling down does.
    expect(server.requests(DETAIL)).toHaveLength(2);
    await pullToRefresh();
    expect(server.requests(DETAIL)).toHaveLength(3);
  });

  test('an answer finds its comment after the reload has moved it', async () => {
    await openVideo({ route: 'PlayVideoDetailAndroid' });
    // `toReversed` copies the list, so the shared `post` stays in order for other tests. The
    // answer has to be placed by the comment's id, since its position has changed.
    server.reply(DETAIL, { ...post, comment_list: post.comment_list?.toReversed() });
    await press('评论');
    await press('第一条');
    await send('同意', '回复 甲');
    expect(texts().filter((text) => /^第|同意/.test(text))).toEqual(['第二条', '第一条', '同意']);
  });
});
