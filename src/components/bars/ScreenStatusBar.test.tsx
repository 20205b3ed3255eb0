import { NativeModules, StatusBar } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { host, open, scrollTo, settle, show } from '@sandbox/testing';
import { lightenStatusBarOfHome, ScreenStatusBar } from './ScreenStatusBar';

/** What the phone was last told, by whichever way. */
const shown = () => jest.mocked(NativeModules.StatusBarManager.setStyle).mock.lastCall?.[0];

const light = <ScreenStatusBar key="light" barStyle="light-content" />;
const dark = <ScreenStatusBar key="dark" barStyle="dark-content" />;
const camera = <ScreenStatusBar key="camera" hidden barStyle="light-content" />;

test('a screen that goes puts back the style it found, unless another has set one since', async () => {
  const steps: [open: React.ReactElement[], style: string][] = [
    [[light], 'light-content'],
    [[light, dark], 'dark-content'],
    [[light], 'light-content'],
    [[light, dark], 'dark-content'],
    [[dark], 'dark-content'],
    [[], 'dark-content'],
    [[camera], 'light-content'],
    [[], 'dark-content'],
  ];
  for (const [step, [open, style]] of steps.entries()) {
    await show(<>{open}</>);
    expect([step, shown()]).toEqual([step, style]);
  }
});

test.each<RouteName>(['User', 'RankingHot', 'WorkVoteHome', 'RNShop', 'ClassDescription'])(
  '%s has light text over its picture only',
  async (route) => {
    await open(route);
    for (const [offset, style] of [
      [600, 'dark-content'],
      [0, 'light-content'],
    ] as const) {
      await scrollTo(offset);
      expect(shown()).toBe(style);
    }
    host.closeAll();
    await settle();
    expect(shown()).toBe('dark-content');
  },
);

test('the light text of the home outlives the sign-in screens, but no later screen returns to it', async () => {
  await show(<>{[light, dark]}</>);
  lightenStatusBarOfHome();
  await show(<></>);
  expect(shown()).toBe('light-content');
  for (const open of [[camera], [dark]]) {
    await show(<>{open}</>);
    await show(<></>);
    expect(shown()).toBe('dark-content');
  }
});

test('on Android a white bar returns with the dark text, and a sign-in from a clear one leaves it clear', async () => {
  const setColour = jest.spyOn(StatusBar, 'setBackgroundColor');
  const clear = <ScreenStatusBar translucent barStyle="light-content" />;
  await show(clear, { platform: 'android' });
  await show(<></>);
  expect(setColour.mock.calls).toEqual([['transparent'], ['#ffffff']]);
  await show(clear);
  lightenStatusBarOfHome();
  await show(<></>);
  await settle();
  expect(setColour.mock.lastCall).toEqual(['transparent']);
});
