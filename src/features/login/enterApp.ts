import { navigation } from '@/app/navigation/navigation';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { isFan } from '@/app/roles';
import { storage } from '@/app/storage/storage';
import { getOwnerInfo } from '@/app/store/store';
import { toast } from '@/app/toast';
import { lightenStatusBarOfHome } from '@/components/bars/ScreenStatusBar';

export type Home = 'MainFans' | 'MainTattooer';

const LAST_PHONE_KEY = 'phoneNum';

/** The home of whoever is signed in now. */
export const ownHome = () => (isFan(getOwnerInfo()) ? 'MainFans' : 'MainTattooer');

/** Leaves the account screens for a home, once the host's state holds the user. */
export function enterApp(nav: ScreenNav, home: Home, greeting?: string) {
  if (greeting) toast(greeting);
  lightenStatusBarOfHome();
  nav.leave(() => {});
  // Whoever has turned back or opened another page meanwhile is signed in all the same, and must not be left on a login screen.
  navigation.reset(home);
}

/** Keeps the number with which a login is tried, whatever comes of it. */
export function saveLastPhoneNum(phoneNum: string) {
  void storage.save({ key: LAST_PHONE_KEY, data: phoneNum });
}

export const loadLastPhoneNum = () => storage.find<string>(LAST_PHONE_KEY);
