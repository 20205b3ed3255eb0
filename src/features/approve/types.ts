import type { CertificationValidity, Refusal } from '@/app/api/certification';
import type { UserInfo } from '@/app/records/user';

/** The values of `certificationStatus` in a validity record. */
export const Validity = { expired: -1, none: 0, valid: 1, expiring: 2 } as const;

/** The `status` of an application that was never sent. */
export const NO_APPLICATION = -100;

/** Where an application stands with the staff who review it. */
export type Verdict = 'inReview' | 'passed' | 'refused';

/** In each field 1 is held. For `v` and `company_v`, anything but 0 and 1 awaits the yearly review. */
export interface CertificationStatus {
  v?: number;
  handicraft_v?: number;
  company_v?: number;
  company_sign?: number;
  company_training?: number;
}

export interface ApproveInfo {
  certificationStatus?: CertificationStatus;
  /** Places for signed shops that are still open in the user's city. */
  signTattooRemain?: number;
}

export interface SkillValidity extends CertificationValidity {
  userInfo?: UserInfo;
}

/** How the staff reach someone who asks to sign a shop or to enrol a school. */
export interface Contact {
  realName: string;
  phoneNum: string;
  wxNum: string;
  cityName: string;
}

/** The application for either contract. Each has status codes of its own. */
export interface ContractApplication extends Partial<Contact>, Refusal {
  /** The works in the user's portfolio. */
  productNum?: number;
  status?: number;
}
