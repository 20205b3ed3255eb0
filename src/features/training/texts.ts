import { regionName } from '@/app/regions';
import { dateStrFormat } from '@/components/dateFormat';
import type { Admission, Place } from './types';

export const VIEWS_USED_UP = '您的今天查看微信次数已用完，请明天再试';

/** Province and city; the city alone where both bear one name. Unknown codes are left out. */
export function placeText({ province, city }: Place = {}) {
  return [...new Set([regionName(province), regionName(city)])].filter(Boolean).join(' ');
}

/** The first day of a class; the empty text without one. */
export const beginText = (beginTime: Admission['beginTime'], pattern = 'YYYY年MM月DD日') =>
  dateStrFormat(Number(beginTime) || undefined, pattern);
