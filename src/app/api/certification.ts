import type { AdBanner } from '../records/adBanner';
import type { UserInfo } from '../records/user';

/** What the real-name and the shop application have in common. */
export interface ApprovalState {
  status?: number;
  /** 1 when the application is paid for. */
  annualType?: number;
  /** Which fee step follows: 1 the older, 2 the newer. */
  authenticationType?: number;
  /** Sent back unchanged with the application. */
  giveType?: number;
  /** The fee's market goods, URI-encoded. */
  param?: string;
}

export interface Refusal {
  reason?: string;
  /** 1 when the user may apply again. */
  reapply?: number;
}

export interface CertificationValidity {
  /** 0 none, 1 valid, 2 about to end, -1 ended. */
  certificationStatus?: number;
  /** Milliseconds. */
  certificationTime?: number;
  certificationEndTime?: number;
  certificationRemainDay?: number;
  /** 2 when the yearly review failed. */
  annualType?: number;
  /** A shop's owner. */
  ownerInfo?: UserInfo;
}

/** A note whose `content`, if any, is the text of a link. */
export type RightsNote = AdBanner & { content?: string };

export interface AuthenticationRights {
  /** Yuan a year. */
  cost?: number | string;
  value?: {
    authAwards?: RightsNote[];
    noPass?: RightsNote[];
    /** 1 when the right is held without (`noAuth`) or with (`auth`) the certification. */
    authRights?: { title?: string; noAuth?: number | string; auth?: number | string }[];
    officialVideoUrl?: string;
  };
}

export interface AuthenticationCostPlan {
  _id: string;
  /** 1 yearly, 2 for several years. */
  type?: number;
  /** Yuan. */
  cost?: number;
  dailyCost?: number | string;
  validityYear?: number;
  tip?: string;
  /** The plan's market goods, URI-encoded. */
  param?: string;
}
