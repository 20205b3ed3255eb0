import { AppState } from 'react-native';
import { advance, setKeyboardHeight } from '@sandbox/testing';
import { setOS } from '@sandbox/testing/os';
import type * as ClosedKeyboard from './closedKeyboard';

const { addClosedKeyboardListener } = jest.requireActual<typeof ClosedKeyboard>('./closedKeyboard.ts');

test.each([
  ['the back key closes the keyboard', ['hide'], 1],
  ['another app opens, and the keyboard goes', ['background', 'hide', 'active'], 0],
  ['the keyboard goes, and another app opens', ['hide', 'background', 'active'], 0],
  ['each open screen tells that it goes, and another app opens', ['hide', 'hide', 'background', 'active'], 0],
  ['the keyboard is only found gone on the return', ['background', 'active', 'hide'], 0],
  ['the keyboard goes and comes back', ['hide', 'show'], 0],
])('Android: %s', async (_, events, calls) => {
  setOS('android');
  const listening = jest.mocked(AppState.addEventListener).mockClear();
  const onClosed = jest.fn();
  const stop = addClosedKeyboardListener(onClosed);
  const tell = listening.mock.calls.find(([type]) => type === 'change')?.[1];
  for (const event of events) {
    if (event === 'hide' || event === 'show') await setKeyboardHeight(event === 'show' ? 300 : 0);
    else tell?.(event as 'active');
    await advance(100);
  }
  await advance(1000);
  expect(onClosed).toHaveBeenCalledTimes(calls);
  stop();
});
