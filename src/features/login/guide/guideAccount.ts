import { inTurn } from '@/app/inTurn';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import type { OnProgress } from '@/app/progress';
import { Sector } from '@/app/roles';
import {
  captchaRegister,
  captchaThirdRegister,
  register,
  thirdRegister,
  thirdRegisterWithoutPhone,
} from '../actions';
import { placeFields } from '../profile/answers';
import { loginUpdate, saveProfile, sendProfile } from '../profile/saveProfile';
import {
  newcomerOf,
  submitRegister,
  type RegisterAction,
  type RegistrationParams,
} from '../profile/submitRegister';
import { guideStore } from './guideStore';

/** The registration that keeps everything the user has proven. */
function registerActionFor({ isThird, info }: RegistrationParams): RegisterAction {
  if (info?.password) return isThird ? thirdRegister : register;
  if (!isThird) return captchaRegister;
  return info?.captcha ? captchaThirdRegister : thirdRegisterWithoutPhone;
}

/**
 * Answers the account's `sector`, or nothing: the failure has been shown, or the user has left. One that they left before
 * may still be under way, and make the very account.
 */
export const createAccount = inTurn(async (nav: ScreenNav, params: RegistrationParams, chosen: number) => {
  const newcomer = newcomerOf(params);
  if (guideStore.hasAccountOf(newcomer)) return guideStore.data.sector;
  if (nav.isGone) return undefined;
  const account = await submitRegister(nav, registerActionFor(params), params, chosen);
  if (!account || !guideStore.adopt(account.login, newcomer)) return undefined;
  void guideStore.setValue('sector', account.sector);
  return account.sector;
});

/** Like the save below, it answers whether it succeeded, and has shown any failure. */
export async function saveQuestionnaire(onProgress: OnProgress) {
  const { duo1, huode } = guideStore.data;
  const changes = { tattooLevel: duo1.id ?? '', useTarget: JSON.stringify(huode.map(({ id }) => id)) };
  const update = loginUpdate(guideStore.saveData);
  return (await sendProfile(changes, onProgress, '正在上传数据')) && update(changes);
}

export async function saveGuideProfile(onProgress: OnProgress) {
  const { sector, nicheng, xingbie, touxiang, chengshi, weixin } = guideStore.data;
  const isTattooist = sector === Sector.tattooist;
  // An outside account's avatar has an address already.
  const avatar = touxiang && /^https?:/i.test(touxiang.uri) ? touxiang.uri : '';
  const needsUpload = !avatar && (touxiang !== '' || isTattooist);
  const changes = {
    nickname: nicheng,
    avatar,
    gender: xingbie,
    ...placeFields(chengshi),
    ...(isTattooist && { wxNum: weixin }),
  };
  const update = loginUpdate(guideStore.saveData);
  const saved = await saveProfile(changes, needsUpload ? touxiang : undefined, onProgress);
  return saved !== undefined && update(saved);
}
