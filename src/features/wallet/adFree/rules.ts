import { secondsFormat } from '@/components/dateFormat';
import type { FreeAdTask } from './types';

export type CardHours = 6 | 24 | 48;

const HOURS: Record<number, CardHours> = { 1: 6, 2: 24, 3: 48 };

const HOUR_SECONDS = 3600;
const DAY_SECONDS = 86_400;

/** What a kind of card is worth. The tiles each read an unknown kind in their own way. */
export const hoursOf = (type: number | undefined, unknown: CardHours = 48) => HOURS[type ?? 0] ?? unknown;

/** Whole days and hours, such as "1天6小时". */
export function getOpenTime(seconds: number) {
  const days = Math.trunc(seconds / DAY_SECONDS);
  const hours = Math.trunc(seconds / HOUR_SECONDS) % 24;
  if (days <= 0) return `${hours}小时`;
  return hours > 0 ? `${days}天${hours}小时` : `${days}天`;
}

/** Days, then hours, minutes and seconds in two digits each. */
export const formatTime = (seconds: number) => [
  String(Math.trunc(seconds / DAY_SECONDS)),
  ...secondsFormat(seconds % DAY_SECONDS).split(':'),
];

/** The views still needed after one more. */
export const viewsLeftAfterOne = ({ actionTarget = 0, actionProcess = 0 }: FreeAdTask) =>
  actionTarget - actionProcess - 1;
