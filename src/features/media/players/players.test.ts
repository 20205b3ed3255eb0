/*
 * Runs the player screens against a simulated host and checks the calls that reach its player
 * modules and the sizes given to its views. Each test opens a route, drives it with host events,
 * layouts or a press, and then reads the recorded calls, the view's style or the screen stack.
 */
import { DetailPlayer, PlainPlayer } from '@sandbox/host/views/VideoPlayers';
import { act, fireEvent, host, open, press, screen, settle, stack } from '@sandbox/testing';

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
  // Both events go out in each case, so a screen that answered the other player's event would show
  // up as extra calls.
  host.emit('PlayVideoDisappear');
  host.emit('PlayVideoDetailDisappear');
  expect(playerCalls()).toEqual(calls);
  expect(stack()).toEqual([route]);
});

async function layOutPage(height: number) {
  const { UNSAFE_root: root } = screen;
  const [page = root] = root.findAll(({ type, props }) => String(type) === 'View' && props.onLayout);
  const event: { nativeEvent: object | null } = { nativeEvent: { layout: { height } } };
  act(() => {
    fireEvent(page, 'layout', event);
    // React Native takes an event back before the state changes.
    event.nativeEvent = null;
  });
  await settle();
}

test.each(['PlayVideo', 'PlayVideoDetail', 'PlayVideoDetailAndroid'] as const)(
  'the player of %s fits a page that lies between the system bars, and no keyboard moves it',
  async (route) => {
    await open(route);
    const isPlayer = ({ type }: { type: unknown }) => type === PlainPlayer || type === DetailPlayer;
    const heights: number[] = [];
    // Opened with the keyboard up, which then goes and comes again.
    for (const pageHeight of [440, 740, 440]) {
      await layOutPage(pageHeight);
      heights.push(screen.UNSAFE_root.find(isPlayer).props.style.height);
    }
    // At 740 the player gets 593, so 147 is taken off. The first 440 is not above 812 - 150 = 662
    // and no height is held yet, so the window's 812 counts: 812 - 147 = 665. The last 440 keeps
    // the held 740.
    expect(heights).toEqual([665, 593, 593]);
  },
);

test("the bar's arrow stops the video without a reset, and leaves", async () => {
  await open('PlayVideo');
  await press('返回');
  expect(playerCalls()).toEqual(['AdVideoPlayerView.playVideo(false)']);
  expect(stack()).toEqual([]);
});
