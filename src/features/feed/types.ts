import type { FavoriteArticle } from '@/app/api/favorites';
import type { FollowItem } from '@/app/api/following';
import type { Comment, CommentReply } from '@/app/records/comment';
import type { Feed } from '@/app/records/feed';
import type { PictureSet } from '@/app/records/pictureSet';

export interface NewComment {
  /** Null for a comment of pictures alone. */
  content: string | null;
  feed_id: string;
  /** The top-level comment that a reply is filed under. */
  comment_id?: string | null;
  /** The reply that is answered. */
  commentReply_id?: string | null;
  image_urls?: string[] | null;
}

export interface CommentInfo {
  comment?: Comment;
  /** All of its replies. */
  list?: CommentReply[];
  feed?: Feed;
}

/** An article in the lists of what the user liked or commented on. */
export interface ArticleEntry extends FavoriteArticle {
  /** A short label. */
  tip?: string;
}

/** The items of the user's likes, by `type`. */
export interface LikedItems {
  1: Feed;
  2: PictureSet;
  3: ArticleEntry;
}

/** The items of the user's records, by `type`: 1 to 3 browsed, 4 and 5 commented on, 6 to 8 liked. */
export interface RecordItems {
  1: FollowItem;
  2: Feed;
  3: PictureSet;
  4: Feed;
  5: ArticleEntry;
  6: Feed;
  7: PictureSet;
  8: ArticleEntry;
}

/** What the form of a portfolio work and that of a gallery application both send. */
interface WorkFields {
  _id?: string | null;
  title: string;
  tag: string;
  genreTagStr: string;
  description: string;
}

export interface ProductForm extends WorkFields {
  /** The upload key of each new picture, the address of each one already online. */
  images: string[];
  /** 1 shares the work to the community as well. */
  share?: number;
}

export interface GalleryApplication extends WorkFields {
  image_urls: string[];
  /** 0 the user's own work, 1 a repost. */
  genre: number;
}
