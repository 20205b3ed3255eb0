import type { FollowItem } from '@/app/api/following';
import type { ServerTime } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import type { Feed } from '@/app/records/feed';
import type { InterLocution } from '@/app/records/interLocution';
import type { PictureSet, PictureSetPic } from '@/app/records/pictureSet';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import type { Topic } from '@/app/records/topic';
import type { UserInfo } from '@/app/records/user';
import type { ShopCoupon } from '@/features/coupon/types';

/** The kinds of following update. The server may send later ones, which are not drawn. */
export const AttentionType = {
  followedUser: 1,
  likedFeed: 2,
  followedPictureSet: 3,
  commentedFeed: 4,
  followedQuestion: 5,
  publishedFeed: 6,
  circleFeed: 7,
  newPictures: 8,
  shopWorks: 9,
  shopTattooist: 10,
  shopOffer: 11,
  shopCoupon: 12,
  newAnswer: 13,
} as const;

/** Something that a followed user, set, shop, circle or Q&A topic did. `type` decides which fields it carries. */
export interface AttentionMessage {
  _id: string;
  /** One of `AttentionType`. */
  type?: number;
  created?: ServerTime;
  /** The followed user who acted. A new post or answer has its author in `feedInfo`. */
  userInfo?: UserInfo;
  followUserInfo?: UserInfo;
  feedInfo?: Feed;
  /** The text of the comment. */
  comment?: string;
  pictureSetInfo?: PictureSet;
  pictureSetPicInfo?: PictureSetPic;
  interlocutionInfo?: InterLocution;
  topicInfo?: Topic;
  companyInfo?: Company;
  productInfo?: { images?: string[]; updated?: ServerTime };
  /** The tattooist who joined the shop. */
  clerkInfo?: UserInfo;
  specialTattooInfo?: SpecialTattoo;
  activityInfo?: Partial<ShopCoupon>;
}

/** The notices that the user can switch off. */
export type FollowNotice =
  | 'followUserCommentFeedTip'
  | 'followUserFollowUserTip'
  | 'followUserLikeFeedTip'
  | 'followTopicPublicFeedTip';

/** Whether each notice is on, and (`…Show`) whether its switch is offered. A missing field counts as true. */
export type FollowNoticeSetting = Partial<
  Record<FollowNotice | `${FollowNotice}Show` | 'followCircleTipShow', boolean>
>;

export interface CircleNoticeSetting {
  topicId: string;
  title?: string;
  /** Notices of new posts in this circle are on. */
  tip?: boolean;
}

/** What the user follows, by the list's `type`. */
export interface FollowedItems {
  1: FollowItem;
  2: Company;
}
