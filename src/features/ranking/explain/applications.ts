/*
 * Holds the checks that stand between an application link and the page it leads to. Each function
 * either opens the page or tells the user in a toast what is lacking or already done.
 */
import { navigation } from '@/app/navigation/navigation';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { bindPhoneByOneKeyLogin } from '@/app/phoneGate';
import type { UserInfo } from '@/app/records/user';
import { hasShop, isBindPhone } from '@/app/roles';
import { toast, toastError } from '@/app/toast';

/** The yearly review plays no part here. */
const isNameApproved = (user: UserInfo) => user.v === 1;

/**
 * Only `v === 1` passes; 0, 2 and -1 all end in the toast.
 */
export const onceApproved = (user: UserInfo, action: () => void) =>
  isNameApproved(user) ? action() : toastError('请先完成实名认证');

/**
 * Approval is checked first, then the shop. A shop that is already certified gets no reaction at
 * all.
 */
export function applyShopCertification(user: UserInfo) {
  onceApproved(user, () => {
    if (!hasShop(user)) toastError('请先创建店铺');
    else if (user.company_v !== 1) navigation.push('ShopApprove');
  });
}

/**
 * The phone comes first: a user with `bao` 1 but no bound phone is sent to bind it, not told of
 * the success. `Number` lets `bao` be a numeric string too.
 */
export function applySignatureTattoo(nav: ScreenNav, user: UserInfo) {
  if (!isBindPhone(user)) void bindPhoneByOneKeyLogin(nav);
  else if (Number(user.bao) === 1) toast('您已经申请成功');
  else navigation.push('SignTattoo');
}

export function applyRealName(nav: ScreenNav, user: UserInfo) {
  if (!isBindPhone(user)) void bindPhoneByOneKeyLogin(nav);
  else if (isNameApproved(user)) toast('已经完成实名认证');
  else navigation.push('NameApproveExplainRN');
}

export const openContest = () => navigation.push('WorkVoteHomeNew');
