import { pickFields } from '../api/pickFields';
import type { UserInfo } from '../records/user';
import { navigation } from './navigation';

const WIZARD_FIELDS = [
  'tattooStyle',
  'tattooElement',
  'nickname',
  'avatar',
  'gender',
  'faith',
  'wxNum',
  'sector',
  'haveTattoo',
  'employmentYear',
  'servicePrice',
  'province',
  'city',
  'area',
] as const;

/** Opens one step of the profile wizard, to change what the user once answered. */
export const goEditByStep = (user: UserInfo, step: number) =>
  navigation.push('AdditionalInfo', { step, edit: true, user: pickFields(user, WIZARD_FIELDS) });
