// The stand-in servers use these too, so nothing here may load React Native.
import type { Clerk } from '@/app/api/companyTeam';
import { isOne } from '@/app/records/common';
import { CompanyRole } from '@/app/records/company';

export const TeamAction = { transfer: 1, promote: 2, remove: 3, demote: 4 } as const;

const ROLE_TITLES: Record<number, string> = {
  [CompanyRole.owner]: '主理人',
  [CompanyRole.manager]: '店经理',
};

/** Only the owner and the managers have one. */
export const roleTitle = ({ companyRole = 0 }: Clerk): string | undefined => ROLE_TITLES[companyRole];

/** How a shop's private-message contact is named. */
export function contactLabel(contact: Clerk = {}) {
  const title = roleTitle(contact);
  return title && `${title}：${contact.nickname ?? ''}`;
}

/** What the owner may do with a member. Only a signed shop has managers to make or unmake. */
export function roleMenu({ companyRole }: Clerk, isSignedShop: boolean) {
  if (companyRole === CompanyRole.partTime) return [{ text: '从本店删除', id: TeamAction.remove }];
  const managerChange =
    companyRole === CompanyRole.manager
      ? { text: '取消店经理', id: TeamAction.demote }
      : { text: '设为店经理', id: TeamAction.promote };
  return [
    { text: '转让主理人', id: TeamAction.transfer },
    ...(isSignedShop ? [managerChange] : []),
    { text: '删除店员', id: TeamAction.remove },
  ];
}

export function identityTag({ bao, handicraft_v, v }: Clerk) {
  if (isOne(bao)) return 'guaranteePill';
  if (isOne(handicraft_v)) return 'craftPill';
  return isOne(v) ? 'realNamePill' : 'uncertifiedPill';
}
