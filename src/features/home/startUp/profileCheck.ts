import { NativeUtils } from '@/app/host/NativeUtils';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import type { UserInfo } from '@/app/records/user';
import { Sector } from '@/app/roles';
import { guideStore } from '@/features/login/guide/guideStore';
import { isIOS } from '@/platform/os';
import { readHostApp } from './hostApp';

function neededFields({ sector }: UserInfo): (keyof UserInfo)[] {
  if (sector === Sector.tattooist) return ['gender', 'nickname', 'province', 'wxNum'];
  return sector === Sector.fan ? ['gender', 'nickname'] : [];
}

// A field that was left empty has been answered.
const isIncomplete = (user: UserInfo) => neededFields(user).some((field) => !(field in user));

/** False when the stored answers cannot be reached; the next start tries again. */
async function prepareGuide({ sector }: UserInfo) {
  try {
    await guideStore.initDataWithSector(sector);
    await guideStore.initData();
    return true;
  } catch {
    return false;
  }
}

function homeAuth() {
  if (!isIOS) return;
  NativeUtils.juvenilesTip();
  NativeUtils.getLocationAuth();
}

/** Sends a user with an incomplete profile to the guide. Everybody else gets the host's start-up prompts. */
export async function checkProfile(nav: ScreenNav) {
  const { userInfo, setting } = await readHostApp();
  const user = userInfo ?? {};
  guideStore.userInfo = user;
  const needsGuide = setting?.prefectInformation === 1 && isIncomplete(user);
  if (needsGuide && (await prepareGuide(user))) nav.push('GuideDetail');
  else homeAuth();
}
