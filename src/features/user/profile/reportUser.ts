import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { AccuseType } from '@/features/feed/report/accuseTypes';

/** A tattooist's shop, or what everybody else is. The report screen picks its reasons by this text. */
export const standingOf = (user: UserInfo) => (isTattoo(user) ? (user.company?.name ?? '') : '爱好者');

export function reportUser(user: UserInfo) {
  const { userId, avatar, nickname } = user;
  const companyName = standingOf(user);
  navigation.push('Accuse', { accuseType: AccuseType.user, userId, avatar, nickname, companyName });
}
