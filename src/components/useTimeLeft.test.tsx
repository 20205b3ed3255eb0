/*
 * Exercises useTimeLeft with fake time, showing the remaining milliseconds as text and using round
 * as the restart key.
 */
import { Text } from 'react-native';
import { advance, show, texts, watchForeground } from '@sandbox/testing';
import { useTimeLeft } from './useTimeLeft';

function Clock({ total, round, onEnd }: { total: number; round?: number; onEnd: () => void }) {
  return <Text>{useTimeLeft(total, { restartKey: round, onEnd })}</Text>;
}

test('time in the background counts at once, and a count starts again mid-way and after its end', async () => {
  const leaveAndReturn = watchForeground();
  const onEnd = jest.fn();
  await show(<Clock total={60_500} onEnd={onEnd} />);
  await advance(1000);
  await leaveAndReturn(30_000);
  // 60500 less 1000 in front and 30000 away leaves 29500.
  expect(texts()).toEqual(['29500']);

  await show(<Clock total={60_500} round={2} onEnd={onEnd} />);
  expect(texts()).toEqual(['60500']);
  await leaveAndReturn(90_000);
  await advance(3000);
  expect(texts()).toEqual(['0']);
  expect(onEnd).toHaveBeenCalledTimes(1);

  // The round stays 2, so the new total alone must restart the finished count.
  await show(<Clock total={5000} round={2} onEnd={onEnd} />);
  // Setting the clock back an hour must not lengthen the count: 5000 less 2000 is still 3000.
  jest.setSystemTime(Date.now() - 3_600_000);
  await advance(2000);
  expect(texts()).toEqual(['3000']);
});
