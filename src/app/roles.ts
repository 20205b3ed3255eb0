// The stand-in servers use these too, so nothing here may load React Native.
import type { UserInfo } from './records/user';

type MaybeUser = UserInfo | null | undefined;

export const Sector = { fan: 0, tourist: 1, tattooist: 30 } as const;

const STAFF_ROLE = 100;
const GM_ROLE = 110;

const sectorOf = (user: MaybeUser) => user?.sector ?? Sector.tourist;

export const isTourist = (user: MaybeUser) => sectorOf(user) === Sector.tourist;

export const isFan = (user: MaybeUser) => sectorOf(user) === Sector.fan;

export const isTattoo = (user: MaybeUser) => sectorOf(user) === Sector.tattooist;

/** Platform staff of any level. */
export const isStaff = (user: MaybeUser) => (user?.role ?? 0) >= STAFF_ROLE;

/** Platform staff with administrator rights. */
export const isGM = (user: MaybeUser) => (user?.role ?? 0) >= GM_ROLE;

export const isAnnualReviewDue = ({ annual }: UserInfo) => typeof annual === 'object' && annual?.annual === 1;

/** Real-name approved, and not lapsed for want of the yearly review. */
export const isNameApprove = (user: UserInfo) => user.v === 1 && !isAnnualReviewDue(user);

/** A tattooist who must still pass, or renew, the real-name approval. */
export const needShowNameApprove = (user: MaybeUser) => isTattoo(user) && !isNameApprove(user ?? {});

export const isBindPhone = (user: MaybeUser) => !user?.noBindPhone;

export const hasShop = ({ companyId }: UserInfo) => Boolean(companyId) && companyId !== '0';
