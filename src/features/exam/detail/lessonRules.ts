import { isOne } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { isTattoo, isTourist } from '@/app/roles';
import { colors } from '@/components/styles';
import type { Course, TattooClassDetail } from '../types';

type Access = Pick<TattooClassDetail, 'vip' | 'needVipAccess'>;

/** What stands between the user and the lessons. Only tattooists are stopped here; for others the server decides. */
export function startGate({ needVipAccess }: Access, user: UserInfo) {
  if (isTourist(user)) return 'login';
  return isOne(needVipAccess) && isTattoo(user) ? 'lookAhead' : undefined;
}

/** What a tap on a lesson leads to in place of the player. */
export function lessonGate(access: Access, user: UserInfo, isTipDue: boolean) {
  if (!isOne(access.vip)) return isTourist(user) ? 'login' : undefined;
  const showsTip = isTipDue && isOne(user.v) && !isOne(access.needVipAccess);
  return startGate(access, user) ?? (showsTip ? 'tip' : undefined);
}

/** `vip` is the class's flag. */
export function lessonLabel({ review, status, free }: Course, vip?: number) {
  if (isOne(review)) return { text: '上次学习', fill: colors.blue };
  if (isOne(status)) return { text: '重  播', fill: colors.faint };
  if (isOne(vip)) return { text: '超前点播', fill: colors.green };
  return isOne(free) ? { text: '免费学习', fill: colors.accent } : undefined;
}
