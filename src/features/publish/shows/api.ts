import { sizeFirstImages } from '@/app/api/imageInfo';
import { requestPage, type Listed, type OffsetQuery } from '@/app/http/paging';
import type { Feed } from '@/app/records/feed';

const ShowOrder = { latest: 1, hot: 2 } as const;

/** `hasMore` is always false here: the show screens judge the end of their lists themselves. */
async function requestShows(path: string, params?: object | null) {
  const res = await requestPage<Listed<Feed>>(path, params);
  if (res.isOk) await sizeFirstImages(res.data.data?.list);
  return res;
}

export const getHotFansShowAPI = (params?: OffsetQuery | null) =>
  requestShows('/new/showFans/list', { ...params, type: ShowOrder.hot });

export const getLatestFansShowAPI = (params?: OffsetQuery | null) =>
  requestShows('/new/showFans/list', { ...params, type: ShowOrder.latest });

export const getFeedsBuyerShowAPI = (params?: OffsetQuery | null) =>
  requestShows('/new/feeds/buyerShow/list', params);

/** Fan shows for the big-picture view, starting with `showId`. */
export const getFansShowWithFirstAPI = (params?: (OffsetQuery & { showId?: string }) | null) =>
  requestShows('/new/feed/showFans/bigPicture/list', params);
