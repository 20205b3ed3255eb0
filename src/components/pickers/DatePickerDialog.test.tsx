import { fireEvent, press, screen, settle, show, texts } from '@sandbox/testing';
import { DatePickerDialog } from './DatePickerDialog';
import { ROW_HEIGHT } from './wheelRow';

async function turn(wheel: string, row: number) {
  const nativeEvent = { contentOffset: { y: row * ROW_HEIGHT } };
  fireEvent(screen.getByLabelText(wheel), 'momentumScrollEnd', { nativeEvent });
  await settle();
}

test('a wheel sends those after it back to 1, and no day lies beyond the latest', async () => {
  const onConfirm = jest.fn();
  const dialog = { onConfirm, onCancel() {}, latest: new Date(2024, 2, 10).getTime() };
  await show(<DatePickerDialog visible {...dialog} value={new Date(2023, 6, 31, 15).getTime()} />);
  await turn('年份', 2023 - 1970);
  await press('确定');
  await turn('年份', 2024 - 1970);
  expect(texts()).not.toContain('4月');
  await turn('月份', 1);
  await turn('日期', 40);
  await press('确定');
  await turn('月份', 2);
  await turn('日期', 40);
  await press('确定');
  expect(onConfirm.mock.calls.map(([day]) => new Date(day))).toEqual([
    new Date(2023, 6, 31),
    new Date(2024, 1, 29),
    new Date(2024, 2, 10),
  ]);
});
