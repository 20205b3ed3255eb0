import { navigation } from './navigation/navigation';
import { isTourist } from './roles';
import { getOwnerInfo } from './store/store';

export const toLogin = () => navigation.push('TouristLogin');

/** Whether somebody is signed in. A tourist is sent to the login. */
export function passesLogin(): boolean {
  if (!isTourist(getOwnerInfo())) return true;
  toLogin();
  return false;
}
