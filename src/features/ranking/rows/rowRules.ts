import type { RegionCode } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { knownRegionNames } from '@/app/regions';
import { isTattoo } from '@/app/roles';
import type { AppState } from '@/app/store/appState';
import type { BadgeKind } from '@/assets/badges/Badge';
import type { BadgeLabelKind } from '@/assets/badges/BadgeLabel';
import { authorBadge, craftMedals } from '@/components/approval/userBadges';

export type PillKind = Extract<BadgeLabelKind, `${string}Pill`>;

/** A picture, or a pill with words. */
export type RankBadge = BadgeKind | PillKind | undefined;

export const NO_SHOP = '无店铺';

const AS_PICTURE: Partial<Record<NonNullable<RankBadge>, BadgeKind>> = {
  guaranteePill: 'guarantee',
  realNamePill: 'realName',
  uncertifiedPill: 'uncertified',
};

/** On the city recommendations' cards: pills, but for the medals. */
export function cardBadge(user: UserInfo, app: AppState): RankBadge {
  const kind = authorBadge(user, app);
  return kind === 'officialAccount' ? 'officialPill' : kind;
}

/** In the city ranking: the same order without the official mark, in pictures but for the craft pill. */
export function cityRowBadge(user: UserInfo, app: AppState): RankBadge {
  const kind = cardBadge({ ...user, officialAccount: false }, app);
  return kind && (AS_PICTURE[kind] ?? kind);
}

/** In the hub and the style ranking, a tattooist without approval wears nothing at all. */
export const rankRowBadge = (user: UserInfo, app: AppState): RankBadge =>
  isTattoo(user) && !user.v ? undefined : cityRowBadge(user, app);

export const craftRowBadge = (user: UserInfo): RankBadge => craftMedals(user)[0];

export function femaleRowBadge(user: UserInfo): RankBadge {
  if (user.bao) return 'guarantee';
  return craftRowBadge(user) ?? (user.v === 1 ? 'realName' : undefined);
}

/** The district, when it is known, before the shop's name. */
export const workplaceLine = (
  area: RegionCode | undefined,
  shopName: string | undefined,
  separator = ' | ',
) => [...knownRegionNames(area), shopName].filter(Boolean).join(separator);

export const hasDistance = (distance: string | number | undefined) => !!distance && distance !== '0';
