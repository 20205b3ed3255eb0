import { fireEvent, screen } from '@testing-library/react-native/pure';
import { press, settle, show } from '@sandbox/testing';
import { ProvinceCityPicker } from './ProvinceCityPicker';
import { ROW_HEIGHT } from './wheelRow';

async function turn(wheel: string, row: number) {
  fireEvent(screen.getByLabelText(wheel), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { y: row * ROW_HEIGHT } },
  });
  await settle();
}

it('moves to the first city of another province only, and keeps its place while hidden', async () => {
  const onConfirm = jest.fn();
  const draw = (visible: boolean) =>
    show(
      <ProvinceCityPicker
        visible={visible}
        selectedProvince={{ code: 130000 }}
        selectedCity={{ code: 130200 }}
        onCancel={jest.fn()}
        onConfirm={onConfirm}
      />,
    );
  await draw(true);
  await turn('省份', 2);
  await press('确定');
  await turn('省份', 3);
  await draw(false);
  await draw(true);
  await press('确定');
  expect(onConfirm.mock.calls.flat()).toEqual([
    { provinceName: '河北省', provinceCode: '130000', code: '130200', name: '唐山市' },
    { provinceName: '山西省', provinceCode: '140000', code: '140100', name: '太原市' },
  ]);
});
