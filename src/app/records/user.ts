import type { ContactQuota, Flag, Id, RegionCode } from './common';
import type { Company } from './company';

/** What decides the badges beside a name. */
export interface UserBadges {
  /** Real-name approval: -1 in review, 0 none, 1 approved, 2 yearly review missing. */
  v?: number;
  officialAccount?: Flag;
  /** Has signed the service guarantee. */
  bao?: Flag;
  /** 1 when the craft is certified. */
  handicraft_v?: number;
  /** 1 for the gold, silver and bronze craft medal in turn. */
  handicraft_g?: number;
  handicraft_s?: number;
  handicraft_c?: number;
}

/** What users say about themselves. */
export interface UserProfile {
  nickname?: string;
  avatar?: string;
  /** 1 male, 0 female; missing until chosen. */
  gender?: number;
  /** The self-introduction. */
  faith?: string;
  province?: RegionCode;
  city?: RegionCode;
  area?: RegionCode;
  wxNum?: string;
  /** The background picture of the profile page. */
  topBanner?: string;
  /** 1 when the user has a tattoo. */
  haveTattoo?: number;
  /** The year of entering the trade. */
  employmentYear?: number;
  /** Words joined by "#". */
  tattooStyle?: string;
  /** Words joined by "#". */
  tattooElement?: string;
  /** Yuan an hour. */
  servicePrice?: number | string;
}

/** The user's place in a shop. */
export interface UserEmployment {
  /** Missing, empty or 0 without a shop. */
  companyId?: Id;
  /** One of `CompanyRole`. */
  companyRole?: number;
  company?: Company;
  /** The shop with its address, on a profile. */
  companyInfo?: Company;
  /** 1 when the shop's business is certified. */
  company_v?: number;
  company_sign?: Flag;
  /** The shop's owner, on the user's own record. */
  companyOwnerInfo?: UserInfo;
}

export interface UserCounts {
  following_count?: number;
  follower_count?: number;
  /** Likes received. */
  like?: number;
  /** Popularity; may have a fraction. */
  hot?: number;
  /** Posts, as a profile counts them. */
  feedNum?: number;
  /** Posts, as the user's own record counts them. */
  feed_count?: number;
  productNum?: number;
  /** Days since registering. */
  registerDay?: number;
  /** Years in the trade. */
  workVYear?: number;
}

/** Progress through the hygiene course. */
export interface HealthExamination {
  /** 1 all chapters studied, 2 exam taken. */
  status?: number;
  /** 1 when the exam was passed. */
  level?: number;
  /** 1 when the user may study and sit the exam. */
  allow?: number;
  examinationTime?: string | number;
  /** A chapter's `status` is 1 once studied. */
  chapter?: { title?: string; status?: number }[];
}

/** A set-up task of a tattooist's smart assistant. */
export interface AssistantTask {
  /** 1 real-name approval, 2 profile, 3 hygiene exam, 4 joining a shop. */
  type?: number;
  /** 1 finished, 0 not. */
  status?: number;
  title?: string;
  description?: string;
}

/** Where withdrawals go. */
export interface BankCard {
  /** The bank's code, such as "CMBCCNBS". */
  bank?: string;
  cardNum?: string;
  /** The holder. */
  name?: string;
}

/** What only the user's own record carries. */
export interface UserAccount {
  /** The legal name and the ID number, from the real-name approval. */
  name?: string;
  idCard?: string;
  /** Missing until a card is bound. */
  bankcard?: BankCard;
  phonenum?: string;
  countryCode?: string | number;
  noBindPhone?: boolean;
  /** Real-name approval must come before sharing works to the community. */
  needNameApprove?: Flag;
  /** Each lets the user publish that kind of employment post without real-name approval. */
  canPublicRecruit?: Flag;
  canPublicJob?: Flag;
  isBindWx?: Flag;
  /** Each is set while that outside account is bound. */
  wxOpenId?: string;
  qqOpenId?: string;
  sinaOpenId?: string;
  appleOpenId?: string;
  /** The user allows personalised recommendations. */
  recommendContentAuth?: Flag;
  /** The user may use the host's scanner. */
  allowScan?: Flag;
  /** Has published a consultation. */
  isPublicConsultation?: Flag;
  /** Has published a post in the training area. */
  isPublicCultivation?: Flag;
  /** 1 gives the empty picture grid of the post form a plain picture icon. */
  allowPublicVideoFeed?: number;
  followingCompanyNum?: number;
  /** The signing places left in a tattooist's city. */
  signTattooRemain?: number;
  /** How complete the profile is, 0 to 100. */
  percentage?: number;
  companyCertification?: { tipType?: number };
  smartAssistant?: { percentage?: number | string; list?: AssistantTask[] };
}

/** The signed-in user, or any user that the server describes. An empty record is a tourist. */
export interface UserInfo
  extends UserAccount, UserBadges, UserProfile, UserEmployment, UserCounts, ContactQuota {
  userId?: Id;
  /** 0 fan, 30 tattooist, 1 or missing tourist. */
  sector?: number;
  /** Staff level: 100 opens staff views, 110 is an administrator. */
  role?: number;
  /** 1 while the yearly review is due. Some replies send the number alone. */
  annual?: { annual?: number } | number;
  /** The profile says whether the user has a tattoo. */
  showTattoos?: Flag;
  healthExamination?: HealthExamination;
  /** The hygiene exam: 1 passed, 0 failed, missing when not taken. */
  exam?: number;
  /** 1 when a tattooist's contact details are public. */
  contactType?: number;
  workPhone?: string;
  /** The viewer follows this user. */
  isFollowed?: Flag;
  /** This user is on the viewer's black list. */
  inBlack?: Flag;
  banned?: Flag;
  /** The account has been closed. */
  cancel?: Flag;
  /** A tattooist from abroad, who has a reduced profile with a `mailbox`. */
  isForeign?: Flag;
  mailbox?: string;
  /** 1 when staff may publish on this user's behalf. */
  insteadOfSend?: Flag;
  /** 0 when the tattooist is not in the thousand programme, whose members staff look after. */
  inTProgram?: Flag;
  /** The staff member who does so. */
  TProgramMaintainer?: string;
}

/** The payload of a login, registration or login check. The host keeps it whole. */
export interface LoginInfo {
  userInfo?: UserInfo;
  /** One-key login only: 1 when the number has an account, which is now signed in. */
  register?: number;
  /** One-key login only: the number behind the carrier's token. */
  phone?: string;
}

export const Gender = { female: 0, male: 1 } as const;
