import { Sector } from '@/app/roles';
import type { World } from '../seed/createWorld';
import { CAPTCHA } from '../seed/personas';
import { type User } from '../seed/users';
import { decrypt, type Fields } from './fields';
import { refuse } from './refuse';

/** The stand-in host's one-key token is "onekey-" and the number. */
export const phoneBehind = (token = '') => /^onekey-(\d+)$/.exec(token)?.[1] ?? refuse(400, '一键登录已失效');

/** What the older captcha check answers, and the older registrations ask for. */
export const registrationTokenOf = (phone = '') => `checked-${phone}`;

/** A one-key token proves its number as well as a captcha does. */
export function checkCaptcha(phone: string | undefined, captcha: string | undefined) {
  if (!phone) refuse(400, '请输入手机号');
  if (captcha !== CAPTCHA && captcha !== `onekey-${phone}`) refuse(400, '验证码错误');
  return phone;
}

/** The number of an encrypted "number=captcha". */
export function provenPhone(fields: Fields) {
  const [phone, captcha] = decrypt(fields).split('=');
  return checkCaptcha(phone, captcha);
}

/** The accounts, by their phone numbers. */
export function accountsOf(world: World) {
  const find = (phone?: string) => world.users.all.find(({ phonenum }) => phone && phonenum === phone);

  function assertFree(phone?: string) {
    if (find(phone)) refuse(406, '该手机号已注册');
  }

  function givePhone(user: User, phonenum: string, countryCode = '86') {
    assertFree(phonenum);
    Object.assign(user, { phonenum, countryCode, noBindPhone: false });
  }

  function create(phone: string | undefined, { tattooer, countryCode, password, nickname, avatar }: Fields) {
    const userId = world.newId();
    const user: User = {
      userId,
      nickname: nickname || `新朋友${userId}`,
      avatar,
      sector: Number(tattooer) > 0 ? Sector.tattooist : Sector.fan,
      noBindPhone: true,
      follower_count: 0,
      following_count: 0,
      registerDay: 1,
      percentage: 30,
    };
    if (phone) givePhone(user, phone, countryCode);
    if (password) world.passwords.set(userId, password);
    return world.users.add(user);
  }

  const get = (phone?: string) => find(phone) ?? refuse(404, '该手机号还未注册');
  return { find, get, assertFree, givePhone, create };
}
