import type { Id, ServerTime, WrappedId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';

export const NoticeGroup = { followsAndLikes: 1, comments: 2, consultations: 3 } as const;

/** What a notice is about: a post, a consultation, or a picture or set, whose id comes wrapped. */
export interface NoticeSubject extends Omit<Feed, '_id'> {
  _id?: string | WrappedId;
  from?: string | number;
}

/** Tells the viewer what another user did with their posts, comments, sets or profile. */
export interface FeedNotice {
  _id: string;
  type?: number;
  extra?: NoticeSubject;
  /** The user who acted. */
  userInfo?: UserInfo;
  /** The user whose profile was liked. */
  ownerId?: Id;
  content?: string;
  /** Also the paging cursor. */
  created?: ServerTime;
  updated?: ServerTime;
  read?: boolean;
}

/** The items of each of `NoticeGroup`. A consultation comes as the post itself, with a `noticeId`. */
export interface NoticeItems {
  1: FeedNotice;
  2: FeedNotice;
  3: Feed;
}
