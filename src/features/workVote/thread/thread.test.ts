/*
 * Runs the comment screen against a fake server, host and clock, covering voice playback, replies,
 * drafts and pictures. Requests can be held or made to fail, which lets a test act while an answer
 * is outstanding and then look at what was sent and what the field still shows. Playback tests
 * have to advance the clock, because the voice hook delays its loading and its orders.
 */
import { createAudioPlayer } from 'expo-audio';
import {
  advance,
  fire,
  fireEvent,
  host,
  open,
  ORIGIN,
  press,
  pressTwice,
  screen,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { voiceBarWidth } from './AudioView';

const COMMENT = 'POST /new/workVote/grade/feed/comment';

test('a voice bar grows from two seconds to ten', () => {
  expect([0, 1, 2, 5, 10, 60].map(voiceBarWidth)).toEqual([74, 74, 94, 124, 174, 174]);
});

test('one voice plays at a time, and none before it is ready or after the screen has closed', async () => {
  // Each voice bar creates a player of its own, so the last two results belong to the two messages
  // on this screen.
  const players = () =>
    jest
      .mocked(createAudioPlayer)
      .mock.results.slice(-2)
      .map(({ value }) => value);
  const playing = () => players().map((player) => player.playing);
  await open('WorkVoteComment');
  await press('播放语音');
  // The press above came before the sound was ready and is not made up for later. One second
  // covers the 100 ms before creation and the 800 ms of loading.
  await advance(1000);
  expect(playing()).toEqual([false, false]);

  await press('播放语音');
  await advance(100);
  // The first bar now carries the stop label, so the same play label finds the second one.
  // Starting it stops the first.
  await press('播放语音');
  await advance(100);
  expect(playing()).toEqual([false, true]);

  // An error during playback has to put the bar back to its play label, or it would look as if it
  // were still playing.
  players()[1].emit('playbackStatusUpdate', { error: 'broken' });
  await settle();
  expect(screen.queryByLabelText('停止语音')).toBeNull();

  // A play call that throws must likewise not leave the bar in its playing state.
  jest.spyOn(players()[0], 'play').mockImplementationOnce(() => {
    throw new Error('A phone call lasts.');
  });
  await press('播放语音');
  await advance(100);
  expect(screen.queryByLabelText('停止语音')).toBeNull();

  // The file is asked for again, as the network may be back.
  players()[0].emit('playbackStatusUpdate', { error: 'broken' });
  await press('播放语音');
  await advance(100);
  expect(playing()[0]).toBe(true);
  expect(players()[0].replace).toHaveBeenCalledTimes(1);
  await press('返回');
  await advance(200);
  expect(playing()[0]).toBe(false);
  expect(players()[0].release).toHaveBeenCalledTimes(1);
});

test('leaving the field ends a reply; a reply goes out once', async () => {
  await open('WorkVoteComment');
  await press(/^线条干净/);
  await type('回复 苏青鸾', '算了');
  fireEvent(screen.getByPlaceholderText('回复 苏青鸾'), 'blur');
  await settle();
  await press('评论');
  // The blur ended the reply along with its unsent text, so the press finds nothing to post.
  expect(server.requests(COMMENT)).toEqual([]);

  await press(/^线条干净/);
  await type('回复 苏青鸾', '附议');
  const release = server.hold(COMMENT);
  // Both presses fall while the request is held, and just one body may reach the server.
  await pressTwice('评论');
  release();
  await settle();
  expect(server.bodies(COMMENT)).toMatchObject([
    { replyUserId: '10007', content: '附议', image_urls: '[null]' },
  ]);
  expect(texts()).toContain('附议');
});

test.each([
  ['another text', () => type('文字点评...', '二'), '文字点评...', '二'],
  ['another target', () => press(/^线条干净/), '回复 苏青鸾', ''],
])('the answer to a comment takes away what was sent, and leaves %s', async (_, goOn, field, text) => {
  await open('WorkVoteComment');
  await type('文字点评...', '一');
  const release = server.hold(COMMENT);
  await press('评论');
  // The user goes on while the first comment is unanswered. The answer may clear the sent text but
  // not the new one; when the target was switched, the reply field must be empty and not show the
  // old text.
  await goOn();
  release();
  await settle();
  expect(screen.getByPlaceholderText(field).props.value).toBe(text);
});

test('a refused reply comes back, and ends once its text is taken out', async () => {
  const FIELD = '回复 苏青鸾';
  await open('WorkVoteComment');
  server.fail(COMMENT, { msg: '稍后再试' });
  await press(/^线条干净/);
  await type(FIELD, '附议');
  await press('评论');
  // After the refusal both the text and the person being answered are back, ready for another try.
  expect(screen.getByPlaceholderText(FIELD).props.value).toBe('附议');
  await type(FIELD, '');
  fireEvent(screen.getByPlaceholderText(FIELD), 'blur');
  await settle();
  expect(screen.queryByPlaceholderText(FIELD)).toBeNull();
});

test('a picture outlasts a cancelled pick and a failed upload, and goes by form post on Android too', async () => {
  await open('WorkVoteComment', { platform: 'android' });
  await fire('imagePicker', ['/photos/1.jpg']);
  // An empty answer from the host stands for a cancelled pick. The label pressed next shows that a
  // picture is already held.
  host.answer('SelectImages.select', '');
  await press('更换图片');

  const end = server.fail('POST /upload');
  await press('评论');
  expect(toasts()).toEqual(['上传失败，请重试或者查看网络！']);
  expect(texts()).not.toContain('正在上传');
  // The failed upload must stop the comment itself, not just its picture.
  expect(server.requests(COMMENT)).toEqual([]);

  end();
  // With the failure lifted, the held picture goes out without being picked again, and two presses
  // make one comment.
  await pressTwice('评论');
  expect(server.bodies(COMMENT)).toMatchObject([
    { content: '', image_urls: `["${ORIGIN}/cdn/${Date.now()}"]` },
  ]);
});
