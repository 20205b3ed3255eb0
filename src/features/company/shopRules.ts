import { sameId } from '@/app/records/common';
import { CompanyRole, type Company } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';
import { distanceText } from '@/components/countFormat';

/** The `model` in which an owner looks at the shop's page. */
export const PREVIEW = 1;

export const GuaranteeState = { signed: 1, certified: 2, none: 3 } as const;

export const isCertified = ({ v }: Company) => v === 1;

export function guaranteeState(shop: Company) {
  if (!isCertified(shop)) return GuaranteeState.none;
  return shop.company_sign ? GuaranteeState.signed : GuaranteeState.certified;
}

/** The shop's own list decides, not the `companyId` of the user's record. */
export const isMember = ({ clerkIdList }: Company, { userId }: UserInfo) =>
  clerkIdList?.some((id) => sameId(id, userId)) ?? false;

const isInCharge = (user?: UserInfo) =>
  user?.companyRole === CompanyRole.owner || user?.companyRole === CompanyRole.manager;

export const isOwnerOf = (shop: Company, user: UserInfo) =>
  isMember(shop, user) && user.companyRole === CompanyRole.owner;

/** The picture screens add that the shop must be the viewer's own. */
export const canEditPictures = (shop: Company, viewer: UserInfo) =>
  isInCharge(shop.hxMsgServiceUserInfo) && isInCharge(viewer);

/** The warning that the owner and the managers get about the shop's certification, if any. */
export function renewalWarning(shop: Company, viewer: UserInfo) {
  if (!isMember(shop, viewer) || !isInCharge(viewer)) return undefined;
  const { certificationStatus, certificationRemainDay = 0 } = shop.certification ?? {};
  if (certificationStatus === 2)
    return { lead: '您的店铺认证将在 ', stressed: `${certificationRemainDay}天`, tail: ' 后到期！' };
  return certificationStatus === -1 ? { lead: '您的店铺认证', stressed: '已过期', tail: '！' } : undefined;
}

export const districtLine = ({ cityName = '', areaName = '' }: Company) => `${cityName}·${areaName}`;

export function addressLine(shop: Company) {
  const metres = Number(shop.distance);
  return `${districtLine(shop)} ${shop.address ?? ''} ${metres ? `距您${distanceText(metres)}` : ''}`;
}
