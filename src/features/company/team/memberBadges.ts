import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { craftMedals } from '@/components/approval/userBadges';

// What is said of a member's craft is shown to tattooists alone.

export function clerkBadge(clerk: UserInfo, viewer: UserInfo) {
  if (!clerk.v) return undefined;
  if (clerk.officialAccount) return 'officialAccount';
  if (clerk.bao) return 'guarantee';
  return (isTattoo(viewer) && craftMedals(clerk)[0]) || 'realName';
}

/** For the tattooist whom a review names. */
export function reviewedBadge({ bao, handicraft_v, v }: UserInfo, viewer: UserInfo) {
  if (bao) return 'guaranteePill';
  if (handicraft_v && isTattoo(viewer)) return 'craftPill';
  return handicraft_v || v ? 'realNamePill' : undefined;
}
