import type { UserBadges, UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import type { AppState } from '@/app/store/appState';
import type { BadgeLabelKind } from '@/assets/badges/BadgeLabel';
import type { Metal } from '@/assets/colors';

const MEDAL_FIELDS = [
  ['gold', 'handicraft_g'],
  ['silver', 'handicraft_s'],
  ['bronze', 'handicraft_c'],
] as const;

/** The user's craft medals, highest first. */
export const craftMedals = (user: UserBadges): Metal[] =>
  MEDAL_FIELDS.filter(([, field]) => user[field] === 1).map(([metal]) => metal);

/** The one badge beside an author's name. Only tattooists see the craft badge, unless a setting shows it to all. */
export function authorBadge(
  author: UserInfo,
  { userInfo: viewer, setting }: AppState,
): Extract<BadgeLabelKind, 'officialAccount' | Metal | `${string}Pill`> | undefined {
  if (author.officialAccount) return 'officialAccount';
  if (author.bao) return 'guaranteePill';
  const [medal] = craftMedals(author);
  if (medal) return medal;
  if (!author.v) return isTattoo(author) ? 'uncertifiedPill' : undefined;
  const seesCraft = isTattoo(viewer) || setting?.isShowHandicraftV;
  return author.handicraft_v === 1 && seesCraft ? 'craftPill' : 'realNamePill';
}
