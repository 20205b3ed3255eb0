import { fireEvent, press, screen, settle, show, texts } from '@sandbox/testing';
import { DatePickerDialog } from './DatePickerDialog';
import { ROW_HEIGHT } from './wheelRow';

async function turn(wheel: string, row: number) {
  const nativeEvent = { contentOffset: { y: row * ROW_HEIGHT } };
  fireEvent(screen.getByLabelText(wheel), 'momentumScrollEnd', { nativeEvent });
  await settle();
}

test('no day lies beyond the month or the latest, and the wheels after a turned one stay or go back to 1', async () => {
  const onConfirm = jest.fn();
  const dialog = { onConfirm, onCancel() {}, latest: new Date(2024, 2, 10).getTime() };
  const value = new Date(2023, 6, 31, 15).getTime();
  await show(<DatePickerDialog key="keeps" visible {...dialog} value={value} />);
  await turn('月份', 5);
  await press('确定');
  await turn('年份', 2024 - 1970);
  await press('确定');

  await show(<DatePickerDialog key="restarts" restarts visible {...dialog} value={value} />);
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
    new Date(2023, 5, 30),
    new Date(2024, 2, 10),
    new Date(2023, 6, 31),
    new Date(2024, 1, 29),
    new Date(2024, 2, 10),
  ]);
});
