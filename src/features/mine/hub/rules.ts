/*
 * Turns the counts sent by the host and the user's record into what the entry marks display: a
 * badge with its width, or a short state tag. The functions keep no state, and `undefined` from
 * them means there is nothing to show.
 */
import type { UserInfo } from '@/app/records/user';
import { hasShop, isAnnualReviewDue, isNameApprove } from '@/app/roles';

/** The host sends a number or its text. */
export type Count = number | string | undefined;

export interface HostCounts {
  messageCount?: Count;
  orderCount?: Count;
  pictureSetCount?: Count;
}

export interface StateTag {
  text: string;
  isQuiet?: boolean;
}

const COUNT_NAMES = ['messageCount', 'orderCount', 'pictureSetCount'] as const;

/** By the `tipType` of the shop's certification. */
const SHOP_TIPS: Partial<Record<number, string>> = { 0: '未认证', 1: '未年审', 3: '未完善' };

/**
 * Compares as text, so 3 and '3' are equal and a change of type alone does not count as a change.
 */
export const sameCounts = (a: HostCounts, b: HostCounts) =>
  COUNT_NAMES.every((name) => String(a[name]) === String(b[name]));

/**
 * A missing count parses to NaN, which fails both comparisons and gives no badge, as do 0 and
 * negatives. 9 gets width 16, 10 gets 25, and 100 becomes '99+' at 30.
 */
export function countBadge(count: Count) {
  const whole = parseInt(String(count), 10);
  if (whole > 99) return { text: '99+', width: 30 };
  return whole > 0 ? { text: String(whole), width: whole > 9 ? 25 : 16 } : undefined;
}

export function shopTag(user: UserInfo): StateTag | undefined {
  if (!hasShop(user)) return { text: '未开通', isQuiet: true };
  const text = SHOP_TIPS[user.companyCertification?.tipType ?? -1];
  return text ? { text } : undefined;
}

export function approvalTag(user: UserInfo): StateTag | undefined {
  if (isNameApprove(user)) return undefined;
  return { text: isAnnualReviewDue(user) ? '待年审' : '未认证' };
}
