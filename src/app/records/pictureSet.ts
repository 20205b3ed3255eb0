import type { Flag, Id, ServerTime, WrappedId } from './common';
import type { Feed } from './feed';
import type { UserInfo } from './user';

/** A user's album. */
export interface PictureSet {
  _id: string;
  title?: string;
  cover?: string;
  /** 1 public, 0 private. */
  isPublic?: number;
  /** Lists of followed, liked or visited sets still carry deleted ones. */
  deleted?: Flag;
  /** 1 when featured. */
  select?: number;
  /** 1 when a followed set has new pictures. */
  followUpdateTip?: number;
  pictureCount?: number;
  visitCount?: number;
  like_count?: number;
  follower_count?: number;
  shareCount?: number;
  isLike?: Flag;
  isFollow?: Flag;
  /** The set of downloads, to which its owner cannot add by hand. */
  download?: Flag;
  ownerId?: Id;
  ownerInfo?: UserInfo;
  /** Detail only: one page of pictures. */
  picsList?: PictureSetPic[];
}

/** The post or work that a picture was saved from. */
export interface PictureSource {
  _id: string;
  userInfo?: UserInfo;
  updated?: ServerTime;
}

/** A picture in a set. */
export interface PictureSetPic {
  _id: string;
  image_url?: string;
  /** Its first author has deleted it. */
  deleted?: Flag;
  updated?: ServerTime;
  feed?: PictureSource;
  product?: PictureSource;
  like_users?: UserInfo[];
  like_count?: number;
  isLike?: Flag;
  pictureSet?: PictureSet;
  /** The sets that hold it. */
  relativeSetCount?: number;
  relativeSetList?: PictureSet[];
  /** Codes of `FeedChannel`. */
  feedChannel?: number[];
}

/** A picture as its own detail reply sends it. */
export interface PictureSetPicDetail extends Omit<PictureSetPic, '_id'> {
  _id?: WrappedId;
}

/** An entry of the gallery: the post whose first picture is shown. */
export interface GalleryItem extends Feed {
  /** Not empty when the picture lies in a set. */
  pictureSetPicId?: string;
}
