import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { wizardRecord } from '@/features/mine/profile/profileRules';

const STYLES_STEP = 9;

/** Opens the profile wizard where a tattooist names their styles, which is the way into those styles' rankings. */
export const editStyles = (user: UserInfo) =>
  navigation.push('AdditionalInfo', { step: STYLES_STEP, edit: true, user: wizardRecord(user) });
