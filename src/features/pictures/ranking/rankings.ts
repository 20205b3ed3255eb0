/*
 * Describes each picture ranking by three functions: the request for its pages, the picture of an
 * entry and what a press opens. The ranking screen looks them up by key and so needs no branches
 * of its own.
 */
import { navigation } from '@/app/navigation/navigation';
import { openGalleryPost } from '@/features/feed/actions/open';
import { getDownloadList, getLikeList } from '../galleryApi';
import { RankedFrom, type DownloadRankingEntry, type LikeRankingEntry } from '../types';

export type RankingEntry = DownloadRankingEntry & LikeRankingEntry;

/**
 * The id must match the entry's `type`; if that one is missing nothing opens, even when another id
 * is present.
 */
function openDownloaded({ type, feedId, pictureSetPicsId, productId }: RankingEntry) {
  if (type === RankedFrom.feed && feedId) openGalleryPost(feedId);
  if (type === RankedFrom.pictureSet && pictureSetPicsId)
    navigation.push('ImageDetail', { _id: pictureSetPicsId });
  if (type === RankedFrom.product && productId) navigation.push('ProductDetail', { _id: productId });
}

function openLiked({ gallery_id }: RankingEntry) {
  if (gallery_id) openGalleryPost(gallery_id);
}

export const RANKINGS = {
  downloads: {
    request: getDownloadList,
    pictureOf: (entry: RankingEntry) => entry.image_url,
    open: openDownloaded,
  },
  likes: {
    request: getLikeList,
    pictureOf: (entry: RankingEntry) => entry.info?.image_urls?.[0],
    open: openLiked,
  },
};

/**
 * Derived from the table, so a new key there widens this type.
 */
export type Ranking = keyof typeof RANKINGS;
