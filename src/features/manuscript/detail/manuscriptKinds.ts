import { AccuseType } from '@/app/records/accuseTypes';
import { FeedType } from '@/app/records/feed';
import * as api from '../api';

const paid = {
  putOn: api.putManuscriptStatusAPI,
  takeOff: api.deleteManuscriptStatusAPI,
  remove: api.deleteFeedsAPI,
  feature: api.putManuscriptRecommendAPI,
  unfeature: api.deleteManuscriptRecommendAPI,
  collect: api.postManuscriptFavoritesAPI,
  uncollect: api.deleteManuscriptFavoritesAPI,
  accuseType: AccuseType.paidManuscript,
  form: 'MSIssue',
} as const;

const free = {
  putOn: api.putFreeManuscriptStatusAPI,
  takeOff: api.deleteFreeManuscriptStatusAPI,
  remove: api.deleteManuscriptAPI,
  feature: api.putFreeManuscriptRecommendAPI,
  unfeature: api.deleteFreeManuscriptRecommendAPI,
  collect: api.collectFreeManuscriptAPI,
  uncollect: api.unCollectFreeManuscriptAPI,
  accuseType: AccuseType.freeManuscript,
  form: 'MSIssueNew',
} as const;

/** The endpoints and screens in which the two details differ. `type` is the screen's kind, not the record's. */
export const kindOf = (type: number) => (type === FeedType.freeManuscript ? free : paid);
