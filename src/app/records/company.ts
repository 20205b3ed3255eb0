import type { ContactQuota, Flag, Id, RegionCode } from './common';
import type { UserInfo } from './user';

/** A member's role in a shop. A tattooist may also arrive as 0. */
export const CompanyRole = { tattooist: 1, owner: 2, manager: 3, partTime: 4 } as const;

/** A tattoo shop. */
export interface Company extends ContactQuota {
  companyId?: Id;
  name?: string;
  logo?: string;
  /** The shop's description. */
  faith?: string;
  province?: RegionCode;
  city?: RegionCode;
  area?: RegionCode;
  provinceName?: string;
  cityName?: string;
  areaName?: string;
  address?: string;
  /** Two coordinates, in the order that the host's map takes. */
  location?: number[];
  /** From the viewer: metres on the shop page, ready text in lists. */
  distance?: number | string;
  /** 1 when the business is certified. */
  v?: number;
  /** 0 none, 1 certified, 3 and 5 certified for that many years, 2 and -1 yearly review due. */
  certification_status?: number;
  /** Has signed the service guarantee. */
  company_sign?: Flag;
  /** 0 none, 1 signed, 3 and 5 signed for that many years. */
  company_sign_status?: number;
  certification?: {
    /** 0 none, 1 valid, 2 about to end, -1 ended. */
    certificationStatus?: number;
    certificationRemainDay?: number;
  };
  /** Popularity; may have a fraction. */
  hot?: number;
  /** Its place in its city's popularity ranking. */
  cityRanking?: { city?: RegionCode; ranking?: number };
  /** In lists: the shop nearest to the viewer. */
  nearest?: Flag;
  /** Its works. */
  poNumber?: number;
  clerkNum?: number;
  /** Every member, whatever the role. */
  clerkIdList?: Id[];
  /** The member who answers the shop's private messages. */
  hxMsgServiceUserId?: Id;
  hxMsgServiceUserInfo?: UserInfo;
  phoneNum?: string;
  companyWxNum?: string;
  /** The viewer follows the shop. */
  isFavorite?: Flag;
  /** Photos of the premises. */
  environment?: string[];
  /** `specialType`: 3 one design for one person, 2 group buy, any other a flash sale. */
  specialTattooList?: { _id?: string; specialType?: number; title?: string }[];
}
