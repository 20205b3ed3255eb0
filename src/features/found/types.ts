import type { AdBanner } from '@/app/records/adBanner';
import type { Feed } from '@/app/records/feed';
import type { InterLocution } from '@/app/records/interLocution';

/** An article as lists carry it. */
export interface ArticleSummary {
  _id: string;
  title?: string;
  /** The address of its page. */
  url?: string;
  img?: string;
  /** Shown in place of `img` on the discover page and among recommendations. */
  cover?: string;
  visitCount?: number;
  comment_count?: number;
  /** 1 marks a much-read piece of knowledge. */
  hot?: number;
}

export interface TattooKnowCategory {
  _id: string;
  name?: string;
  /** Its featured articles. */
  list?: ArticleSummary[];
}

export interface FindBanner extends AdBanner {
  /** JSON text with further parameters for the host's page. */
  params?: string;
}

/** The fans' discover page. A section that is missing is not shown. */
export interface FindPage {
  recommendInterLocution?: InterLocution[];
  banner?: FindBanner;
  TattooKnow?: ArticleSummary[];
  /** The news. */
  WonderfulFeed?: ArticleSummary[];
  /** One page of video posts. */
  list?: Feed[];
}

/** A picture or a text of a body that the app draws itself. */
export interface ArticleBlock {
  /** "pic" for a picture; anything else is a text. */
  key?: string;
  /** The picture's address, or the text. */
  value?: string;
  width?: number;
  height?: number;
  align?: string;
}

/** The values of `loadH5Type`. With any other, `h5Content` is HTML text. */
export const BodyForm = { page: 1, blocks: 3 } as const;

/** An article that the platform publishes, with all its comments. */
export interface OfficialFeed extends Pick<
  Feed,
  '_id' | 'title' | 'userInfo' | 'comment_list' | 'comment_count' | 'like_count' | 'liked' | 'isFavorite'
> {
  loadH5Type?: number;
  /** Its page, which is also what is shared. */
  url?: string;
  h5Content?: string | ArticleBlock[];
  recommendOfficialFeed?: ArticleSummary[];
}

/** The `type` of the article lists. */
export const ArticleKind = { knowledge: '1', news: '2' } as const;
