/*
 * Drives the photo screen through a simulated host and server, from picking pictures to entering
 * the app. The tests cover the limit of six pictures, a failed upload and a missing phone number.
 */
import { host, hostCalls, lastPush, open, press, screen, server, toasts } from '@sandbox/testing';

const POST = 'PUT /new/feeds/buyerShow';
const PUBLISH = '发布，进入Quorlin';

/**
 * The host's answer has to be in place before the press that opens the picker. Several paths are
 * joined with `##`.
 */
async function pick(answer: string, cell = '添加图片') {
  host.answer('SelectImages.select', answer);
  await press(cell);
}

test('the picker is asked for the room left, and not at all when there is none', async () => {
  await open('GuidePhoto', { platform: 'android' });
  await pick('');
  await press(PUBLISH);
  expect(server.sent).toEqual([]);

  await pick('/1##/2##/3##/4');
  await pick('/5##/6');
  await pick('/7', '查看图片');
  // Six cells are free at first, and still after a pick that adds nothing; four pictures then
  // leave 2. The press on a full grid asks for none, so there is no fourth call.
  expect(hostCalls('SelectImages.select')).toEqual([[6], [6], [2]]);

  // Positions count from 0, so this removes `/2`.
  await press('删除图片', 1);
  host.answer('SelectImages.requestQiNiuServer', 'key');
  await press(PUBLISH);
  expect(hostCalls('SelectImages.requestQiNiuServer').flat()).toEqual(['/1', '/3', '/4', '/5', '/6']);
  expect(server.requests(POST)[0]?.body).toEqual({
    type: '2',
    showType: '2',
    image_urls: Array(5).fill('key'),
  });
  expect(hostCalls('navigator.reset')).toEqual([['MainFans']]);
});

test('an upload that the storage refuses posts nothing and keeps the pictures', async () => {
  await open('GuidePhoto', { platform: 'ios' });
  await pick('http://127.0.0.1/cdn/sample-1');
  server.fail('POST /upload', { status: 401 });
  await press(PUBLISH);
  expect(toasts()).toEqual(['第1上传失败，请重试或者查看网络！']);
  expect(server.requests(POST)).toEqual([]);
  // The progress display must go after a failure too, or it would stay over the pictures.
  expect(screen.queryByTestId('loading')).toBeNull();
  expect(screen.getAllByTestId('picked-picture')).toHaveLength(1);
});

test('a user without a phone is sent to bind one first', async () => {
  await open('GuidePhoto', { userInfo: { noBindPhone: true, phonenum: undefined } });
  host.followNavigation = false;
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  await pick('/1');
  await press(PUBLISH);
  expect(lastPush()?.name).toBe('BindPhoneInput');
  // The phone check comes before the upload, so not even a picture has been sent.
  expect(server.sent).toEqual([]);
});
