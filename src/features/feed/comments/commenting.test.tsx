import { getStringAsync } from 'expo-clipboard';
import { BackHandler, FlatList } from 'react-native';
import { RCTChatInputView } from '@/app/host/views';
import type { Comment } from '@/app/records/comment';
import webBackHandler, { pressBackKey } from '@/platform/web/BackHandler';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  fireEvent,
  host,
  hostCalls,
  longPress,
  open,
  press,
  pullToRefresh,
  screen,
  server,
  setKeyboardHeight,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const DETAIL = 'GET /new/feeds/common/detail';
const SEND = 'PUT /new/feeds/common/comments';
const DELETE = 'DELETE /new/feeds/common/comments';
const FIELD = '写下你的评论...';

const isInputOpen = () => screen.queryByLabelText('关闭弹窗') !== null;
const mine = (_id: string, content?: string): Comment => ({
  _id,
  content,
  userInfo: { userId: ids.users.fan, nickname: _id },
});

async function openWith(...comment_list: Comment[]) {
  server.reply(DETAIL, { comment_list, comment_count: comment_list.length });
  await open('FeedDetail');
}

async function write(text: string) {
  await press(FIELD);
  await setKeyboardHeight(300);
  await type(FIELD, text);
}

afterEach(() => jest.restoreAllMocks());

test('a comment goes out as typed, lands last and is scrolled to; only the first opening reloads', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToEnd').mockImplementation();
  await open('FeedDetail', { params: { _id: ids.feeds.noComments } });
  await write('丢掉');
  await press('关闭弹窗');
  await write('好看[666]');
  await press('发送');
  expect(server.requests(SEND)).toMatchObject([
    { body: { content: '好看[666]', comment_id: '', commentReply_id: '' } },
  ]);
  expect(texts()).toEqual(expect.arrayContaining(['1条评论', '好看']));
  expect([toasts(), isInputOpen(), server.requests(DETAIL).length]).toEqual([['发布成功！'], false, 2]);
  await advance(500);
  expect(scroll).toHaveBeenCalledTimes(1);
});

test.each([
  ['it is in view', 'viewableItemsChanged', { viewableItems: [{ index: 3 }] }],
  ['the user scrolls', 'scrollBeginDrag', { nativeEvent: {} }],
])('a long thread is followed as it is drawn, until %s', async (_case, end, event) => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToEnd').mockImplementation();
  await openWith(mine('甲'), mine('乙'), mine('丙'));
  const list = screen.UNSAFE_getByType(FlatList);
  const grow = async () => {
    fireEvent(list, 'contentSizeChange', 375, 5000);
    await advance(100);
  };
  await write('好看');
  await press('发送');
  await advance(500);
  await grow();
  expect(scroll).toHaveBeenCalledTimes(2);
  fireEvent(list, end, event);
  await advance(300);
  await grow();
  expect(scroll).toHaveBeenCalledTimes(2);
});

test('a comment that the server accepts without sending it back is fetched by a reload', async () => {
  await openWith();
  await write('你好');
  server.reply(SEND);
  server.reply(DETAIL, { comment_list: [mine('甲', '你好')], comment_count: 1 });
  await press('发送');
  expect(texts()).toEqual(expect.arrayContaining(['1条评论', '你好']));
});

test('typing redraws no comment row', async () => {
  await open('FeedDetail');
  await press(FIELD);
  const drawn = () => screen.getAllByLabelText('点赞评论').map(({ props }) => props);
  const before = drawn();
  await type(FIELD, '一个字');
  await type(FIELD, '一个字又一个字');
  drawn().forEach((props, index) => expect(props).toBe(before[index]));
});

test('the text field opens the keyboard, also after the emoji button has opened the input', async () => {
  await openWith();
  await press('表情');
  expect(screen.queryByLabelText('白眼')).not.toBeNull();
  await type(FIELD, '一');
  await press('发送');
  await press(FIELD);
  expect(screen.queryByLabelText('白眼')).toBeNull();
});

test.each([
  ["the host's gate", () => host.answer('sales.showVLimit', '0'), 0, [], true],
  ['the server', () => server.fail(SEND, { msg: '含有敏感词' }), 1, ['含有敏感词'], false],
])('a comment that %s refuses is not shown', async (_case, refuse, requests, shown, staysOpen) => {
  await openWith();
  refuse();
  await write('你好');
  await press('发送');
  expect([server.requests(SEND).length, toasts(), isInputOpen()]).toEqual([requests, shown, staysOpen]);
  expect(texts()).not.toContain('1条评论');
});

test('a refused comment comes back with its picture at the next opening for the same target, until it is sent', async () => {
  await openWith(mine('甲', '第一条'));
  server.reply(SEND, mine('新', '有图'));
  const mend = server.fail(SEND, { msg: '稍后再试' });
  host.answer('SelectImages.select', '/a.jpg');
  await write('有图');
  for (const step of ['添加图片', '发送']) await press(step);
  expect([toasts(), isInputOpen()]).toEqual([['稍后再试'], false]);

  await press('第一条');
  await type('回复 甲', '别的');
  await press('关闭弹窗');
  await press(FIELD);
  await press('关闭弹窗');
  expect(screen.UNSAFE_getByType(RCTChatInputView).props.data).toMatchObject({ hideKeyboard: true });
  await press(FIELD);
  expect(screen.getByPlaceholderText(FIELD)).toHaveDisplayValue('有图');
  expect(screen.getAllByLabelText('删除图片')).toHaveLength(1);

  mend();
  await press('发送');
  expect(server.bodies(SEND)).toHaveLength(2);
  expect(server.bodies(SEND)[1]).toEqual(server.bodies(SEND)[0]);
  await press(FIELD);
  expect(screen.getByPlaceholderText(FIELD)).toHaveDisplayValue('');
});

test('what Android’s back key closes is there again at the next opening', async () => {
  const { addEventListener } = webBackHandler;
  jest
    .spyOn(BackHandler, 'addEventListener')
    .mockImplementation(addEventListener as typeof BackHandler.addEventListener);
  await open('FeedDetail', { platform: 'android' });
  await write('写到一半');
  await setKeyboardHeight(0);
  expect(pressBackKey()).toBe(true);
  await settle();
  expect(isInputOpen()).toBe(false);
  await press(FIELD);
  expect(screen.getByPlaceholderText(FIELD).props.value).toBe('写到一半');
});

test('the dimmed area holds during an upload, and closes the input again once that has failed', async () => {
  const TOKEN = 'GET /new/qiniu/upload/token';
  await open('FeedDetail', { platform: 'android' });
  host.answer('SelectImages.select', '/a.jpg');
  host.answer('SelectImages.requestQiNiuServer', '-1');
  const release = server.hold(TOKEN);
  await write('有图');
  for (const step of ['添加图片', '发送', '关闭弹窗']) await press(step);
  expect(isInputOpen()).toBe(true);

  release();
  await settle();
  expect(screen.getAllByLabelText('删除图片')).toHaveLength(1);
  await press('关闭弹窗');
  expect([isInputOpen(), server.requests(SEND)]).toEqual([false, []]);
});

test('one deletion runs at a time, and removes the comment that it was asked for', async () => {
  await openWith(mine('甲', '第一条'), mine('乙', '第二条'));
  server.reply(DELETE);
  const release = server.hold(DELETE);
  await longPress('第一条');
  for (const step of ['删除', '删除', '关闭弹窗']) await press(step);
  await longPress('第二条');
  release();
  await settle();
  expect(server.requests(DELETE)).toMatchObject([{ query: { _id: '甲' } }]);
  expect(texts().filter((text) => text.includes('条'))).toEqual(['1条评论', '第二条']);
});

test('a failed deletion closes the menu and keeps the comment', async () => {
  await openWith(mine('甲', '第一条'));
  server.fail(DELETE);
  await longPress('第一条');
  await press('删除');
  expect([toasts(), screen.queryByText('删除')]).toEqual([['操作失败请重试！！！'], null]);
  expect(texts()).toContain('第一条');
});

test('only a comment with text is reported as copied', async () => {
  await openWith(mine('甲'), mine('乙', '第二条'));
  for (const row of [0, 1]) {
    await longPress('回复', row);
    await press('复制');
  }
  expect([toasts(), await getStringAsync()]).toEqual([['复制成功'], '第二条']);
});

test('a reply deleted in the comment detail leaves the post beneath too', async () => {
  await open('FeedDetail');
  const count = () => parseInt(texts().find((text) => text.endsWith('条评论')) ?? '', 10);
  const before = count();
  await press('查看全部评论');
  await longPress(/上色的时候记得再发一次！/);
  await press('删除');
  expect(screen.queryByText(/上色的时候/)).toBeNull();
  await press('返回');
  expect(count()).toBe(before - 1);
});

test('a like and a reply in the comment detail show on the post beneath', async () => {
  await open('FeedDetail');
  const shown = () => texts().filter((text) => /^(1\d条评论|3\d)$/.test(text));
  const before = shown();
  await press('查看全部评论');
  await press('点赞评论');
  await press(/^回复 /);
  await setKeyboardHeight(300);
  await type(/^回复 /, '同意');
  await press('发送');
  await press('返回');
  expect([before, shown()]).toEqual([
    ['13条评论', '36'],
    ['14条评论', '37'],
  ]);
});

test.each([
  [5, 5, 0],
  [6, 0, 5],
])('%i replies with a picture show %i pictures and %i links to them', async (count, pictures, links) => {
  const replyList = Array.from({ length: count }, (_, n) => ({
    _id: `r${n}`,
    comment_id: '甲',
    image_urls: [`/${n}.png`],
  }));
  await openWith({ ...mine('甲'), replyList });
  expect(screen.queryAllByLabelText('评论图片1')).toHaveLength(pictures);
  expect(screen.queryAllByText('「查看图片」')).toHaveLength(links);
  expect(texts().includes('查看全部评论')).toBe(links > 0);
  await press(links ? '「查看图片」' : '评论图片1', 1);
  expect(hostCalls('ImagePreview.preview')[0]?.slice(0, 2)).toEqual([['/1.png'], 0]);
});

test('the comment detail likes the comment and its replies by their own requests', async () => {
  await open('CommentDetail');
  await press('点赞评论');
  await press('点赞评论');
  await press('取消点赞评论', 1);
  expect(
    server.sent.filter(({ path }) => path.endsWith('/like')).map(({ method, path }) => `${method} ${path}`),
  ).toEqual([
    'POST /new/feeds/comments/like',
    'POST /new/feeds/comments/reply/like',
    'DELETE /new/feeds/comments/reply/like',
  ]);
  expect(toasts()).toEqual(['点赞成功', '点赞成功', '取消点赞成功']);
  expect(texts()).toContain('37');
});

test.each([
  ['after it, without it', []],
  ['before it, with it', [mine('新', '好看')]],
])('a new comment shows once when the reload answers %s', async (_case, reloaded) => {
  await openWith();
  server.reply(DETAIL, { comment_list: reloaded });
  server.reply(SEND, mine('新', '好看'));
  const release = reloaded.length > 0 ? undefined : server.hold(DETAIL);
  await write('好看');
  await press('发送');
  release?.();
  await settle();
  expect(texts().filter((text) => text === '好看')).toHaveLength(1);
});

test('a pull that began before a collect does not undo it', async () => {
  await openWith();
  const release = server.hold(DETAIL);
  await pullToRefresh();
  await press(/收藏$/);
  release();
  await settle();
  await press(/收藏$/);
  expect(server.requests('DELETE /new/feeds/favorites')).toHaveLength(1);
});

test('a reply and a hot mark go to their comment, wherever a reload has moved it', async () => {
  const [first, second] = [mine('甲', '一楼'), mine('乙', '二楼')];
  const reloadWith = (...comment_list: Comment[]) => {
    server.reply(DETAIL, { comment_list });
    return pullToRefresh();
  };
  server.reply('*');
  server.reply(DETAIL, { comment_list: [first, second] });
  server.reply(SEND, mine('新', '同意'));
  await open('FeedDetail', { user: 'staff' });

  await press('设为热评');
  await reloadWith(second, first);
  await press('确定');
  expect(JSON.stringify(server.sent.at(-1))).toContain('甲');

  await press('二楼');
  await reloadWith(first, second);
  await setKeyboardHeight(300);
  await type(/^回复/, '同意');
  await press('发送');
  expect(texts().join()).toMatch(/一楼.*二楼.*,新,/);
});
