import { dateStrFormat, isSameDate, isTodayDate, isYesterdayDate } from '@/components/dateFormat';
import type { CustomerRecord } from './types';

/** A contact through the mini program, who can only be phoned. */
export const MINI_PROGRAM_CONTACT = 6;

export const CONTACT_TEXTS: Record<number, string> = {
  1: '主动获取了你的微信',
  2: '主动获取了你的电话',
  3: '与你进行了私信互动',
  4: '主动获取了店铺微信',
  5: '主动获取了店铺电话',
  [MINI_PROGRAM_CONTACT]: '通过小程序查看了你的微信',
  7: '从特价活动查看了联系方式',
  8: '获取了你的招生联系方式',
};

export const VISIT_TEXTS: Record<number, string> = {
  1: '查看了你的个人主页',
  2: '查看了你的作品集',
  3: '查看了你的招生详情',
};

/** The heading above the first row of each day. */
export function dayTitle({ created }: CustomerRecord, before?: CustomerRecord) {
  if (before && isSameDate(created, before.created)) return undefined;
  if (isTodayDate(created)) return '今天';
  return isYesterdayDate(created) ? '昨天' : dateStrFormat(created, 'MM月DD日');
}
