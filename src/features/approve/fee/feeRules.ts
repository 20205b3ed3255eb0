import type { ApprovalState, AuthenticationCostPlan } from '@/app/api/certification';

/** The values of `authenticationType`: a page with the one yearly fee, or a choice of plans. */
export const FeeStep = { single: 1, plans: 2 } as const;

export const needPay = ({ annualType = 1 }: ApprovalState) => annualType === 1;

export const isMultiYear = ({ type }: AuthenticationCostPlan) => Number(type) === 2;

/** Only these have a card, so only these may be chosen. */
export const drawnPlans = (plans: AuthenticationCostPlan[] | undefined) =>
  Array.isArray(plans) ? plans.filter((plan) => Number(plan.type) === 1 || isMultiYear(plan)) : [];
