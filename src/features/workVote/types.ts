import type { Company } from '@/app/records/company';
import type { Flag, Id, ServerTime } from '@/app/records/common';

export const GroupStatus = {
  /** Only in the user's own list. */
  timedOut: -2,
  past: -1,
  notStarted: 0,
  signUp: 1,
  upload: 2,
  scoring: 3,
  voting: 4,
  ended: 5,
} as const;

export const GroupType = { tattoo: 1, manuscript: 2 } as const;

export interface Period {
  startTime?: ServerTime | number;
  stopTime?: ServerTime | number;
}

export interface Paragraph {
  title?: string;
  desc?: string;
}

/** A user, as far as the contest describes one. */
export interface Player {
  userId?: Id;
  nickname?: string;
  avatar?: string;
  /** The name in the points ranking. */
  name?: string;
}

/** One group of the contest. */
export interface WorkVote {
  workVoteId: string;
  title?: string;
  /** The category. */
  style?: string;
  /** One of `GroupStatus`. */
  status?: number;
  /** Sign-up, upload, scoring and voting. The awards are announced as the last begins. */
  time?: Period[];
  /** The viewer's entry has been submitted for judging. */
  workCommit?: boolean;
  /** The viewer's entry number, in their own list. */
  workVoteUuid?: string;
}

export interface WorkVoteDetail extends WorkVote {
  /** One of `GroupType`. */
  type?: number;
  /** The viewer's entry. */
  workVoteFeedId?: string;
  /** Each is true once that step has been saved. */
  workBefore?: boolean;
  workFilming?: boolean;
  workAfter?: boolean;
  workBeforeBgImg?: string;
  workFilmingBgImg?: string;
  workAfterBgImg?: string;
  /** The pages of the full rules and of the agreement. */
  rule?: string;
  enrollRule?: string;
  illustration?: Paragraph[];
  ruleOutline?: Paragraph[];
}

export interface ContestHome {
  list?: WorkVote[];
  rule?: string;
  isArbitrator?: Flag;
  banner?: string;
}

/** The model before tattooing, the making of the work, and the finished work. */
export type StepType = 'workBefore' | 'workFilming' | 'workAfter';

export interface WorkVoteStep {
  type?: StepType;
  image_urls?: string[];
  video_url?: string[];
  content?: string;
  /** Of the finished work: 1 an own design, 2 with borrowed elements, 3 a copy. */
  originality?: number | string;
}

/** One contestant's entry in one group. */
export interface WorkVoteFeed {
  identifier?: Id;
  workVoteInfo?: { title?: string; type?: number };
  userInfo?: Player;
  feed?: WorkVoteStep[];
  rule?: string;
  created?: string;
}

export type EnrollField = 'nickName' | 'name' | 'idCard' | 'companyName' | 'phone' | 'wx' | 'address';

export type Enroll = Partial<Record<EnrollField, string>>;

export interface EnrollHistory extends Enroll {
  /** There is an earlier sign-up. */
  enroll?: Flag;
}

export interface ConfirmedEnroll extends Enroll {
  identifier?: Id;
}

export interface EnrollInfo {
  name?: string;
  userId?: Id;
}

export const FREE_SIGN_UP = 2;

export interface EnrollFee {
  title?: string;
  /** Yuan. */
  cost?: number | string;
  des?: string;
  /** Anything but `FREE_SIGN_UP` is paid. */
  type?: number;
}

/** A group, as its judge sees it. */
export interface WorkVoteGrade extends Period {
  workVoteId: string;
  title?: string;
  /** 1 to score, 2 scored, 3 to comment on, 4 commented on. */
  status?: number;
  /** Entries. */
  num?: number;
}

export interface WorkVoteGradeFeed extends WorkVoteFeed {
  _id: string;
  image_urls?: string[];
  /** The judge's own; missing until given. */
  score?: number;
  /** The neighbours in the group; empty at its ends. */
  feedIdUp?: string;
  feedIdDown?: string;
}

export interface AwardEntry {
  workVoteFeedId: string;
  workVoteUuid?: Id;
  image_urls?: string[];
  score?: number;
  rank?: number;
  /** The judge has commented on it. */
  comment?: Flag;
}

export interface WorkVoteAwardList {
  rankList?: AwardEntry[];
  extList?: AwardEntry[];
  finish?: Flag;
}

/** What the comments of all threads have in common. */
export interface ThreadComment {
  _id: string;
  userInfo?: Player;
  replyUserInfo?: Player;
  created?: ServerTime;
  content?: string;
}

export interface WorkVoteGradeComment extends ThreadComment {
  isJudge?: number | string;
  image_urls?: string[];
  audio_url?: string;
  /** Seconds. */
  duration?: number | string;
}

export interface CommentedEntry extends WorkVoteFeed {
  score?: number;
  comment_list?: WorkVoteGradeComment[];
}

/** A judge. */
export interface Arbitrator {
  userId?: Id;
  name?: string;
  images?: string[];
  desc?: string;
  experience?: string;
  userInfo?: { avatar?: string; company?: Pick<Company, 'name'> };
}

export interface PointsRank {
  rank?: number;
  userInfo?: Player;
  accumulatePoints?: number;
}

export interface PointsRanking {
  list?: PointsRank[];
  /** 1 until the first group has ended. */
  type?: number;
}

/** How a player did in one group. */
export interface TakePart extends PointsRank {
  workVoteInfo?: { title?: string };
  enrollInfo?: EnrollInfo;
  /** Missing until the scores are published. */
  score?: number;
  /** Not empty when the entry can be opened. */
  url?: string;
  workVoteFeedId?: string;
}

export interface PointsDetail {
  userInfo?: Player;
  workVoteAccumulatePoints?: number;
  workVoteAccumulatePointsRank?: number | string;
  workVoteNum?: number;
  accumulatePointList?: TakePart[];
}

/** The parcel with a trophy. */
export interface WorkVotePostInfo {
  /** 0 until it has been posted. */
  status?: number;
  postNo?: string;
  comName?: string;
  express?: { context?: string; time?: string }[];
}

export interface WorkVoteTeam {
  workVoteTeamId?: Id;
  /** The viewer is the captain. */
  owner?: Flag;
  workVoteTeamInfo?: { ownerId?: Id; teamMemberList?: Player[] };
}

export interface TeamCheck {
  canQuit?: Flag;
  /** Whether another team can be joined afterwards. Each check numbers this in its own way. */
  type?: number;
}

export const TeamAction = { kick: 1, transfer: 2, dissolve: 3 } as const;
