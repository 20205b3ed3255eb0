/*
 * Drives the upload screens through the sandbox: fields are filled by firing the pickers' events,
 * and the outcome is read from toasts, host calls and request bodies. The tests cover the field
 * checks, the upload road on each platform, a stored step that is read and saved again, and a
 * refused video.
 */
import {
  advance,
  fire,
  hear,
  host,
  hostCalls,
  open,
  ORIGIN,
  press,
  pressAll,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const TICK = /^请确认所有照片\/视频均包含比赛编号/;
const stepPath = (name: string) => `/new/workVote/feed/${name}`;
const uploaded = expect.stringMatching(`^${ORIGIN}/cdn/`);

/**
 * The confirm button counts down from 确认(10), so its plain label exists only after ten seconds.
 */
async function confirmSave() {
  await press('保存');
  await advance(10_000);
  await press('确认');
}

/**
 * Neither item has a `uri`, unlike those in the first test.
 */
async function addMedia() {
  await fire('imagePicker', ['/photos/1.jpg']);
  await fire('cameraVideo', { path: '/videos/1.mp4' });
}

// The save before the tick adds no toast; the four after it give one each. A single space is
// enough to pass the text check.
test('the last step checks its fields in order, and only once it is ticked', async () => {
  await open('WorkVoteUploadEnd');
  await pressAll('保存', TICK, '保存');
  await type(/^添加文字描述/, ' ');
  await press('保存');
  await fire('imagePicker', [{ uri: '/1.jpg' }]);
  await press('保存');
  await fire('cameraVideo', [{ uri: '/1.mp4' }]);
  await press('保存');
  expect(toasts()).toEqual(['请填写文字描述', '请填加照片', '请填加视频', '请选择创意来源']);

  // Pressing the button during the countdown must not start an upload, and after a cancel the
  // count starts again from 10.
  await pressAll('临摹', '保存', '确认(10)');
  await advance(4000);
  await pressAll('取消', '保存');
  expect(texts()).toContain('确认(10)');
  expect(server.requests('GET /new/qiniu/upload/token')).toEqual([]);
});

test.each([
  ['ios', 1, 0],
  ['android', 0, 1],
] as const)(
  'on %s a plain path is uploaded too, by the right roads',
  async (platform, hostVideos, hostPhotos) => {
    // The table's numbers are the expected host calls for the video and for the photo: each
    // platform sends just one of the two through the host.
    await open('WorkVoteUploadNext', { platform });
    await addMedia();
    await type(/^添加文字描述/, '打雾');
    await press(TICK);
    await confirmSave();
    expect(hostCalls('UpdateVideo.updateVideo')).toHaveLength(hostVideos);
    expect(hostCalls('SelectImages.requestQiNiuServer')).toHaveLength(hostPhotos);
    expect(server.bodies(`POST ${stepPath('workFilming')}`)).toEqual([
      { _id: 'group-realism-entry-1', image_urls: [uploaded], video_url: [uploaded], content: '打雾' },
    ]);
    expect(stack()).toEqual([]);
  },
);

test('a saved step shows only once it is read, and goes back as JSON text', async () => {
  server.fail(`GET ${stepPath('workBefore')}`);
  await open('WorkVoteUpload');
  expect(texts()).not.toContain('保存');

  server.reply(`GET ${stepPath('workBefore')}`, { image_urls: ['http://a/1'], video_url: ['http://a/2'] });
  await pressAll('重试', TICK);
  // The screen is left while the POST is still held. The late answer must still announce the save,
  // but not go back a second time.
  const heard = hear('saveProgress');
  const release = server.hold(`POST ${stepPath('workBefore')}`);
  await confirmSave();
  await press('返回');
  release();
  await settle();
  expect(server.bodies(`POST ${stepPath('workBefore')}`)).toMatchObject([
    { image_urls: '["http://a/1"]', video_url: '["http://a/2"]', content: '' },
  ]);
  expect(heard.mock.calls).toEqual([[{ entryId: 'group-realism-entry-1', step: 'workBefore' }]]);
  expect(hostCalls('navigator.getBack')).toHaveLength(1);
});

test('a video that the host refuses posts nothing, and leaving then asks first', async () => {
  await open('WorkVoteUpload');
  // Any answer but 200 counts as a refusal.
  host.answer('UpdateVideo.updateVideo', 500);
  await addMedia();
  await press(TICK);
  await confirmSave();
  expect(toasts()).toEqual(['第2上传失败，请重试或者查看网络']);
  expect(server.requests(`POST ${stepPath('workBefore')}`)).toEqual([]);

  await press('返回');
  expect(texts()).toContain('放弃修改？');
  await press('放弃');
  expect(stack()).toEqual([]);
});
