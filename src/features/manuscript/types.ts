import type { Manuscript } from '@/app/records/manuscript';
import type { UserInfo } from '@/app/records/user';

export const ManuscriptListType = { featured: 1, newest: 2, hot: 3, search: 4 } as const;

export interface FreeManuscriptDetail extends Manuscript {
  /** 1 when the viewer has used up today's downloads. */
  downloadLimit?: number;
  /** How many pictures one person may download in a day. */
  downloadLimitNum?: number;
  /** For the host's picture browser. */
  usedAdCard?: number;
}

export type Created = Pick<Manuscript, '_id'>;

export interface ManuscriptFields {
  /** Only when editing. */
  _id?: string;
  title: string;
  content: string;
  tag: string;
  genreTagStr: string;
}

export interface PaidManuscriptForm extends ManuscriptFields {
  /** As typed. */
  price: string;
  /** As typed. */
  stock: string;
  manuscript_urls: string[];
  /** Empty without a video. */
  manuscript_video_url: string;
}

export interface FreeManuscriptForm extends ManuscriptFields {
  image_urls: string[];
}

export interface ManuscriptCategory {
  /** Also its search word. */
  title?: string;
  /** Not 0 when highlighted. */
  recommend?: number;
}

export interface ManuscriptCategoryGroup {
  title?: string;
  list?: ManuscriptCategory[];
}

/** A line of the buy or sale order list. */
export interface ManuscriptOrder {
  /** The order number. */
  billId?: string;
  createdTime?: string | number;
  /** The manuscript; its price is in yuan. */
  commodityInfo?: { _id?: string; pics?: string[]; price?: number | string };
  /** The author. */
  userInfo?: UserInfo;
  buyerInfo?: UserInfo;
  /** In lists that mix kinds, 3 marks a manuscript. */
  orderType?: number;
}

export interface VideoInfo {
  /** A sound stream has no size. */
  streams?: { width?: number; height?: number }[];
}

export interface ManuscriptHomeParams {
  /** The text "false" leaves room for the host's tab bar. */
  back?: string;
}

export interface IssueParams {
  isEdit?: boolean;
  /** When editing: the manuscript as JSON text. */
  detail?: string;
}

export interface TagChoice {
  tags: string[];
  genreTagStr: string;
}
