import type { Id } from '@/app/records/common';
import type { UserBadges } from '@/app/records/user';
import type { Arbitrator, EnrollInfo, ThreadComment, WorkVoteStep } from './types';

/** An entry, as the public lists show it. */
export interface VoteProduct {
  /** What a vote or a comment names. */
  _id: string;
  /** What opens the entry's page. */
  workVoteFeedId?: string;
  image_urls?: string[];
  enrollInfo?: EnrollInfo;
  workVoteUuid?: string;
  voteCount?: number;
  rank?: number;
  /** Stands in for a missing `rank`. */
  popularityRank?: number;
  /** The judges' votes, in a group that they decide by voting. */
  popularityCount?: number;
  score?: number;
  /** The group's. */
  status?: number;
}

export interface ProductReply extends ThreadComment {
  /** Set when it answers another reply. */
  reply_commentId?: string;
}

export interface ProductComment extends ThreadComment {
  isJudge?: number | string;
  replyList?: ProductReply[];
}

export interface VoteProductDetail extends VoteProduct {
  feed?: WorkVoteStep[];
  voteRank?: number;
  /** Votes behind the entry one place above. */
  voteDiffCount?: number;
  skillScore?: number;
  skillAverage?: number;
  identifier?: Id;
  arbitratorList?: Arbitrator[];
  /** Highest first. */
  scoreList?: number[];
  prize?: { images?: { url?: string }; title?: string; specs?: string };
  comment_list?: ProductComment[];
}

/** What the opener of an entry's page adds to its query. */
export interface ProductQuery {
  popularity?: number;
  year?: Id;
}

/** Whom a comment answers. */
export interface ReplyFields {
  replyId?: string;
  reply_commentId?: string;
  replyUserId?: Id;
  replyNickName?: string;
}

export interface VoteHome {
  list?: { workVoteId: string; title?: string }[];
  /** The three pictures come with the current contest only. */
  award_banner?: string;
  award_banner_button?: string;
  selection_rules?: string;
}

export interface VoteGroup {
  title?: string;
  status?: number;
  finish?: number;
  /** 1 when the judges decide by one vote each, and not by scores. */
  popularity?: number;
  list?: VoteProduct[];
}

export interface VotePoster {
  _id?: string;
  identifier?: Id;
  status?: number;
  rank?: number;
  enrollInfo?: EnrollInfo;
  userInfo?: UserBadges;
  workVoteInfo?: { title?: string };
  workVoteYear?: Id;
  /** The edition. */
  workVoteSe?: Id;
  feed?: WorkVoteStep[];
}

export interface PastContest {
  theme?: string;
  title?: string;
  year?: Id;
  judgesNum?: number;
}

export interface CommunicationTopic {
  topicId?: Id;
  title?: string;
  describe?: string;
  images?: { url?: string; width?: number; height?: number };
}
