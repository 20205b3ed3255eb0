import dayjs from 'dayjs';
import { Alert } from 'react-native';
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';
import {
  fire,
  hear,
  host,
  lastPush,
  longPress,
  open,
  press,
  pullToRefresh,
  reachEnd,
  server,
  settle,
  texts,
  toasts,
  watchForeground,
} from '@sandbox/testing';
import { roomTime } from './roomRules';

const ROOMS = 'GET /new/chat/room/list';

const ago = (seconds: number) => dayjs().subtract(seconds, 'second').format('YYYY-MM-DD HH:mm:ss');

test.each([
  [-500, /^刚刚$/],
  [59, /^刚刚$/],
  [60, /^1分钟前$/],
  [3600, /^1小时前$/],
  [7 * 86_400 - 1, /^6天前$/],
  [7 * 86_400, /^[1-9]\d?\/[1-9]\d?$/],
])('a room last used %d seconds ago reads %s', (seconds, text) => {
  expect(roomTime(ago(seconds))).toMatch(text);
});

test('a room shows its other side, and comes back when its deletion fails', async () => {
  const room = { fromUser: { userId: 1, nickname: '甲' }, toUser: { userId: 2, nickname: '乙' } };
  server.reply(ROOMS, {
    list: [{ ...room, from: Number(ids.users.fan), unReadNumber: 100 }, { ...room, from: 1 }, {}],
  });
  server.fail('DELETE /new/chat/data/clean');
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons?.[1]?.onPress?.());
  await open('ChatConversation');
  await longPress('乙');
  await settle();
  expect(server.requests('DELETE /new/chat/data/clean')[0]?.query.targetId).toBe('2');
  expect(server.requests(ROOMS)).toHaveLength(2);
  expect([texts(), toasts()]).toEqual([['私信列表', '乙', '99+', '甲', '未知用户'], []]);
});

const pagesOfRooms = () => server.requests(ROOMS).map(({ query }) => [query.index, query.limit].join('+'));

function serveRooms() {
  const rooms = times(90, (n) => (n === 3 ? null : { from: 1, fromUser: { userId: n } }));
  server.reply(ROOMS, ({ query }) => {
    const [index, limit] = [Number(query.index), Number(query.limit)];
    // A server may send fewer than it is asked for.
    return { list: rooms.slice(index, index + Math.min(limit, 50)) };
  });
}

test('the return to the app loads the chats again, and further pages follow', async () => {
  const leaveAndReturn = watchForeground();
  serveRooms();
  await open('ChatConversation');
  await leaveAndReturn();
  await reachEnd();
  expect(pagesOfRooms()).toEqual(['0+20', '0+21', '21+20']);
});

test('a message that comes in takes no rows away, and further pages follow', async () => {
  serveRooms();
  await open('ChatConversation');
  await reachEnd();
  await fire('onChatRead');
  await reachEnd();
  await fire('onChatRead');
  await reachEnd();
  await pullToRefresh();
  expect(pagesOfRooms()).toEqual(['0+20', '20+20', '0+41', '41+20', '0+62', '50+20', '0+20']);
});

test('the partner page works without its profile, and reports what the engine answers', async () => {
  server.fail('GET /new/users');
  await open('ChatUser', { params: { userInfo: { userId: 10007, nickname: '青鸾', sector: 30, v: 1 } } });
  expect(texts()).toEqual(expect.arrayContaining(['青鸾', '实名认证']));
  const cleared = hear('onChatCleared');

  await press('清空聊天信息');
  host.answer('HXUtils.deleteConversation', () => Promise.reject(new Error('engine')));
  await press('清空聊天信息');
  await press('加入黑名单');
  expect(toasts()).toEqual(['已清空聊天记录', '清空失败请重试！！！', '操作成功']);
  expect(cleared).toHaveBeenCalledTimes(1);
  expect(texts()).toContain('移出黑名单');
});

test.each([
  ['https://a.example/p?a=1&feedId=42', '42'],
  ['https://a.example/p?feedId=42?b', ''],
])('the article at %s has the id "%s"', async (jump, _id) => {
  server.reply('GET /new/hx/officialFeed/history/list', {
    list: [{ payload: { ext: { title: '护理', jump } } }],
  });
  await open('ChatArticleList');
  await press('护理');
  expect(lastPush()).toMatchObject({ name: 'webViewArticle', params: { url: jump, _id } });
});
