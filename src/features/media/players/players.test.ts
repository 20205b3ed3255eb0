import { host, open, press, stack } from '@sandbox/testing';

const playerCalls = () =>
  host.calls
    .filter(({ module }) => module.startsWith('AdVideoPlayer'))
    .map(({ module, method, args }) => `${module}.${method}(${args.join()})`);

const stopAndReset = (module: string) => [`${module}.playVideo(false)`, `${module}.resetPlayer()`];

test.each([
  ['PlayVideo', 'ios', stopAndReset('AdVideoPlayerView')],
  ['PlayVideo', 'android', []],
  ['PlayVideoDetail', 'ios', stopAndReset('AdVideoPlayerDetail')],
  ['PlayVideoDetail', 'android', []],
  ['PlayVideoDetailAndroid', 'ios', []],
] as const)('%s on %s, when the host hides its page', async (route, platform, calls) => {
  await open(route, { platform });
  host.emit('PlayVideoDisappear');
  host.emit('PlayVideoDetailDisappear');
  expect(playerCalls()).toEqual(calls);
  expect(stack()).toEqual([route]);
});

test("the bar's arrow stops the video without a reset, and leaves", async () => {
  await open('PlayVideo');
  await press('返回');
  expect(playerCalls()).toEqual(['AdVideoPlayerView.playVideo(false)']);
  expect(stack()).toEqual([]);
});
