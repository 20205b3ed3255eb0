/*
 * Drives whole upload runs against a simulated server and host, and judges them by the keys they
 * answer, the requests they make, the toasts and the progress texts. A run fetches a token first,
 * then stores its entries one after another, by form post on iOS and through the host on Android
 * unless the form is asked for. The cases then break a run at different points: no token, a failed
 * or slow picture, a screen that has gone, a change of user.
 */
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { advance, host, hostCalls, launch, ORIGIN, server, settle, toasts } from '@sandbox/testing';
import { uploadPicture, uploadPictures } from './uploadPictures';
import { uploadPicturesAndVideos } from './uploadVideos';

const TOKEN = 'GET /new/qiniu/upload/token';
const FORM_POST = 'POST /upload';
const FAILED = '上传失败，请重试或者查看网络！';

const pictures = ['a', 'b', 'c'].map((name) => ({ uri: `/photos/${name}.jpg` }));

it('posts only the new pictures on iOS, under keys of its own, and counts from 0', async () => {
  server.reply(TOKEN, { token: 'tk' });
  const onProgress = jest.fn();
  const sized = { uri: '/photos/a.jpg', width: 750, height: 1000 };
  // The form road builds its keys from the clock, so the expected keys hold only while the time
  // stands still. The two new pictures still get different keys, because only one has a size to
  // append.
  const now = Date.now();

  // A string counts as already stored and is passed through, while the same kind of address inside
  // an object is a local picture and gets posted.
  const stored = await uploadPictures(['kept', sized, { uri: `${ORIGIN}/cdn/sample-1` }], { onProgress });

  expect(stored).toEqual(['kept', `${now}_750X1000`, `${now}`]);
  // The kept entry takes position 0 in the count although nothing is sent for it.
  expect(onProgress.mock.calls.flat()).toEqual([
    '开始上传图',
    '上传图中...0/3',
    '上传图中...1/3',
    '上传图中...2/3',
    '上传成功！',
  ]);
  expect(server.bodies(FORM_POST)).toMatchObject([
    { key: stored?.[1], token: 'tk', file: { name: 'a.jpg', type: 'application/octet-stream' } },
    { key: stored?.[2], token: 'tk', file: { name: 'sample-1' } },
  ]);
});

it("takes the host's keys on Android, unless the form post is asked for", async () => {
  await launch({ platform: 'android' });
  // The fifth character from the end is the one before `.jpg`, so `/photos/a.jpg` becomes `key-a`.
  host.answer('SelectImages.requestQiNiuServer', (uri: string) => `key-${uri.at(-5)}`);

  expect(await uploadPictures(pictures)).toEqual(['key-a', 'key-b', 'key-c']);
  expect(await uploadPictures(['kept', { uri: '/d.jpg' }], { asUrls: true })).toEqual([
    'kept',
    `${ORIGIN}/cdn/key-d`,
  ]);
  // Each run asks for one token, even when the host does the uploading and does not use it.
  expect(server.requests(TOKEN)).toHaveLength(2);
  expect(server.requests(FORM_POST)).toHaveLength(0);

  expect(await uploadPicture({ uri: '/e.jpg' }, { formPost: true })).toBe(`${Date.now()}`);
  // Three pictures and then one went through the host; the form post added none.
  expect(hostCalls('SelectImages.requestQiNiuServer')).toHaveLength(4);
});

it.each([
  ['is refused', () => new Response('', { status: 401 })],
  ['gets a success other than 200', () => new Response(null, { status: 204 })],
  ['loses the network', () => Promise.reject(new TypeError('Network request failed'))],
])('stops at the second picture when its post %s', async (_, failure) => {
  // The request being answered is already counted, so the first post passes and the second fails.
  server.respond(FORM_POST, (_request, passOn) =>
    server.requests(FORM_POST).length === 2 ? failure() : passOn(),
  );
  const onProgress = jest.fn();

  // The run itself stops with one stored key, and `uploadPictures` turns one out of three into
  // nothing rather than hand back a partial list.
  expect(await uploadPictures(pictures, { onProgress })).toBeUndefined();
  expect(toasts()).toEqual([`第2${FAILED}`]);
  expect(onProgress).toHaveBeenLastCalledWith(undefined);
  expect(server.requests(FORM_POST)).toHaveLength(2);
});

it.each(['ios', 'android'] as const)('gives a slow picture five minutes (%s)', async (platform) => {
  await launch({ platform });
  server.hold(FORM_POST);
  // On Android the host never answers, so only the time limit can end the wait; on iOS the held
  // form post plays that part.
  host.answer('SelectImages.requestQiNiuServer', () => new Promise(() => {}));
  const upload = uploadPicture({ uri: '/a.jpg' });
  await settle();
  await advance(299_000);
  expect(toasts()).toEqual([]);

  // 299,000 and 1,000 ms add up to the 300,000 ms limit. The toast names no position because a
  // single picture uses the uncounted texts.
  await advance(1000);
  expect(await upload).toBeUndefined();
  expect(toasts()).toEqual([FAILED]);
});

it('keeps the screen on until its end, each run for itself', async () => {
  const release = server.hold(FORM_POST);
  const runs = [uploadPictures(pictures), uploadPictures(pictures)];
  await settle();
  // The last two calls belong to the runs just started. Different tags keep the run that ends
  // first from switching off the other's hold on the screen.
  const tags = jest.mocked(activateKeepAwakeAsync).mock.calls.flat().slice(-2);
  expect(new Set(tags).size).toBe(2);
  expect(deactivateKeepAwake).not.toHaveBeenCalledWith(tags[0]);
  release();
  await Promise.all(runs);
  for (const tag of tags) expect(deactivateKeepAwake).toHaveBeenCalledWith(tag);
});

it('stops without a word once the screen has gone', async () => {
  let isGone = false;
  // Progress answers `false` once the screen has gone, and the run looks at that answer before
  // each picture. The post under way still finishes, so one request is made, but the second
  // picture is never sent.
  const upload = uploadPictures(pictures, { onProgress: () => !isGone });
  const release = server.hold(FORM_POST);
  await settle();
  isGone = true;
  release();
  expect([await upload, server.requests(FORM_POST).length, toasts()]).toEqual([undefined, 1, []]);
});

// An empty message falls back to the run's own text. Offline, the client has shown its toast
// already, so the run adds none.
it.each([
  ["the server's message", () => server.fail(TOKEN, { msg: '请先登录' }), '请先登录'],
  ['a text of its own', () => server.fail(TOKEN, { msg: '' }), '图片非法上传，请联系管理员！'],
  ["the client's toast alone", () => server.goOffline(TOKEN), '当前网络不可用，请检查网络！'],
])('uploads nothing without a token, and shows %s', async (_, refuse, text) => {
  refuse();
  const onProgress = jest.fn();

  expect(await uploadPictures(pictures, { onProgress })).toBeUndefined();
  expect(toasts()).toEqual([text]);
  // The closing `undefined` clears the progress text, and no count appears because the loop was
  // never entered.
  expect(onProgress.mock.calls).toEqual([['开始上传图'], [undefined]]);
  expect(server.requests(FORM_POST)).toHaveLength(0);
});

// The last column is the request held open while the user changes: the token for the pictures, the
// file itself for the other two.
it.each([
  ['pictures', () => uploadPictures(pictures), TOKEN],
  ['an avatar', () => uploadPicture({ uri: '/a.jpg' }), FORM_POST],
  ['a video', () => uploadPicturesAndVideos([], [{ path: '/a.mp4' }]), FORM_POST],
])('answers nothing for %s once another user has signed in', async (_, upload, path) => {
  // On iOS the avatar goes by form post, which is the request held here; by default Android would
  // use the host instead.
  await launch({ platform: 'ios' });
  const release = server.hold(path);
  const stored = upload();
  await settle();
  await host.setState({ userInfo: { userId: '7' } });
  release();
  expect(await stored).toBeUndefined();
});
