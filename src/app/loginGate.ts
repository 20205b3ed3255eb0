import { isTourist, toLogin } from './roles';
import { getOwnerInfo } from './store/store';

/** Whether somebody is signed in. A tourist is sent to the login. */
export function passesLogin(): boolean {
  if (!isTourist(getOwnerInfo())) return true;
  toLogin();
  return false;
}
