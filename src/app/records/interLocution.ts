import type { Id } from './common';
import type { Feed } from './feed';
import type { UserInfo } from './user';

/** A Q&A topic: a question that the platform puts up and users answer with posts. */
export interface InterLocution {
  interLocutionId: Id;
  title?: string;
  desc?: string;
  /** The description, as recommendations carry it. */
  content?: string;
  imgUrlList?: string[];
  /** Likes. */
  hot?: number;
  /** Answers. */
  reply?: number;
  follower_count?: number;
  /** "1" when the viewer follows it. */
  favorite?: string | number;
  userInfo?: UserInfo;
  hotReplyFeed?: Feed;
}
