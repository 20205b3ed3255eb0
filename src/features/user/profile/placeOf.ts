import type { UserInfo } from '@/app/records/user';
import { regionNames } from '@/app/regions';

/** Where a user lives, such as "浙江省 杭州市". Empty without a province. */
export const placeOf = ({ province, city }: UserInfo) =>
  province ? regionNames(province, city).join(' ') : '';
