import { advance, host, settle } from '@sandbox/testing';
import { getCities, getCounties, getLocatedPlace, getProvinces, locate, regionNames } from './regions';

it.each([
  [[330000, '330100', 330106], '浙江省 杭州市 西湖区'],
  [['310000', 310000, 310104], '上海市 徐汇区'],
  [[0, 510100, undefined], '成都市'],
  [[999999, '', 'constructor'], ''],
])('names %j as "%s"', (codes, text) => {
  expect(regionNames(...codes).join(' ')).toBe(text);
});

it('makes a municipality its own city, with all its districts', () => {
  expect(getCities(500000)).toEqual([{ code: '500000', name: '重庆市' }]);
  expect(getCounties(500000).map(({ name }) => name)).toEqual(expect.arrayContaining(['渝中区', '奉节县']));
});

it('lets every choice be completed', () => {
  for (const province of getProvinces()) {
    const cities = getCities(province.code);
    expect(cities).not.toHaveLength(0);
    expect(cities.filter(({ code }) => getCounties(code).length === 0)).toEqual([]);
  }
});

it.each([
  ['120.1,30.2', '{"city":"杭州市"}', { city: '杭州市' }],
  ['', '{"city":"杭州市"}', undefined],
  ['120.1,30.2', '', undefined],
])('locates position "%s" with the answer "%s"', async (position, answer, place) => {
  host.answer('sales.location', position);
  host.answer('sales.getCityByLocationInfo', answer);
  expect(await getLocatedPlace()).toEqual(place);
});

it('waits for a city that the host must look up, but not for ever', async () => {
  const lookUp = new Promise<string>((resolve) => setTimeout(resolve, 10_000, '330000,330100,杭州市'));
  const found = locate(() => lookUp);
  const located = locate(() => new Promise(() => {}));
  await settle();
  await advance(15_000);
  expect(await found).toMatchObject({ city: { cityCode: '330100' } });
  expect(await located).toEqual({ position: '120.1302,30.2595', city: undefined });
});
