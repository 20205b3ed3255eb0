/*
 * Runs the combined picture and video upload against the sandbox server. The cases check the
 * resulting URLs, the single token request, and what the user is shown when a video fails.
 */
import { ORIGIN, server, toasts } from '@sandbox/testing';
import { uploadPicturesAndVideos } from './uploadVideos';

const STORED = `${ORIGIN}/cdn/kept`;
const RECORDED = { path: `${ORIGIN}/web/article/1`, width: 480, height: 640 };

test('one token serves the run, a stored video is kept, and a new one is keyed height first', async () => {
  const result = await uploadPicturesAndVideos([STORED], [{ path: STORED }, RECORDED]);
  // The video is 480 wide and 640 high, yet its key ends in `640X480`, because the default road
  // swaps the two sides.
  expect(result).toEqual({ pictures: [STORED], videos: [STORED, `${ORIGIN}/cdn/${Date.now()}_640X480`] });
  expect(server.requests('GET /new/qiniu/upload/token')).toHaveLength(1);
});

test('a failed video ends the run and its overlay', async () => {
  const onProgress = jest.fn();
  server.fail('POST /upload');
  expect(await uploadPicturesAndVideos([STORED], [RECORDED], { onProgress })).toBeUndefined();
  expect(onProgress.mock.calls.flat()).toEqual([
    '开始上传图',
    '上传图中...0/1',
    '小视频上传中...',
    undefined,
  ]);
  expect(toasts()).toEqual(['小视频上传失败，请重试或者查看网络！']);
});
