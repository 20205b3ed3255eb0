import { host, launch, press, pressAll, screen, show, texts, toasts } from '@sandbox/testing';
import { RegionDropDown, type RegionDropDownProps } from './RegionDropDown';

const SICHUAN = { provinceCode: '510000', provinceName: '四川省' };
const HANGZHOU = { provinceCode: '330000', provinceName: '杭州市', cityCode: '330100', cityName: '杭州市' };

test.each<[Partial<RegionDropDownProps>, string[], object | undefined]>([
  [{}, [], undefined],
  [{}, ['四川省'], { ...SICHUAN, cityCode: '0', cityName: '' }],
  [{}, ['四川省', '成都市', '重置'], undefined],
  [{ firstRow: 'country' }, ['四川省', '全国'], { provinceCode: 0, provinceName: '全国' }],
  [{ firstRow: 'located' }, [], HANGZHOU],
  [
    { withCounties: true },
    ['四川省', '成都市', '锦江区', '绵阳市'],
    { ...SICHUAN, cityCode: '510700', cityName: '绵阳市', countyCode: '0', countyName: '' },
  ],
])('%j: %j and "确定"', async (props, taps, choice) => {
  const [selectedCity, closeAlert] = [jest.fn(), jest.fn()];
  await show(<RegionDropDown visible {...props} selectedCity={selectedCity} closeAlert={closeAlert} />);
  await pressAll(...taps, '确定');
  expect(selectedCity.mock.calls).toEqual(choice ? [[choice]] : []);
  expect(closeAlert).toHaveBeenCalledTimes(choice ? 0 : 1);
});

test.each([
  [false, 1],
  [true, 0],
])('a bare column closes the panel, unless it stays open (%s)', async (staysOpen, closings) => {
  const closeAlert = jest.fn();
  await show(
    <RegionDropDown visible staysOpen={staysOpen} selectedCity={() => {}} closeAlert={closeAlert} />,
  );
  for (const area of screen.queryAllByTestId('bare-area').slice(-1)) await press(area);
  expect(closeAlert).toHaveBeenCalledTimes(closings);
});

test('without a position there is no located city to confirm, until a reset finds one', async () => {
  const selectedCity = jest.fn();
  await launch();
  host.answer('sales.location', '');
  await show(<RegionDropDown visible firstRow="located" selectedCity={selectedCity} closeAlert={() => {}} />);
  await pressAll('确定');
  expect(texts()).toContain('定位失败');
  expect(toasts()).toEqual(['定位失败，请选择其他城市']);

  host.answer('sales.location', '120.1,30.2');
  await pressAll('重置', '确定');
  expect(selectedCity.mock.calls).toEqual([[HANGZHOU]]);
});
