import dayjs from 'dayjs';
import { sameId, type Id, type ServerTime } from '@/app/records/common';
import { dateStrFormat } from '@/components/dateFormat';
import type { ChatRoom } from '../cardApi';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;

export const partnerOf = ({ from, fromUser, toUser }: ChatRoom, viewerId: Id | undefined) =>
  (sameId(from, viewerId) ? toUser : fromUser) ?? {};

/** Finer than the relative times of posts, and in other words. */
export function roomTime(updated: ServerTime | undefined) {
  if (!updated) return '';
  const age = dayjs().diff(updated, 'second');
  if (age < MINUTE) return '刚刚';
  if (age < HOUR) return `${Math.floor(age / MINUTE)}分钟前`;
  if (age < DAY) return `${Math.floor(age / HOUR)}小时前`;
  return age < 7 * DAY ? `${Math.floor(age / DAY)}天前` : dateStrFormat(updated, 'M/D');
}
