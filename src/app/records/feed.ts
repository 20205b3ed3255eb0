import type { Comment, HotComment } from './comment';
import type { Flag, RegionCode, ServerTime } from './common';
import type { InterLocution } from './interLocution';
import type { Manuscript } from './manuscript';
import type { Topic } from './topic';
import type { UserInfo } from './user';

/** The kinds of post. A post with `feed_video_url` is a video post whatever its kind. */
export const FeedType = {
  /** With `productId`, it shows a portfolio work. */
  textWithPictures: 0,
  text: 1,
  mediaOnly: 2,
  consultation: 5,
  jobWish: 6,
  recruitment: 7,
  secondHand: 8,
  circlePost: 9,
  /** A special-price offer without a sale detail of its own. */
  plainOffer: 10,
  paidManuscript: 11,
  answer: 12,
  specialOffer: 15,
  freeManuscript: 17,
} as const;

/** The lists into which staff copy a post. */
export const FeedChannel = { selection: 1001, gallery: 6000, fanShow: 7000, buyerShow: 21000 } as const;

/** The `application` of offers and manuscripts. */
export const ReviewState = { rejected: -1, inReview: 0, approved: 1 } as const;

/** A post of any kind. */
export interface Feed {
  _id: string;
  /** One of `FeedType`. */
  type?: number;
  /** May hold emoji codes. */
  content?: string;
  /** Of a manuscript, an offer or a portfolio work. */
  title?: string;
  image_urls?: string[];
  feed_video_url?: string;
  feed_video_cover_url?: string;
  /** Words joined by "#". */
  tag?: string;
  userInfo?: UserInfo;
  created?: ServerTime;
  updated?: ServerTime;
  /** With `updated`, the paging cursor of the hot list. */
  refreshed?: string | number;
  /** The city of a consultation or second-hand offer, shown in place of the author's. */
  region?: RegionCode;
  /** How to reach the author of a second-hand offer or an employment post. */
  phonenum?: string;
  wxnum?: string;

  /** The viewer follows the author. */
  isFollow?: Flag;
  liked?: Flag;
  /** The viewer has collected it. */
  isFavorite?: Flag;
  like_count?: number;
  like_users?: UserInfo[];
  comment_count?: number;
  visitCount?: number;
  /** Detail only. */
  comment_list?: Comment[];
  /** Lists only. */
  recommendComment?: HotComment;

  /** The circle that it was posted in. */
  topic?: Partial<Topic>;
  /** The paging cursor of a circle's posts. */
  topicTime?: string | number;
  /** The Q&A topic that it answers. */
  interLocution?: Partial<InterLocution>;
  /** The tattooists mentioned. */
  atUserList?: UserInfo[];
  /** The portfolio work that it shows. */
  productId?: string;
  relativeManuscripts?: Manuscript[];
  /** The author's hot posts. */
  relativeHotFeedList?: Feed[];
  rewardVideo?: number;

  /** Codes of `FeedChannel`. */
  channel?: number[];
  /** Not empty while it is pinned to the top of the hot list. */
  topped?: string;
  /** One of `ReviewState`. */
  application?: number;
  /** 1 on the shelf, 0 taken off. */
  sale?: number;
  /** In the gallery: 0 the uploader's own design, 1 a repost. */
  genre?: string | number;

  /** Consultation: the design wished for. */
  tattoo?: string;
  /** Consultation: the body part. */
  position?: string;
  /** Consultation: when the fan would like it done. */
  intentionalTime?: string;
  /** Consultation lists: 1 until the tattooist has opened it. */
  read?: number;
  /** Consultation lists: the notice to mark as read. */
  noticeId?: string;
}
