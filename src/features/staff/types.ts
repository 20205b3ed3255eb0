import type { Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';

/** 1 is the thousand programme, anything else the signing assistant. It is passed on as the host gave it. */
export type PlanType = number | string;

/** Milliseconds or date text; 0 means never. */
type Time = number | string;

export interface StaffMember {
  name?: string;
  nickname?: string;
}

/** When a user's remarks were last changed, and by whom. */
export interface LastRemark {
  remarksTime?: string;
  remarksTimeUser?: string;
}

export interface ThousandNotice {
  /** 2 and 7 announce a post and 3 a work, in `other`. Any other kind is about the user alone. */
  type?: number;
  created?: string;
  title?: string;
  other?: Feed;
  index?: number;
  userInfo?: UserInfo & { maintainerName?: string; latestLoginTime?: Time; remarks?: LastRemark };
}

export interface MaintainedUser extends LastRemark {
  userInfo?: UserInfo;
  title?: string;
  latestLoginTime?: Time;
  /** The last post. */
  feedTimes?: Time;
  /** The last portfolio work. */
  productTimes?: Time;
  /** Short texts that the server makes to stand beside the times. */
  latestLogin?: string;
  latestFeed?: string;
  /** The staff member in charge. */
  adminInfo?: StaffMember;
}

export interface StaffRemark {
  adminInfo?: StaffMember;
  content?: string;
  created?: string;
}

export interface RemarkThread {
  list?: StaffRemark[];
  /** Whom it is about, and who is in charge of them. */
  user?: { userInfo?: UserInfo; adminInfo?: StaffMember };
}

export const RemoveType = { feed: 1, work: 2 } as const;

export interface RemoveReason {
  removeType?: number;
  reasonType?: number;
  /** What the author is told. */
  description?: string;
}
