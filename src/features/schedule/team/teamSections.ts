import type { Clerk, ClerkSection, Team } from '@/app/api/companyTeam';
import { sameId, type Id } from '@/app/records/common';
import { CompanyRole } from '@/app/records/company';
import { roleMenu } from '@/features/company/team/teamRules';

export interface Member extends Clerk {
  isMe?: boolean;
}

export interface TeamSection extends Pick<Team, 'name' | 'company_sign'> {
  /** Tells the user their own place in this shop. */
  subTitle?: string;
  isOwner: boolean;
  data: Member[];
}

const HINTS: Record<number, string> = {
  0: '您是该店的普通店员',
  [CompanyRole.owner]: '您是该店的主理人，可设置店员身份',
  [CompanyRole.manager]: '您是该店的店经理',
  [CompanyRole.partTime]: '您是该店的兼职纹身师',
};

const SCHEDULE_HINT = '\n点击店员头像，可查看Ta的所有日程';

/** The shops as this user sees them. */
export function teamSections(
  shops: (ClerkSection & Team)[],
  userId: Id | undefined,
  opensSchedules: boolean,
) {
  return shops.map(({ name, company_sign, data: clerks }): TeamSection => {
    const data = clerks.map((clerk): Member =>
      sameId(clerk.userId, userId) ? { ...clerk, isMe: true } : clerk,
    );
    const me = data.find(({ isMe }) => isMe);
    const isOwner = me?.companyRole === CompanyRole.owner;
    const hint = me && HINTS[me.companyRole ?? 0];
    const subTitle = hint && isOwner && opensSchedules ? hint + SCHEDULE_HINT : hint;
    return { name, company_sign, data, isOwner, subTitle };
  });
}

/** What the button of a member's row does, if it has one. */
export function memberAction({ isMe, companyRole }: Member, isOwner: boolean, isFullTime: boolean) {
  if (!isOwner) return isMe ? 'leave' : undefined;
  if (companyRole === CompanyRole.owner) return undefined;
  return isFullTime ? 'manage' : 'leave';
}

/** Unlike the shop's own team page, this one cannot unmake a manager. */
export const roleChoices = ({ companyRole }: Member, isSignedShop: boolean) =>
  roleMenu(
    { companyRole: companyRole === CompanyRole.manager ? CompanyRole.tattooist : companyRole },
    isSignedShop,
  );
