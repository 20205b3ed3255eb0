/*
 * Drives the chat screen against the sandbox server and checks what the user sees, what is sent
 * and which toasts or alerts come up. Most tests open the page, bend the server's answers with
 * `hold`, `fail`, `reply` or `respond`, and then type and press, so the order of those calls
 * decides which race is played. The alert spy and `AppState` are shared by all tests and reset
 * before each one. The last test needs no screen: it calls `pictureBox` directly.
 */
import { Alert, AppState, ScrollView, type AlertButton } from 'react-native';
import { store } from '@/app/store/store';
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';
import {
  advance,
  fire,
  fireEvent,
  hear,
  host,
  lastPush,
  longPress,
  open,
  press,
  pressTwice,
  pullToRefresh,
  resizeContent,
  screen,
  scrollTo,
  server,
  settle,
  texts,
  toasts,
  type,
  watchForeground,
} from '@sandbox/testing';
import { pictureBox } from './messageRules';

const LIST = 'GET /new/chat/data/list';
const SEND = 'PUT /new/chat/data/send';
const CHECK = 'GET /new/hxMsg/send/message/userInfo/check';
const INPUT = '请输入消息...';
const OLDEST = '你好，在图库看到你的水彩玫瑰，很喜欢。';
const NEWEST = '看看这版，叶子我收小了一点。';

const alert = jest.spyOn(Alert, 'alert');
/**
 * Only writes the property and emits no change event, so it reaches code that reads `currentState`
 * at that moment; a real return to the app is played by `watchForeground`.
 */
const setAppState = (currentState: string) => Object.assign(AppState, { currentState });
beforeEach(() => {
  alert.mockClear();
  setAppState('active');
});

/**
 * Finds the field by its idle placeholder. While a text is being sent the placeholder differs and
 * this throws, so settle first.
 */
const typed = () => screen.getByPlaceholderText(INPUT).props.value;

/**
 * Presses a button of the latest alert. A label that is not there does nothing, and the test then
 * fails only at its next expectation.
 */
async function answerAlert(text: string) {
  const buttons = alert.mock.lastCall?.[2] as AlertButton[];
  buttons.find((button) => button.text === text)?.onPress?.();
  await settle();
}

test('a failed page keeps the chat as it is, and a pull asks again', async () => {
  let mend = server.fail(LIST, { msg: '稍后再试' });
  await open('Chat');
  expect(toasts()).toEqual(['稍后再试']);
  expect(texts()).toContain('发送');

  mend();
  await pullToRefresh();
  expect(texts()).toContain(NEWEST);

  // A failed pull must not pass for the end of the chat: the link to the history may show only
  // after a pull has really brought the oldest message.
  mend = server.fail(LIST);
  await pullToRefresh();
  expect(texts()).toContain(NEWEST);
  expect(texts()).not.toContain('查看更多聊天记录');

  mend();
  await pullToRefresh();
  expect(texts()).toContain(OLDEST);
  await press('查看更多聊天记录');
  expect(lastPush()).toEqual({
    name: 'ChatHistory',
    params: { userId: ids.users.master, nickname: '苏青鸾' },
  });
});

// With 2000 of content in a list of 600 the end lies at 2000 − 600 = 1400. The first reader is
// there and must be taken to the new end when the list shrinks to 300; the second is 500 above it
// and must stay.
test.each([
  [1400, 1],
  [900, 0],
])(
  'scrolled to %d of 2000, a list that the keyboard shortens turns to its end %d times',
  async (top, turns) => {
    await open('Chat');
    const list = screen.UNSAFE_getByType(ScrollView);
    const layOut = (height: number) => fireEvent(list, 'layout', { nativeEvent: { layout: { height } } });
    layOut(600);
    fireEvent(list, 'contentSizeChange', 375, 2000);
    await scrollTo(top);
    // Lets the movements of the opening run out before the spy starts to count.
    await advance(1000);
    // Spying again on a method that is already spied on gives back the same spy, so the calls of
    // earlier tests have to be cleared.
    const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd').mockClear();
    layOut(300);
    // Rows that are drawn on the way up change the height.
    await resizeContent(2100);
    await advance(1000);
    expect(scrollToEnd).toHaveBeenCalledTimes(turns);
  },
);

// The first ' 好 ' must go out trimmed, and the equal '好' after it is a message of its own, not a
// repeat to be dropped.
test('every text goes out once by each press, after the one before it', async () => {
  await open('Chat');
  const releases: (() => void)[] = [];
  for (const text of [' 好 ', '好', '周六见']) {
    releases.push(server.hold(SEND));
    await type(INPUT, text);
    await pressTwice('发送');
  }
  expect(screen.getByLabelText(INPUT)).toHaveProp('placeholder', '发送中…');
  await type(INPUT, '还有');
  // Three texts have been pressed, but the second waits for the reply to the first, so the server
  // has seen one request.
  expect(server.bodies(SEND)).toHaveLength(1);
  releases.forEach((release) => release());
  await settle();
  // An array matches only at equal length, so this also proves that the second tap of each double
  // press sent nothing.
  expect(server.bodies(SEND)).toMatchObject([
    {
      targetId: ids.users.master,
      message_type: '0',
      content: '好',
      ext: expect.stringMatching(/from_avatar/),
    },
    { content: '好' },
    { content: '周六见' },
  ]);
  expect(typed()).toBe('还有');
});

/**
 * The app sees the same 502 in both cases, so only the list can tell whether the message arrived.
 * `passOn` is awaited first so that a taken message is stored before the app looks for it.
 */
const loseReply = (isTaken: boolean) =>
  server.respond(SEND, async (_request, passOn) => {
    if (isTaken) await passOn();
    return new Response('', { status: 502 });
  });

/** The user has said this in that chat before. */
const EARLIER = '好，到时候约。';

// The chat already shows this text once. If the server took the message it stands there twice and
// the field is empty; if not, the old one must not count as the delivery, and the text returns to
// the field.
test.each([
  ['taken it', true, '', 2],
  ['not got it', false, EARLIER, 1],
])('a message whose reply is lost, when the server has %s', async (_, isTaken, left, count) => {
  await open('Chat', { params: { userId: ids.users.freelancer } });
  loseReply(isTaken);
  await type(INPUT, EARLIER);
  await press('发送');
  expect([typed(), texts().filter((text) => text === EARLIER).length]).toEqual([left, count]);
});

// The message shows without the narrow space U+2006 between the syllables. `findDelivered`
// compares whole strings, so the text it looks for must lack that space too, or the message would
// seem lost.
test('pinyin for which no words were chosen is found again after a lost reply', async () => {
  await open('Chat', { params: { userId: ids.users.freelancer } });
  loseReply(true);
  await type(INPUT, 'zai\u2006ma');
  await press('发送');
  expect([typed(), texts().includes('zaima')]).toEqual(['', true]);
});

// Looking for the message would fail offline as well, and must not add a second toast.
test('without a network the user is told once, and keeps the text', async () => {
  await open('Chat');
  server.goOffline();
  await type(INPUT, '在吗');
  await press('发送');
  expect([typed(), toasts().length]).toEqual(['在吗', 1]);
});

test('of two equal messages the first does not pass for the second, whose reply is lost', async () => {
  await open('Chat');
  const release = server.hold(SEND);
  for (const _time of [1, 2]) {
    await type(INPUT, '在吗');
    await press('发送');
  }
  // Set while the first request is already under way, so that the loss falls on the second. The
  // first message then has to count as held, or `findDelivered` would take it for the second and
  // the text would be gone.
  loseReply(false);
  release();
  await settle();
  expect(typed()).toBe('在吗');
});

// With nothing held, `findDelivered` searches the whole page and would match the old message. A
// list that came without its messages therefore must not be used as proof of delivery.
test('no earlier message passes for a lost one that the list may lack', async () => {
  const mend = server.reply(LIST);
  await open('Chat', { params: { userId: ids.users.freelancer } });
  mend();
  loseReply(false);
  await type(INPUT, EARLIER);
  await press('发送');
  expect(typed()).toBe(EARLIER);

  await fire('onChatRead');
  // The message is stored, but the reply is a bare success that does not carry it. The list may
  // lack it from then on, and it must not pass for the equal text that is lost next.
  const endSilence = server.respond(SEND, async (_request, passOn) => {
    await passOn();
    return Response.json({ code: 0 });
  });
  await press('发送');
  endSilence();
  expect(typed()).toBe('');
  await type(INPUT, EARLIER);
  await press('发送');
  expect(typed()).toBe(EARLIER);
});

// Both pages stay open with a field and buttons each; the index -1 picks the last match, which is
// the upper page.
test('what was sent in a second chat with the same partner is in the first one too', async () => {
  for (const _ of [1, 2]) await open('Chat', { params: { userId: ids.users.freelancer } });
  await type(INPUT, '周六见', -1);
  await press('发送', -1);
  await press('返回', -1);
  await advance(1000);
  expect(texts()).toContain('周六见');
});

/** Few enough messages that all are drawn. */
const SHORT = { params: { userId: ids.users.freelancer } };

/**
 * Writes straight into the server's data and tells the app nothing, so an open chat learns of it
 * only by a reload. If either user is missing, nothing is written.
 */
function partnerWrites(content: string) {
  const [partner, viewer] = [ids.users.freelancer, ids.users.fan].map((id) => server.world.users.get(id));
  if (partner && viewer) server.world.chats.add(partner, viewer, { kind: 0, content });
}

/**
 * Keeps the order on screen and any repeats, so one comparison checks the order and that no text
 * is drawn twice.
 */
const inOrder = (...expected: string[]) => texts().filter((text) => expected.includes(text));

test('an open chat shows what the partner writes: on the return to the app, and before the own answer', async () => {
  const returnToApp = watchForeground();
  await open('Chat', SHORT);
  partnerWrites('在吗？');
  await returnToApp();
  expect(texts()).toContain('在吗？');

  // Nothing announces this message. The answer that follows has to bring it in, and place it
  // before itself.
  partnerWrites('我到杭州了');
  await type(INPUT, '刚下班');
  await press('发送');
  const talk = [EARLIER, '在吗？', '我到杭州了', '刚下班'];
  expect(inOrder(...talk)).toEqual(talk);
});

test('what the partner writes while the app is away stays unread until the return', async () => {
  const returnToApp = watchForeground();
  await open('Chat', SHORT);
  setAppState('background');
  const release = server.hold(SEND);
  await type(INPUT, '刚下班');
  await press('发送');
  partnerWrites('在吗？');
  // Neither this event nor the reply to the held message may bring in the partner's text while the
  // app is in the background.
  await fire('onChatRead');
  release();
  await settle();
  expect(inOrder('在吗？', '刚下班')).toEqual(['刚下班']);

  // An iPhone's notices cover only a part of the chat.
  setAppState('inactive');
  await fire('onChatRead');
  expect(inOrder('在吗？', '刚下班')).toEqual(['刚下班', '在吗？']);
  partnerWrites('我到杭州了');
  await returnToApp();
  expect(texts()).toContain('我到杭州了');
});

// The same empty list means two things here: after an answer it is a list that lags behind, and
// the answers stay; after `onChatCleared` it is the truth, and they go. A reload that fails after
// a message was taken shows no toast.
test('answers outlast reloads that lack them or fail, but not the clearing of the chat', async () => {
  await open('Chat', SHORT);
  const endLag = server.reply(LIST, { list: [] });
  for (const answer of ['一', '二']) {
    await type(INPUT, answer);
    await press('发送');
  }
  endLag();
  server.goOffline(LIST);
  await type(INPUT, '三');
  await press('发送');
  expect([inOrder('一', '二', '三'), toasts()]).toEqual([['一', '二', '三'], []]);

  server.reply(LIST, { list: [] });
  await fire('onChatCleared');
  expect(inOrder('一', '二', '三')).toEqual([]);
});

// With 19 later messages the sent one is the twentieth from the end and keeps its place before
// them. With 20 it is the twenty-first, and the list goes on without it.
test.each([
  [19, ['三', '后来']],
  [20, ['后来']],
])('a sent message whose reload failed, and %d later ones', async (count, order) => {
  await open('Chat', SHORT);
  const mend = server.goOffline(LIST);
  await type(INPUT, '三');
  await press('发送');
  mend();
  // The count starts at 0, so '后来' is the oldest of the later messages and comes right after '三'
  // when both are shown.
  times(count, (n) => partnerWrites(n ? `第${n}条` : '后来'));
  await fire('onChatRead');
  // Without a layout the list draws 20 rows.
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { height: 600 } } });
  await resizeContent(1000);
  await advance(100);
  expect(inOrder('三', '后来')).toEqual(order);
});

test('whoever leaves before a message is taken tells the list of chats again', async () => {
  await open('Chat');
  const release = server.hold(SEND);
  await type(INPUT, '周六见');
  await press('发送');
  // Listens only from here on, so the count holds the notice on leaving and the one after the late
  // reply, and nothing from the opening.
  const heard = hear('onChatRead');
  await press('返回');
  await advance(1000);
  expect(heard).toHaveBeenCalledTimes(1);
  release();
  await settle();
  expect(heard).toHaveBeenCalledTimes(2);
});

test('a message that a reload brings before its own reply keeps its place', async () => {
  await open('Chat', SHORT);
  const release = server.hold(SEND);
  await type(INPUT, '周六见');
  await press('发送');
  partnerWrites('好嘞');
  await fire('onChatRead');
  // The reload after the reply fails, so the order rests on what the chat already holds. The reply
  // must find its message there and not append it again below '好嘞'.
  server.fail(LIST);
  release();
  await settle();
  expect(inOrder('周六见', '好嘞')).toEqual(['周六见', '好嘞']);
});

// The pull for older messages and the reload are under way together, and neither may discard what
// the other brings. The answer's own reload must not cut the list back to the newest messages
// either.
test('older messages come in beside a reload, and outlast an answer', async () => {
  await open('Chat');
  const release = server.hold(LIST);
  await pullToRefresh();
  await fire('onChatRead');
  release();
  await settle();
  expect(texts()).toContain(OLDEST);
  await type(INPUT, '就用这一版');
  await press('发送');
  expect(texts()).toContain(OLDEST);
});

test('a chat that closes above leaves the older messages, and the reader among them', async () => {
  await open('Chat');
  await pullToRefresh();
  const list = screen.UNSAFE_getByType(ScrollView);
  fireEvent(list, 'layout', { nativeEvent: { layout: { height: 600 } } });
  fireEvent(list, 'contentSizeChange', 375, 2000);
  await advance(1000);
  // Far above the end at 2000 − 600 = 1400, so neither the reload nor the 55 of new height may
  // move the reader.
  await scrollTo(100);
  const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd').mockClear();
  await fire('onChatRead');
  await resizeContent(2055);
  await advance(1000);
  expect(texts()).toContain(OLDEST);
  expect(scrollToEnd).not.toHaveBeenCalled();
});

// After the answer the end lies at 2055 − 600 = 1455. The position alone does not decide: at 1300
// the list still turns to the end if it got there by itself, but not if a drag began before.
test.each([
  ['is on its way to it', 1410, undefined],
  ['lost some height under way', 1300, undefined],
  ['has been dragged away', 1300, 'scrollBeginDrag'],
  ["was sent to its top by a tap on an iPhone's clock", 0, 'scrollToTop'],
])(
  'after an answer a reload shows the end, unless the user has left it: a list that %s',
  async (_, top, leave) => {
    await open('Chat');
    const list = screen.UNSAFE_getByType(ScrollView);
    fireEvent(list, 'layout', { nativeEvent: { layout: { height: 600 } } });
    fireEvent(list, 'contentSizeChange', 375, 2000);
    await scrollTo(1400);
    // Holds back the reload that follows the answer, so that the list has moved before the new
    // page arrives.
    const release = server.hold(LIST);
    await type(INPUT, '就用这一版');
    await press('发送');
    fireEvent(list, 'contentSizeChange', 375, 2055);
    await advance(1000);
    // Has to come before the scroll, as the event tells whose movement the new position is.
    if (leave) fireEvent(list, leave);
    await scrollTo(top);
    const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd').mockClear();
    release();
    await advance(1000);
    expect(scrollToEnd.mock.calls.length > 0).toBe(!leave);
  },
);

// Two texts are refused while a third is being typed. The third stays in the field, and each
// successful send then brings back the next refused one, oldest first: '三' goes and '一' appears,
// '一' goes and '二' appears.
test('refused texts come back one by one, and never over a newer one', async () => {
  await open('Chat');
  const mend = server.fail(SEND, { msg: '' });
  const releases: (() => void)[] = [];
  for (const text of ['一', '二']) {
    releases.push(server.hold(SEND));
    await type(INPUT, text);
    await press('发送');
  }
  await type(INPUT, '三');
  releases.forEach((release) => release());
  await settle();
  expect([toasts(), typed()]).toEqual([['发送失败', '发送失败'], '三']);

  mend();
  const shown: unknown[] = [];
  for (const _text of ['三', '一']) {
    await press('发送');
    shown.push(typed());
  }
  expect(shown).toEqual(['一', '二']);

  await press('返回');
  await advance(200);
  // The text still waiting belongs to its chat: another partner's field stays empty, and the first
  // chat shows it again when reopened.
  await open('Chat', { params: { userId: ids.users.fan } });
  expect(typed()).toBe('');
  await open('Chat');
  expect(typed()).toBe('二');
  await press('发送');
  expect([server.bodies(SEND).at(-1)?.content, typed()]).toEqual(['二', '']);
});

test('a refused text waits for its own user', async () => {
  await open('Chat');
  server.fail(SEND);
  await type(INPUT, '只给你看');
  await press('发送');
  // Kept before the account changes, so that the same user can come back in the second round.
  const { userInfo } = store.state.app;
  const shown: unknown[] = [];
  for (const user of [{ userId: ids.users.otherFan }, userInfo]) {
    host.closeAll();
    await host.setState({ userInfo: user });
    await open('Chat');
    shown.push(typed());
  }
  expect(shown).toEqual(['', '只给你看']);
});

// The refusal is made in the app: the toast is all that happens, and no send request leaves.
test.each([
  [{ user: 'tattooist', userInfo: { annual: { annual: 1 } } }, '您需先通过实名认证才可发起私信'],
  [{ params: {} }, '参数错误'],
] as const)('%j may not send', async (options, refusal) => {
  await open('Chat', options);
  await type(INPUT, '你好');
  await press('发送');
  expect([toasts(), server.requests(SEND)]).toEqual([[refusal], []]);
});

// One row for each step of `uploadChatPicture`. Either failure has its own toast and yields no
// address, so nothing is sent and the row for the picture under way disappears.
test.each([
  ['GET /new/qiniu/upload/token', '获取上传凭证失败'],
  ['POST /upload', '上传失败，请重试'],
])('a picture is not sent when %s fails', async (request, text) => {
  await open('Chat', { platform: 'ios' });
  host.answer('SelectImages.select', [{ uri: '/photos/arm.jpg' }]);
  server.fail(request);
  await press('发送图片');
  expect([toasts(), server.requests(SEND)]).toEqual([[text], []]);
  expect(texts()).not.toContain('图片发送中...');
});

// The rows follow the branches of `showWeChatAlert` in order. Only the last one shows an id, and
// only that is reported.
test.each([
  [{ v: 2, wxNum: 'ink' }, '对方未实名认证，无法公开联系方式', 0],
  [{ v: 1, wxNum: 'ink', limitWx: 1 }, '请明天再次尝试', 0],
  [{ v: 1 }, '对方未留下微信号', 0],
  [{ v: 1, wxNum: 'ink', userId: 7 }, 'ink', 1],
])('the WeChat row answers the check %j', async (check, message, reports) => {
  server.reply(CHECK, check);
  await open('Chat');
  await press('添加我的微信');
  // The empty objects match anything, so the title and the buttons are left open here.
  expect(alert.mock.lastCall).toMatchObject([{}, message, {}, { cancelable: true }]);
  expect(server.requests('POST /new/users/statistics/personal/action')).toHaveLength(reports);
});

test("a failed partner check, or yesterday's, is run again at the tap, and never passes for a refusal", async () => {
  const leaveAndReturn = watchForeground();
  const mend = server.fail(CHECK, { msg: '查询失败' });
  await open('Chat');
  await press('添加我的微信');
  expect([toasts(), alert.mock.calls]).toEqual([['查询失败'], []]);
  mend();
  // Keeps the check waiting until another page lies on top; its answer must then raise no alert.
  const release = server.hold(CHECK);
  await press('添加我的微信');
  await open('AboutUs');
  release();
  await settle();
  // Over another page it would use up a view that nobody waits for.
  expect(alert.mock.calls).toEqual([]);
  await press('返回');
  await press('添加我的微信');
  expect(alert.mock.lastCall?.[0]).toBe('纹身师微信号');

  // 24 × 3,600,000 ms is one day, after which the kept answer no longer counts and the tap has to
  // ask again.
  await leaveAndReturn(24 * 3_600_000);
  server.reply(CHECK, { v: 1 });
  await press('添加我的微信');
  expect(alert.mock.lastCall?.[1]).toBe('对方未留下微信号');
});

// `senderOf` takes the shop from the message when `from` is a bare id: `company._id` 12 becomes
// '12', while a `companyId` of '0' means no shop.
test('a card from a bare id reads its shop from the message', async () => {
  const card = { from: 77, payload: { ext: { message_type: 109 } } };
  server.reply(LIST, {
    list: [
      { ...card, company: { _id: 12 } },
      { ...card, companyId: '0' },
    ],
  });
  await open('Chat');
  // The cards stand on screen in the reverse of the answer's order, so index 0 is the one with
  // '0'.
  await press('查看店铺地址', 0);
  expect(toasts()).toEqual(['该纹身师还没有创建店铺']);
  await press('查看店铺地址', 1);
  expect(lastPush()).toEqual({ name: 'RNShop', params: { companyId: '12' } });
});

test('a message goes only when the server has deleted it', async () => {
  await open('Chat');
  const mend = server.fail('DELETE /new/chat/single/data', { msg: '' });
  await longPress(NEWEST);
  await answerAlert('删除');
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['删除失败', '请稍后重试']);
  mend();
  await longPress(NEWEST);
  await answerAlert('删除');
  expect(texts()).not.toContain(NEWEST);
  // Three alerts in all: the question, the failure, and the question again.
  expect(alert.mock.calls.map((call) => call[3])).toEqual(Array(3).fill({ cancelable: true }));
});

// In a window of 400 a sized picture is 400 × 0.35 = 140 wide, and 700X1400 makes it 140 × 1400 /
// 700 = 280 high. The size must be followed by a dot or the end, so '?x' falls back to 150 by 150,
// as a zero side does.
test.each([
  ['a/1_700X1400', 140, 280],
  ['a/1_700X350.jpg', 140, 70],
  ['a/1_700X350?x', 150, 150],
  ['a/1_0X0', 150, 150],
])('the picture %s is %d by %d', (url, width, height) => {
  expect(pictureBox(url, 400)).toEqual({ width, height });
});
