import { CompanyRole } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';
import { toastError } from '@/app/toast';

export const isShopOwner = ({ companyRole }: UserInfo) => Number(companyRole) === CompanyRole.owner;

export const mayWriteOff = (user: UserInfo) =>
  isShopOwner(user) || Number(user.companyRole) === CompanyRole.manager;

/** Any standing but none will do, also a certification that is due for review. */
export const mayEnrol = ({ company_sign, company_v }: UserInfo) =>
  [company_sign, company_v].some((standing) => Boolean(Number(standing)));

/** Tells the user when the typed quantity is too large. Whatever else is wrong with it is for the server to say. */
export function passesMaximum(typed: string, maximum: number | undefined) {
  const isTooLarge = Number(typed) > Number(maximum);
  if (isTooLarge) toastError(`最大设置数量为${maximum}`);
  return !isTooLarge;
}
