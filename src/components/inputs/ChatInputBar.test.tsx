/*
 * Drives the chat input bar through a small subclass, with the host and server answered by the
 * sandbox. The tests cover sending, refusals, failed uploads, the picture limit and the change
 * between keyboard and emoji panel. The shared `sent` mock records what would be posted, and is
 * reset before each test.
 */
import {
  consoleOutput,
  fireEvent,
  host,
  hostCalls,
  lastPush,
  ORIGIN,
  press,
  screen,
  server,
  setKeyboardHeight,
  settle,
  show,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { ChatInputBar } from './ChatInputBar';

const FIELD = '写下你的评论...';
const MARK = '上传数据中。。。';
const STICKER = `${ORIGIN}/cdn/emotions_owl_kaizha_100x100_new.png`;

const sent = jest.fn();

/**
 * Supplies the two methods the bar relies on: one decides whether the user may send, the other
 * receives the finished text and picture list.
 */
class Composer extends ChatInputBar<{ mayComment?: boolean }> {
  override async _haveSubmitRight() {
    return this.props.mayComment ?? true;
  }

  override async _comment(content: string | null, images?: string[]) {
    sent(content, images);
  }
}

/**
 * Each attached picture has one delete badge, so counting badges counts pictures.
 */
const attached = () => screen.queryAllByLabelText('删除图片').length;
/**
 * One known emoji key stands for the whole panel.
 */
const showsEmoji = () => screen.queryByLabelText('白眼') !== null;

/**
 * The answer has to be set before the press that asks for it.
 */
async function addPhotos(answer: unknown) {
  host.answer('SelectImages.select', answer);
  await press('添加图片');
}

beforeEach(() => sent.mockReset());

it('sends text, emoji, a sticker and a photo, once', async () => {
  const onClickSend = jest.fn();
  await show(<Composer needShowEmotions onClickSend={onClickSend} />);
  await type(FIELD, '好看');
  // One press of the delete key removes the whole 666 emoji, which leaves the typed text and two
  // others.
  for (const key of ['白眼', '白眼', '666', '删除', '贴纸', '开扎']) await press(key);
  await addPhotos('/photos/a.jpg');
  // Not awaited, so the second press comes while the first send may still be under way. One
  // recorded call proves that it was ignored.
  fireEvent.press(screen.getByText('发送'));
  await press('发送');

  expect(sent.mock.calls).toEqual([['好看[白眼][白眼]', [STICKER, `${Date.now()}`]]]);
  expect(onClickSend).toHaveBeenCalledTimes(1);
  expect(texts()).toContain(MARK);
});

it('fetches a token even for stickers alone', async () => {
  await show(<Composer needShowEmotions />);
  // The first press finds nothing to send and gives the toast. The last sends the sticker with
  // null as its text.
  for (const key of ['发送', '贴纸', '开扎', '发送']) await press(key);

  expect(toasts()).toEqual(['请输入内容！']);
  expect(sent.mock.calls).toEqual([[null, [STICKER]]]);
  expect(server.requests('GET /new/qiniu/upload/token')).toHaveLength(1);
});

it.each([
  ['a tourist', { user: 'tourist' }, true, 'TouristLogin'],
  ['a user without a phone', { userInfo: { noBindPhone: true } }, true, 'BindPhoneInput'],
  ['a user whom the subclass refuses', {}, false, undefined],
] as const)('sends nothing for %s', async (_, who, mayComment, route) => {
  await show(<Composer needShowEmotions mayComment={mayComment} />, who);
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  await type(FIELD, '好看');
  await press('发送');

  // Undefined means that no page was pushed: a refusal by the subclass leads nowhere.
  expect(lastPush()?.name).toBe(route);
  expect(sent).not.toHaveBeenCalled();
  expect(texts()).not.toContain(MARK);
});

it('keeps text and pictures for another try when a photo fails', async () => {
  const onSendStopped = jest.fn();
  await show(<Composer needShowEmotions onSendStopped={onSendStopped} />, { platform: 'android' });
  // '-1' marks a failed upload; another answer is the key under which the picture is sent.
  host.answer('SelectImages.requestQiNiuServer', (uri: string) => (uri === '/b' ? '-1' : `key${uri}`));
  await addPhotos('/a');
  await press('贴纸');
  await press('开扎');
  await addPhotos('/b##/c');
  await press('发送');

  // The pictures are /a, the sticker, /b and /c. The toast counts from one and includes the
  // sticker, so /b is the third. The sticker needs no upload, and /c is not tried after the
  // failure.
  expect(toasts()).toEqual(['第3上传失败，请重试或者查看网络！']);
  expect(hostCalls('SelectImages.requestQiNiuServer')).toEqual([['/a'], ['/b']]);
  expect(texts()).not.toContain(MARK);
  expect(onSendStopped).toHaveBeenCalledTimes(1);

  // The index counts from zero, so 2 removes /b, and the next try sends the other three in their
  // order.
  await press('删除图片', 2);
  await press('发送');
  expect(sent.mock.calls).toEqual([[null, ['key/a', STICKER, 'key/c']]]);
});

it('lifts the mark when the subclass throws', async () => {
  sent.mockImplementation(() => JSON.parse(''));
  await show(<Composer needShowEmotions />);
  await type(FIELD, '好看');
  await press('发送');

  // `splice(0)` empties the list of logged errors while handing them over to be counted.
  expect(consoleOutput.errors.splice(0)).toHaveLength(1);
  expect(texts()).not.toContain(MARK);
});

it('takes nine pictures at most, and none from a cancelled or failed pick', async () => {
  await show(<Composer needShowEmotions />);
  await addPhotos('');
  await addPhotos(() => Promise.reject(new Error('No access')));
  expect(attached()).toBe(0);

  await addPhotos('1#2#3#4#5#6#7#8');
  await addPhotos('9');
  for (const key of ['添加图片', '贴纸', '开扎']) await press(key);

  // The host is told how many pictures still fit: nine until something is attached, then 9 - 8 =
  // 1. The fourth pick fills the bar, so the next press gives a toast without asking the host, and
  // the sticker gives the second.
  expect(hostCalls('SelectImages.select').map(([count]) => count)).toEqual([9, 9, 9, 1]);
  expect(toasts()).toEqual(['最多选择9张图片', '最多选择9张图片']);
  expect(attached()).toBe(9);
});

it.each(['ios', 'android'] as const)('trades the keyboard for a panel and back on %s', async (platform) => {
  await show(<Composer showKeyboard />, { platform });
  await setKeyboardHeight(300);
  await press('表情');
  // The keyboard going away after the emoji button leaves the panel in its place.
  await setKeyboardHeight(0);
  expect(showsEmoji()).toBe(true);

  await press('表情');
  await setKeyboardHeight(300);
  expect(showsEmoji()).toBe(false);

  // With no panel open, losing the keyboard closes the whole bar.
  await setKeyboardHeight(0);
  expect(texts()).toEqual([]);
  await press('打开表情');
  expect(showsEmoji()).toBe(true);

  host.emit('ChatInputContentChange', '好看##60');
  await settle();
  // After the host's content event, a height of zero no longer closes the bar: its send button
  // remains.
  await setKeyboardHeight(0);
  expect(texts()).toEqual(['发送']);
});
