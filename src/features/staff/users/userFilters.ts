import { isRegionSet, type RegionChoice } from '@/components/dropDowns/regionChoice';
import type { MaintainedUser } from '../types';

export interface FilterOption {
  name: string;
  code: string;
}

const numbered = (...names: string[]) =>
  names.map((name, code): FilterOption => ({ name, code: String(code) }));

export const FILTER_OPTIONS = {
  condition: numbered('不限', '签约未续费', '未签约', '未认证', '已认证', '认证未年审'),
  sort: numbered('不限', '最近备注', '最后登陆时间', '最后发动态时间', '最后发作品时间'),
  remark: numbered('不限', '已备注', '未备注'),
};

export type OptionFilter = keyof typeof FILTER_OPTIONS;

/** A filter that was never touched is missing. */
export type Filters = { region?: RegionChoice } & Partial<Record<OptionFilter, FilterOption>>;

/** A chosen "不限" or "全国" goes out as 0, except for the city. */
export const filterQuery = ({ region, condition, sort, remark }: Filters) => ({
  province: region?.provinceCode,
  city: isRegionSet(region?.cityCode) ? region.cityCode : undefined,
  condition: condition?.code,
  sort: sort?.code,
  remark: remark?.code,
});

/** A row shows the time that the list is sorted by. */
export function timeForSort(user: MaintainedUser, sort?: string) {
  if (sort === '3') return user.feedTimes;
  return sort === '4' ? user.productTimes : user.latestLoginTime;
}
