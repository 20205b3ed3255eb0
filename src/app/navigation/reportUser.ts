import { AccuseType } from '../records/accuseTypes';
import type { UserInfo } from '../records/user';
import { isTattoo } from '../roles';
import { navigation } from './navigation';

/** A tattooist's shop, or what everybody else is. The report screen picks its reasons by this text. */
export const standingOf = (user: UserInfo) => (isTattoo(user) ? (user.company?.name ?? '') : '爱好者');

export function reportUser(user: UserInfo) {
  const { userId, avatar, nickname } = user;
  const companyName = standingOf(user);
  navigation.push('Accuse', { accuseType: AccuseType.user, userId, avatar, nickname, companyName });
}
