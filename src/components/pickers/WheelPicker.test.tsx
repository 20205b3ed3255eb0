/*
 * Sends scroll events to a single wheel and checks which of them it reports as a choice.
 */
import { advance, fireEvent, screen, show } from '@sandbox/testing';
import { WheelPicker } from './WheelPicker';
import { ROW_HEIGHT } from './wheelRow';

const send = (event: string, row: number) =>
  fireEvent(screen.getByLabelText('年份'), event, {
    nativeEvent: { contentOffset: { y: row * ROW_HEIGHT } },
  });

it('reports each turn once, though iOS ends its own jumps with a momentum event too', async () => {
  const onRowChange = jest.fn();
  await show(
    <WheelPicker
      accessibilityLabel="年份"
      data={[2020, 2021, 2022]}
      selectTo={1}
      onRowChange={onRowChange}
    />,
  );
  // Lets the delayed first jump happen. The wheel then rests at row 1, so the next event counts as
  // an echo.
  await advance(100);
  send('momentumScrollEnd', 1);

  send('scrollBeginDrag', 1);
  // 1.8 rows is offset 45, which settles on row 2. The event after it matches that jump and is
  // ignored.
  send('momentumScrollEnd', 1.8);
  send('momentumScrollEnd', 2);

  // A new drag clears the resting offset, so ending on the same row is reported again.
  send('scrollBeginDrag', 2);
  send('momentumScrollEnd', 2);
  expect(onRowChange.mock.calls.flat()).toEqual([2, 2]);
});
