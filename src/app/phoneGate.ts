import { UMOneKeyLogin } from './host/UMOneKeyLogin';
import type { ScreenNav } from './navigation/ScreenNav';
import { isBindPhone } from './roles';
import { IS_FIRST_PUBLISH_FEED } from './storage/keys';
import { storage } from './storage/storage';
import { getOwnerInfo } from './store/store';

export interface OneKeyAnswer {
  /** Text. With "0", `token` stands for the number of the phone in hand. */
  type: string;
  token?: string;
}

declare module './navigation/routeParams' {
  interface RouteParams {
    BindPhoneInput: { type?: string | number; token?: string } | undefined;
  }
}

export const OneKeyMode = { login: 0, bind: 1 } as const;

/** Runs the carrier's one-key login. Null for an answer that cannot be read; rejects when the host fails. */
export async function oneKeyLogin(mode: 0 | 1): Promise<OneKeyAnswer | null> {
  const [type = '', token, ...surplus] = (await UMOneKeyLogin.oneKeyLogin(mode)).split('###');
  if (surplus.length > 0) return null;
  return token === undefined ? { type } : { type, token };
}

let timesAsked = 0;

/**
 * Opens the phone binding, unless by the time the carrier answers the user has left the screen or asked again. After a
 * form that was sent, it waits for their return from another page. Never rejects.
 */
export async function bindPhoneByOneKeyLogin(nav: ScreenNav, isAfterForm = false): Promise<void> {
  timesAsked += 1;
  const own = timesAsked;
  const answer = await oneKeyLogin(OneKeyMode.bind).catch(() => null);
  if (answer && own === timesAsked && (isAfterForm || !nav.isCovered)) nav.push('BindPhoneInput', answer);
}

/** Whether the user has a phone and may go on. Anyone else is sent to bind one, and repeats the action afterwards. */
export async function passesPhoneGate(nav: ScreenNav): Promise<boolean> {
  if (isBindPhone(getOwnerInfo())) return true;
  // Not awaited: the carrier may never answer, and who asks here often holds a lock.
  void bindPhoneByOneKeyLogin(nav);
  return false;
}

/** A user without a phone may publish one post. True until it has been used on this device. */
export async function isFirstPublishFeed(): Promise<boolean> {
  return (await storage.findValue<boolean>(IS_FIRST_PUBLISH_FEED)) ?? true;
}

export function setNotFirstPublishFeed() {
  void storage.saveValue(IS_FIRST_PUBLISH_FEED, false);
}
