import { isOne } from '@/app/records/common';
import type { PlanType } from './types';

const THOUSAND = { name: '千人计划', ownUsers: '我的维护' };
const SIGNING = { name: '签约助手', ownUsers: '我的签约' };

export const isThousandPlan = (type: PlanType) => isOne(type);

/** What the plan is called, and those of its users who are in a staff member's own charge. */
export const planWords = (type: PlanType) => (isThousandPlan(type) ? THOUSAND : SIGNING);
