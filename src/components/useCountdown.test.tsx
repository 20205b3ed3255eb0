/*
 * Drives useCountdown through a text that shows the seconds left and starts a count of 3 when
 * pressed. Pressing by the visible text also asserts what is on screen at that moment.
 */
import { Text } from 'react-native';
import { advance, press, show, texts } from '@sandbox/testing';
import { useCountdown } from './useCountdown';

function Counter({ onEnd }: { onEnd: () => void }) {
  const { secondsLeft, start } = useCountdown();
  return <Text onPress={() => start(3, onEnd)}>{`${secondsLeft}秒`}</Text>;
}

test('a count ignores a second start, ends once, and can then run again', async () => {
  const onEnd = jest.fn();
  await show(<Counter onEnd={onEnd} />);
  await press('0秒');
  await advance(1000);
  await press('2秒');
  await advance(1000);
  // Had the press at 2 started a new count, this would read 2.
  expect(texts()).toEqual(['1秒']);

  await advance(3000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  await press('0秒');
  expect(texts()).toEqual(['3秒']);
});

test('a count stops with its component', async () => {
  const onEnd = jest.fn();
  await show(<Counter onEnd={onEnd} />);
  await press('0秒');
  await show(<Text>已关闭</Text>);
  // Longer than the whole count of 3 seconds, so a surviving timer would have called onEnd by now.
  await advance(4000);
  expect(onEnd).not.toHaveBeenCalled();
});
