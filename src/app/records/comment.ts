import type { ServerTime, WrappedId } from './common';
import type { UserInfo } from './user';

interface CommentBase {
  _id: string;
  /** May hold emoji codes. */
  content?: string;
  /** Uploaded pictures or stickers. */
  image_urls?: string[];
  userInfo?: UserInfo;
  /** The user answered, when that is not simply the author of the comment above. */
  replyUserInfo?: UserInfo;
  created?: ServerTime;
  likeCount?: number;
  /** 1 when the viewer likes it. */
  favorite?: number;
}

/** A top-level comment on a post. */
export interface Comment extends CommentBase {
  feedId?: string;
  updated?: ServerTime;
  /** 1 when staff have marked it as a hot comment. */
  recommend?: number;
  replyList?: CommentReply[];
}

/** A reply to a comment, or to another reply under it. Replies never nest. */
export interface CommentReply extends CommentBase {
  /** The top-level comment. Having it is what tells a reply from a comment. */
  comment_id: string;
}

/** The hot comment that a card shows. */
export interface HotComment extends Omit<Comment, '_id'> {
  _id?: WrappedId | string;
}
