import type { CompanyAuthenticationConfig } from '@/features/approve/companyApprovalApi';
import type { ContractApplication } from '@/features/approve/types';
import type { AuthenticationConfig, HandicraftAuthentication } from '@/features/approve/userApprovalApi';
import { ids } from './ids';
import { art, type Cdn } from './pictures';

const { tattooist, owner } = ids.users;

/** When a certification began and when it ends, in milliseconds. */
export type Period = [start: number, end: number];

export const DAY = 86_400_000;
export const YEAR = 365 * DAY;

export function yearEndingIn(days: number): Period {
  const end = Date.now() + days * DAY;
  return [end - YEAR, end];
}

/** The applications for certifications, by user id; those of shops by shop id. */
export const seedApprovals = (cdn: Cdn) => ({
  /** The tattooist's review leads to the single fee, the owner's to the choice of plans. */
  names: new Map<string, AuthenticationConfig>([[owner, { authenticationType: 2 }]]),
  namePeriods: new Map<string, Period>([
    [tattooist, yearEndingIn(9)],
    [owner, yearEndingIn(214)],
    [ids.users.lapsed, yearEndingIn(-40)],
  ]),
  shops: new Map<string, CompanyAuthenticationConfig>(),
  skills: new Map<string, HandicraftAuthentication>([
    [
      tattooist,
      {
        status: -1,
        reapply: 1,
        reason: '证明材料中看不到获奖人姓名，请补充奖状或颁奖合影',
        exhibitionName: '江南纹身艺术展',
        exhibitionRank: '水墨组一等奖',
        exhibitionStringTime: '2024-10-19',
        image: [cdn(art('koi', 1)), cdn(art('mountain', 2))],
      },
    ],
  ]),
  signings: new Map<string, ContractApplication>(),
  enrolments: new Map<string, ContractApplication>(),
});
