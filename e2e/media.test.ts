/*
 * Plays, records, picks and reports videos and pictures, with a browser standing in for the phone
 * and its camera. Some tests first change the seeded world, for instance who wrote a video, and
 * must do so before the screen opens and loads it. Playback is judged by the state of the video
 * element itself, through one polling helper. Uploads and comments are judged by the requests the
 * page sends, so those listeners are attached before the first tap.
 */
import { ids } from '@sandbox/seed/ids';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const PILL = '说点什么吧…';
const FIELD = '点击此处说两句…';

/**
 * Hidden videos are left out because evaluate refuses a locator that matches more than one
 * element.
 */
const videoOf = (phone: Phone, selector = 'video') => phone.page.locator(selector).filter({ visible: true });

async function expectPlaying(video: ReturnType<typeof videoOf>, playing = true) {
  // Playwright runs this function inside the browser, so it cannot use variables of the test. A
  // video still at time 0 counts as not playing, even when it is not paused.
  const isPlaying = (element: HTMLVideoElement) => !element.paused && element.currentTime > 0;
  await expect.poll(() => video.evaluate(isPlaying)).toBe(playing);
}

test('a viewer likes and collects a video, and answers a reply under its comment', async ({
  phone,
  sandbox,
}) => {
  const { feeds } = sandbox.world;
  // splice(0) empties the rich feed's list and returns what was in it, so the comments are moved
  // to the video and not copied.
  feeds.get(ids.feeds.video).comment_list = feeds.get(ids.feeds.rich).comment_list.splice(0);
  await phone.open('PlayVideoDetail');
  await expectPlaying(videoOf(phone));
  await phone.tap('点赞');
  await expect(phone.label('取消点赞')).toBeVisible();
  await phone.tap('收藏');
  await phone.see('已收藏');

  await phone.tap('评论');
  await phone.tap('是个狠人');
  await expect(phone.field(/^回复 /)).toBeInViewport({ ratio: 1 });
  await phone.field(/^回复 /).fill('确实');
  await phone.tap('表情');
  await expect(phone.label('白眼')).toBeInViewport();
  await phone.tap('发送', -1);
  await expect(phone.field(/^回复 /)).toHaveCount(0);
  // A list given to toHaveText checks number and order, so the new reply has to stand between the
  // two older comments and not at the end.
  await expect(phone.text(/^(一起蹲|确实|我的也是在墨斋.+)$/)).toHaveText(['一起蹲', '确实', /墨斋/]);
});

test('a held recording stops by itself, loops and is confirmed; the album picks through the host', async ({
  phone,
}) => {
  await phone.open('Accuse');
  await phone.openOver('CameraVideo', { right: true, max: 1 });
  await expectPlaying(videoOf(phone));
  await phone.label('录制').hover();
  await phone.page.mouse.down();
  await expect(phone.label('录制进度')).toBeVisible();
  // The mouse button is still down here, so a looping playback shows that the recording ended
  // without a release.
  await expectPlaying(videoOf(phone, 'video[loop]'));
  await phone.page.mouse.up();
  await phone.tap('保存');
  await phone.expectScreen('Accuse');

  await phone.openOver('CameraVideo', { right: true, max: 1 });
  for (const target of ['相册', '示例视频', '完成']) await phone.tap(target);
  await phone.expectScreen('Accuse');
});

test('pictures chosen in the picker, and one shot from its tile, reach the form and are uploaded', async ({
  phone,
}) => {
  let uploads = 0;
  phone.page.on('request', (request) => request.url().endsWith('/cdn/upload') && (uploads += 1));
  await phone.open('Accuse');
  await phone.openOver('ImagePicker', { max: 9, take: true });
  // The second tap on photo 1 takes it out again: 1, 2, 3 becomes 2, 3, and photo 3 moves up from
  // number 3 to number 2.
  for (const photo of [1, 2, 3, 1]) await phone.tap(`照片 ${photo}`);
  await expect(phone.label('照片 3')).toHaveText('2');
  await phone.tap(/^2 \/ 9/);
  await expect(phone.label('删除图片')).toHaveCount(2);

  await phone.openOver('ImagePicker', { max: 9, take: true });
  await phone.tap('拍照');
  await expectPlaying(videoOf(phone));
  await phone.tap('拍照');
  await expect(phone.page.getByAltText('照片预览')).toBeVisible();
  await phone.tap('保存');
  await expect(phone.label('删除图片')).toHaveCount(3);

  await phone.tap('垃圾广告');
  await phone.field(/^请详细描述/).fill('有图为证');
  await phone.tap('提交');
  await phone.expectToast('举报成功！');
  // Two picked pictures and one shot make three. The count is read once and not polled, so the
  // requests must have gone out before the toast.
  expect(uploads).toBe(3);
});

test('a refused camera says so, and leaves a way back', async ({ phone }) => {
  await phone.open('ImagePicker');
  // Replaced after the screen opens, since a page load would bring back the browser's own
  // function, and before the tap that asks for the camera.
  await phone.page.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new Error('denied'));
  });
  await phone.tap('拍照');
  await phone.see('请求相机权限');
  // Without a camera, shooting and saving must lead nowhere, and the way back must still work
  // after both.
  for (const target of ['拍照', '保存', '返回']) await phone.tap(target);
  await phone.expectScreen('ImagePicker');
});

test('another user reports a video, staff manage it, and its author deletes it', async ({
  phone,
  sandbox,
}) => {
  const video = sandbox.world.feeds.get(ids.feeds.wideVideo);
  video.userInfo = sandbox.world.users.get(ids.users.tattooist);
  const choose = async (user: 'fan' | 'staff' | 'tattooist', entry: string) => {
    await phone.open('PlayVideoDetailAndroid', { platform: 'android', user });
    await phone.tap('更多');
    await phone.tap(entry);
  };

  await choose('fan', '举报');
  await phone.expectPush('Accuse', { accuseType: 40, feedId: video._id, image: video.feed_video_cover_url });
  await choose('staff', '管理');
  await phone.see('永久删除');
  // Deleting comes last, because the two visits before it need the video to exist.
  await choose('tattooist', '删除');
  await phone.expectToast('删除成功');
  await phone.seeNo(PILL);
});

test("both plain players play a path, and Android's back key only stops the host's", async ({ phone }) => {
  await phone.open('PlayVideo', { platform: 'android' });
  await expectPlaying(videoOf(phone));
  await phone.page.keyboard.press('Escape');
  await expectPlaying(videoOf(phone), false);
  expect(await phone.calls('AdVideoPlayerView.resetPlayer')).toHaveLength(1);
  await phone.expectScreen('PlayVideo');

  await phone.open('BigVideo');
  const framed = phone.page.frameLocator('iframe').locator('video');
  // The duration is NaN until the metadata has loaded, and NaN is not greater than 0, so the poll
  // goes on until the framed player has really read the file.
  await expect.poll(() => framed.evaluate((video: HTMLVideoElement) => video.duration)).toBeGreaterThan(0);
});

test("a tattooist without real-name approval cannot comment on a fan's video", async ({ phone, sandbox }) => {
  sandbox.world.feeds.get(ids.feeds.video).userInfo = sandbox.world.users.get(ids.users.fan);
  const sent: string[] = [];
  phone.page.on('request', (request) => request.method() === 'PUT' && sent.push(request.url()));
  await phone.open('PlayVideoDetail', { platform: 'android', user: 'tattooist' });
  // The host's state belongs to the loaded page, so it is set after opening and before the comment
  // is written.
  await phone.page.evaluate(() => window.host.setState({ userInfo: { userId: 1, sector: 30, v: 0 } }));
  await phone.tap(PILL);
  await phone.field(FIELD).fill('来找我做');
  await phone.tap('发送');
  await phone.see(/不能对爱好者动态发表评论/);
  // The refusal is on screen by now, and no PUT has left the page: the comment was stopped before
  // it reached the server.
  expect(sent).toEqual([]);
});
