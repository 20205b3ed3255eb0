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
import { submitRegister, type RegisterAction, type RegistrationParams } from '../profile/submitRegister';
import { guideStore } from './guideStore';

/** The registration that keeps everything the user has proven. */
function registerActionFor({ isThird, info }: RegistrationParams): RegisterAction {
  if (info?.password) return isThird ? thirdRegister : register;
  if (!isThird) return captchaRegister;
  return info?.captcha ? captchaThirdRegister : thirdRegisterWithoutPhone;
}

/** Like the two saves below, it answers whether it succeeded, and has shown any failure. */
export async function createAccount(params: RegistrationParams, sector: number) {
  const login = await submitRegister(registerActionFor(params), params.info, sector);
  if (!login) return false;
  guideStore.adopt(login);
  void guideStore.setValue('sector', sector);
  return true;
}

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
