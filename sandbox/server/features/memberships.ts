/*
 * Serves the membership status, the price comparison and the opening of two membership levels.
 * Opened levels are kept twice: a local relation records each level per user and blocks a second
 * opening, while world.mall.memberships holds one level per user for the code that sets prices.
 * Opening checks the approvals first, then the duplicate, then writes to both.
 */
import { hasShop, isAnnualReviewDue } from '@/app/roles';
import { Membership } from '@/features/market/types';
import type { MembershipEquities, MembershipServiceInfo } from '@/features/wallet/membership/types';
import { Relation } from '../../seed/Relation';
import type { User } from '../../seed/users';
import type { Backend } from '../Endpoints';
import { membershipOf, YEARLY_SAVING } from '../mallPrices';
import { refuse } from '../refuse';

/**
 * Replaces the user's own v while an annual review is due. As qualifies wants exactly 1, neither
 * level can then be opened.
 */
const REVIEW_MISSING = 2;

const SUPER = {
  saveMoney: YEARLY_SAVING,
  freeShippingCouponNum: 4,
  freeShippingCouponCost: 480,
  seckillPrice: 700,
};
const COMMON = { saveMoney: 960, freeShippingCouponNum: 1, freeShippingCouponCost: 120, seckillPrice: 240 };

const columnOf = ({ saveMoney, freeShippingCouponNum }: typeof SUPER, discount: string, seckill: string) => ({
  saveMoney,
  freeShippingCouponNum,
  discount,
  seckill,
});

const COMPARISONS = {
  superMembershipComparisonAuth: columnOf(SUPER, '5折', '1元'),
  membershipComparisonAuth: columnOf(COMMON, '8.5折', '秒杀'),
};

/**
 * The subsidy is what remains of the saving after coupons and seckill: for COMMON, 960 - 120 - 240
 * = 600.
 */
const equitiesOf = (perks: typeof SUPER): MembershipEquities => ({
  ...perks,
  ...COMPARISONS,
  subsidizedPrice: perks.saveMoney - perks.freeShippingCouponCost - perks.seckillPrice,
});

/**
 * A guest gets zeros throughout, so qualifies turns a guest down without a check of its own.
 */
function approvalsOf(user: User | undefined) {
  if (!user) return { v: 0, company_v: 0, company: 0 };
  const v = isAnnualReviewDue(user) ? REVIEW_MISSING : (user.v ?? 0);
  return { v, company_v: user.company_v ?? 0, company: Number(hasShop(user)) };
}

/**
 * Both levels need v to be 1, and the super level needs company_v to be 1 as well. With v 1 and
 * company_v 0, a user may open the common level but not the super one.
 */
function qualifies(user: User | undefined, level: number) {
  const { v, company_v } = approvalsOf(user);
  return v === 1 && (level === Membership.common || company_v === 1);
}

/** The equipment market's memberships. The market's prices follow the highest one opened. */
export function memberships({ api, market, world }: Backend) {
  // Seeded from the world so that memberships held at the start also count as opened. Levels are
  // stored as strings, hence the String calls on both writing and looking up.
  const opened = new Relation();
  for (const [userId, level] of world.mall.memberships) opened.set(userId, String(level));
  const hasOpened = (user: User | undefined, level: number) =>
    Number(opened.has(user?.userId, String(level)));

  api.get('/new/mall/user/membership/service', ({ viewer }): MembershipServiceInfo => ({
    ...approvalsOf(viewer),
    ...COMPARISONS,
    wxNum: 'quorlin_huiyuan',
    membershipService: hasOpened(viewer, Membership.common),
    superMembershipService: hasOpened(viewer, Membership.super),
  }));

  for (const [action, level] of [
    ['openMembership', Membership.common],
    ['openSuperMembership', Membership.super],
  ] as const) {
    api.post(`/new/mall/user/membership/${action}/service`, ({ user }) => {
      // Both checks must come before the writes and count on refuse to end the call.
      if (!qualifies(user, level)) refuse(400, '不符合开通条件');
      if (hasOpened(user, level)) refuse(400, '请勿重复开通');
      opened.set(user.userId, String(level));
      // Math.max keeps a higher level already held when the user later opens a lower one.
      world.mall.memberships.set(user.userId, Math.max(level, membershipOf(world, user)));
    });
  }

  market.get('/mall/user/superMembership/auth/info', () => equitiesOf(SUPER));

  market.get('/mall/user/membership/auth/info', ({ viewer }) => ({
    ...equitiesOf(COMMON),
    membership: membershipOf(world, viewer),
    openSuper: Number(qualifies(viewer, Membership.super)),
  }));
}
