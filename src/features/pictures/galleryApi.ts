import { sizeFirstImages } from '@/app/api/imageInfo';
import { requestListedPage } from '@/app/http/paging';
import type { GalleryItem } from '@/app/records/pictureSet';
import type { DownloadRankingEntry, GallerySearchItems, LikeRankingEntry, RankingQuery } from './types';

const GALLERY_PAGE_SIZE = 26;
const SEARCH_PAGE_SIZE = 10;

/** `type` is one of `GalleryListType`. Each entry's first picture is marked with its size. */
export async function getGalleryListAPI(type: string, index = 0) {
  const res = await requestListedPage<GalleryItem>('/new/gallery/list', { type, index }, GALLERY_PAGE_SIZE);
  if (res.isOk) await sizeFirstImages(res.data.data?.list);
  return res;
}

export const getGallerySearchListAPI = <Kind extends keyof GallerySearchItems>(
  type: Kind,
  key?: string,
  index = 0,
) =>
  requestListedPage<GallerySearchItems[Kind]>(
    '/new/gallery/search/multiple/list',
    { type, key, index },
    SEARCH_PAGE_SIZE,
  );

export const getDownloadList = (params: RankingQuery) =>
  requestListedPage<DownloadRankingEntry>('/new/user/image/downloadList', params);

export const getLikeList = (params: RankingQuery) =>
  requestListedPage<LikeRankingEntry>('/new/user/image/likeList', params);
