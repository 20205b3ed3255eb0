import { appHttp } from '../http/clients';
import type { Id } from '../records/common';
import type { Feed } from '../records/feed';

/** A report. It names what it is about by one of the ids. */
export interface Accusation {
  accuseType: number;
  /** A shop's report has none. */
  reasonType?: number;
  description?: string;
  /** Upload keys. */
  evidence_image?: string[];
  feedId?: Id;
  /** A user. */
  reportedId?: Id;
  companyId?: Id;
  productId?: Id;
  commentId?: Id;
  pictureSetId?: Id;
  pictureSetPicId?: Id;
}

/** For `WebViewArticleFeed`. The twin for the details of posts is in `features/feed/api.ts`. */
export const getFeedInfoAPI = (_id: string) => appHttp.get<Feed>('/new/feeds/detail', { params: { _id } });

/** For the articles and the staff's notices. Posts elsewhere have a twin in `features/feed/api.ts`. */
export const collectFeedAPI = (_id: string) =>
  appHttp.post('/new/feeds/article/favorites', { data: { _id } });

/** Undoes the `collectFeedAPI` above. Its twin for posts is in `features/feed/api.ts`. */
export const unCollectFeedAPI = (_id: string) =>
  appHttp.delete('/new/feeds/article/favorites', { params: { _id } });

export const likeAPI = (feed_id: string) => appHttp.post('/new/feeds/detail/like', { data: { feed_id } });

export const unlikeAPI = (feed_id: string) =>
  appHttp.delete('/new/feeds/detail/like', { params: { feed_id } });

export const accuseAPI = (data: Accusation) => appHttp.put('/new/accuse', { data });
