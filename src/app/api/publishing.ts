import { appHttp } from '../http/clients';
import type { Id, RegionCode } from '../records/common';
import { FeedType, type Feed } from '../records/feed';
import { withEncryptedPhone } from './encrypted';

/** A post as the publish forms send it. */
export interface FeedDraft {
  /** One of `FeedType`. */
  type?: number | string;
  content?: string;
  /** Upload keys. */
  image_urls?: string[] | null;
  topicId?: string;
  /** The tattooists mentioned. */
  atUserIds?: Id[];
  /** 0 asks for the post to enter the fan show. */
  fanShow?: number;
  /** Buyer show: 1 a customer's tattoo, 2 the author's own. */
  showType?: number;
  /** The author, when staff publish on their behalf. */
  userId?: Id;
  region?: RegionCode;
  wxnum?: string;
  phonenum?: string;
  tattoo?: string;
  position?: string;
  intentionalTime?: string;
}

interface QuestionDraft extends Pick<FeedDraft, 'content' | 'image_urls' | 'wxnum' | 'region'> {
  phoneCall?: string;
}

const putFeed = (data: object) => appHttp.put<Feed>('/new/feeds', { data });

export const publishFeedAPI = (draft: FeedDraft) => putFeed(draft);

/** As `publishFeedAPI`, but the phone number of a second-hand post goes out encrypted. */
export const publishFeedWithDataAPI = (draft: FeedDraft) =>
  Number(draft.type) === FeedType.secondHand ? withEncryptedPhone(draft, putFeed) : putFeed(draft);

export const publishBuyerShowAPI = (data: FeedDraft) => appHttp.put<Feed>('/new/feeds/buyerShow', { data });

/** Staff publish on another user's behalf. */
export const publishReplaceFeedAPI = (data: FeedDraft) =>
  appHttp.put<Feed>('/new/admin/users/foreign/feed', { data });

/** Applies for a place in the fan show. */
export const publishFansShowAPI = (data: FeedDraft) =>
  appHttp.post<Feed>('/new/fanShow/application', { data });

export const publishQuestionAPI = ({ content, phoneCall, image_urls = [], wxnum, region }: QuestionDraft) =>
  putFeed({ content, phoneCall, image_urls, type: FeedType.consultation, wxNum: wxnum, region });

/** Answers a Q&A topic. The form sends `image_urls` as JSON text of full addresses. */
export const putInterLocutionFeedAPI = ({
  content,
  image_urls = [],
  interLocutionId,
}: {
  content?: string;
  image_urls?: string | string[];
  interLocutionId?: Id;
}) => putFeed({ content, image_urls, type: FeedType.answer, interLocutionId });
