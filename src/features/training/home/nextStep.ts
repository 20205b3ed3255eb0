import { toLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { isTattoo, isTourist } from '@/app/roles';

export const openOwnAdmissions = () => navigation.push('TattooRelease', { isHeader: true });

function stepOfMember(user: UserInfo) {
  if (isTattoo(user)) {
    return user.isPublicCultivation
      ? { text: '我的发布', onPress: openOwnAdmissions }
      : { text: '发布招生', onPress: () => navigation.push('AdmissionType') };
  }
  return user.isPublicCultivation
    ? { text: '我的发布', onPress: () => navigation.push('StudyTattoo') }
    : { text: '立即咨询', onPress: () => navigation.push('ConsultData') };
}

/** What the training home's floating button offers this user. */
export const nextStep = (user: UserInfo) => ({
  ...stepOfMember(user),
  ...(isTourist(user) && { onPress: toLogin }),
});
