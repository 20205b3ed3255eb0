import type { UserInfo } from '@/app/records/user';
import { isAnnualReviewDue } from '@/app/roles';

/** Why the user must first see to the real-name approval. */
export interface ApprovalTip {
  content: string;
  customText: string;
}

export const SHOP_APPROVAL_TIP: ApprovalTip = {
  content: '您需要通过实名认证才能创建店铺哦',
  customText: '去认证',
};

/** A tip that shows goes once the record no longer calls for it. */
export function remainingTip(tip: ApprovalTip | undefined, user: UserInfo) {
  if (tip === SHOP_APPROVAL_TIP) return user.v === 1 ? undefined : tip;
  return tip && approvalGate(user);
}

/** What keeps a tattooist from the professional fields, if anything does. A pending approval does not. */
export function approvalGate(user: UserInfo): ApprovalTip | undefined {
  if (!user.v) return { content: '您需要通过实名认证才能填写职业信息哦', customText: '去认证' };
  // The mark comes as the number itself or inside a record.
  if (user.annual !== 1 && !isAnnualReviewDue(user)) return undefined;
  return { content: '您的实名认证需要年审才能填写职业信息哦', customText: '去年审' };
}
