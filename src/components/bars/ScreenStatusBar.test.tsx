/*
 * Opens and closes whole screens in a simulated host and checks which status bar style was set
 * last. The host and the app write to the same native module, so the order of their calls decides
 * the result.
 */
import { NativeModules, StatusBar } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { advance, host, launch, open, scrollTo, server, settle } from '@sandbox/testing';
import { lightenStatusBarOfHome } from './ScreenStatusBar';

const { setStyle } = NativeModules.StatusBarManager;

/** What the phone was last told, by whichever way. */
const shown = () => jest.mocked(setStyle).mock.lastCall?.[0];

/** As a host does, it sets the style of a main tab that appears before it unmounts what lay on top. */
async function close(count = 1, tabStyle?: string) {
  host.core.screens.back(count);
  // Comes before the wait, so a style that the app sets late would overwrite it and show up in the
  // test.
  if (tabStyle) setStyle(tabStyle, false);
  // Outlasts the 100 ms that a closing screen waits before the one beneath gets its style back.
  await advance(400);
}

test('each page has its own text, and leaves a main tab the text that the host has set', async () => {
  await open('RNMine');
  setStyle('light-content', false);
  await open('PersonalSet');
  expect(shown()).toBe('dark-content');
  await open('RNShop');
  expect(shown()).toBe('light-content');
  await open('PersonalSet');
  expect(shown()).toBe('dark-content');
  await close();
  expect(shown()).toBe('light-content');
  await close();
  expect(shown()).toBe('dark-content');
  // The tab has no style to restore, so the host's call has to remain the last.
  await close(1, 'light-content');
  expect(shown()).toBe('light-content');
});

test('the first page has dark text on an iPhone too, where dark mode begins with white', async () => {
  await launch({ platform: 'ios' });
  host.followNavigation = false;
  setStyle('default', false);
  await open('First');
  expect(shown()).toBe('dark-content');
});

test('a page that closes right after the one above it does not get its text back', async () => {
  await open('RNHome');
  await open('RNShop');
  await open('PersonalSet');
  setStyle('dark-content', false);
  // Both pages close with no time passing between them. The second release cancels the timer of
  // the first, so the light text of `RNShop` must not return.
  for (let closed = 0; closed < 2; closed++) {
    host.core.screens.back();
    host.core.screens.finishClosing();
    await settle();
  }
  await advance(400);
  expect(shown()).toBe('dark-content');
});

test('a picture that arrives beneath another page changes the text only once that has closed', async () => {
  // Keeps the answer back until `answer()` is called, by which time another page covers the shop.
  const answer = server.hold('GET /new/company/home');
  await open('RNShop');
  await open('PersonalSet');
  answer();
  await settle();
  expect(shown()).toBe('dark-content');
  await close();
  expect(shown()).toBe('light-content');
});

test.each<[RouteName, string]>([
  ['User', 'light-content'],
  ['PicturesDetail', 'dark-content'],
  ['RankingHot', 'dark-content'],
  ['WorkVoteHome', 'dark-content'],
  ['RNShop', 'dark-content'],
  ['ClassDescription', 'dark-content'],
])('%s has light text over its picture, and %s over the bar that replaces it', async (route, overBar) => {
  await open(route);
  expect(shown()).toBe('light-content');
  await scrollTo(600);
  await advance(100);
  expect(shown()).toBe(overBar);
  await scrollTo(0);
  expect(shown()).toBe('light-content');
});

test('the light text of the home outlives the sign-in screens', async () => {
  await open('RNHome');
  await open('RNShop');
  await open('LoginPhoneInput');
  // Empties the list of holds while both screens are still open, so their later release finds
  // nothing to undo.
  lightenStatusBarOfHome();
  await close(2);
  expect(shown()).toBe('light-content');
});

test('on Android a white bar returns with the dark text, and a sign-in from a clear one leaves it clear', async () => {
  const setColour = jest.spyOn(StatusBar, 'setBackgroundColor');
  await open('RecruitStudentExplain', { platform: 'android' });
  await open('PersonalSet');
  await close();
  await close();
  // In order: the clear page opens, the white one covers it, the clear one returns, and the last
  // close restores white.
  expect(setColour.mock.calls).toEqual([['transparent'], ['#ffffff'], ['transparent'], ['#ffffff']]);
  await open('RecruitStudentExplain');
  lightenStatusBarOfHome();
  await close();
  // The call for the home forgets that the bar was clear, so closing the page does not paint it
  // white.
  expect(setColour.mock.lastCall).toEqual(['transparent']);
});
