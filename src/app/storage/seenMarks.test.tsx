/*
 * Renders a small tip over the stored marks to show that a dismissal belongs to one user's key,
 * and that a first sight is granted once per key.
 */
import { Text } from 'react-native';
import { press, show, texts } from '@sandbox/testing';
import { userKey } from './keys';
import { isFirstSight } from './seenMarks';
import { storage } from './storage';
import { useUntilDismissed } from './useUntilDismissed';

function Tip() {
  const { visible, dismiss } = useUntilDismissed(userKey('TIP'));
  return visible ? <Text onPress={dismiss}>我知道了</Text> : null;
}

test('a tip stays dismissed for the user who dismissed it, and only for them', async () => {
  await show(<Tip />, { userInfo: { userId: 7 } });
  await press('我知道了');
  expect(texts()).toEqual([]);
  // `markSeen` does not wait for the write, yet the mark is found here because `save` fills the
  // cache before its first await.
  expect(await storage.find('TIP7')).toEqual({ value: true });

  await show(<Tip />, { userInfo: { userId: 8 } });
  expect(texts()).toEqual(['我知道了']);

  await show(<Tip />, { userInfo: { userId: 7 } });
  expect(texts()).toEqual([]);
});

test('there is only one first sight', async () => {
  // The second call starts only after the first has marked the key.
  expect([await isFirstSight('GUIDE'), await isFirstSight('GUIDE')]).toEqual([true, false]);
});
