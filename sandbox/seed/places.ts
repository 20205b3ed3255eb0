/*
 * Holds a few regions with their codes and names, and turns a province or city code into its name.
 */
import { areaList } from '@vant/area-data';
import type { RegionCode } from '@/app/records/common';

/**
 * names must be three words parted by single spaces, in the order province, city, area.
 */
const place = (province: number, city: number, area: number, names: string) => {
  const [provinceName, cityName, areaName] = names.split(' ');
  return { codes: { province, city, area }, names: { provinceName, cityName, areaName } };
};

/**
 * For Shanghai and Beijing the city code repeats the province code, which nameOfRegion finds in
 * the province list. District codes are in neither list it reads, so they give an empty string, as
 * undefined does.
 */
export const places = {
  shanghai: place(310000, 310000, 310104, '上海市 上海市 徐汇区'),
  beijing: place(110000, 110000, 110105, '北京市 北京市 朝阳区'),
  hangzhou: place(330000, 330100, 330106, '浙江省 杭州市 西湖区'),
  chengdu: place(510000, 510100, 510104, '四川省 成都市 锦江区'),
  guangzhou: place(440000, 440100, 440106, '广东省 广州市 天河区'),
  nanjing: place(320000, 320100, 320104, '江苏省 南京市 秦淮区'),
  wuhan: place(420000, 420100, 420106, '湖北省 武汉市 武昌区'),
  xian: place(610000, 610100, 610113, '陕西省 西安市 雁塔区'),
};

export type Place = keyof typeof places;

/** The name of a city or a province. The layer's own lookup would load React Native into the servers. */
export const nameOfRegion = (code: RegionCode | undefined) =>
  areaList.province_list[String(code)] ?? areaList.city_list[String(code)] ?? '';
