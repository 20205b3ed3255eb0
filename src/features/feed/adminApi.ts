import { appHttp } from '@/app/http/clients';
import type { Id } from '@/app/records/common';

// What staff do with posts. Each takes the post's id unless it says otherwise.

export const GMGalleryFeedAPI = (_id: string) => appHttp.post('/new/gallery/copy', { data: { _id } });
export const unGMGalleryFeedAPI = (_id: string) => appHttp.delete('/new/gallery/copy', { params: { _id } });

export const GMBuyerShowCopyAPI = (_id: string) =>
  appHttp.post('/new/feeds/buyerShow/copy', { data: { _id } });
export const unGMBuyerShowCopyAPI = (_id: string) =>
  appHttp.delete('/new/feeds/buyerShow/copy', { params: { _id } });

export const GMSelectionFeedAPI = (_id: string) => appHttp.post('/new/hotFeeds/copy', { data: { _id } });
export const unGMSelectionFeedAPI = (_id: string) =>
  appHttp.delete('/new/hotFeeds/copy', { params: { _id } });

export const GMFanShowFeedAPI = (_id: string) => appHttp.post('/new/showFans/copy', { data: { _id } });
export const unGMFanShowFeedAPI = (_id: string) => appHttp.delete('/new/showFans/copy', { params: { _id } });

export const GMTopHotFeedAPI = (_id: string) =>
  appHttp.post('/new/admin/feeds/hot/topped', { data: { _id } });
export const unGMTopHotFeedAPI = (_id: string) =>
  appHttp.delete('/new/admin/feeds/hot/topped', { params: { _id } });

export const GMTopFeedAPI = (_id: string) => appHttp.put('/new/admin/hotFeeds/topped', { data: { _id } });

export const GMHotFeedAPI = (_id: string) => appHttp.put('/new/admin/feeds/hot/refresh', { data: { _id } });

export const GMRecommendPoolAPI = (_id: string) =>
  appHttp.post('/new/admin/recommend/gallery/pool', { data: { _id } });

/** Keeps all posts of an author out of the hot list. */
export const GMBlackFeedAPI = (userId: Id) =>
  appHttp.delete('/new/admin/feeds/latest/hot/cancel', { params: { userId } });

export const GMBlackSingleFeedAPI = (_id: string) =>
  appHttp.put('/new/admin/feeds/hot/single/remove', { data: { _id } });

export const GMAdminTopicFeedAPI = (_id: string) =>
  appHttp.delete('/new/admin/topic/feeds/copy', { params: { _id } });

/** Takes a gallery picture's id, which the server reads from the query. */
export const GMGalleryHotCancelAPI = (_id: string) =>
  appHttp.post('/new/admin/gallery/hot/cancel', { params: { _id } });
