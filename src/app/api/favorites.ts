/*
 * Fetches the user's collected posts, gallery items and articles, each in one request without a
 * page index.
 */
import { appHttp } from '../http/clients';
import { mapPayload } from '../http/mapPayload';
import type { Feed } from '../records/feed';
import type { GalleryItem } from '../records/pictureSet';

/**
 * Any field but `_id` may be absent: unlike the gallery list, articles are not filtered for
 * lacking pictures.
 */
export interface FavoriteArticle {
  _id: string;
  url?: string;
  title?: string;
  cover?: string;
  image_urls?: string[];
  visitCount?: number;
}

export const getFeedsFavoritesAPI = () => appHttp.get<Feed[]>('new/feeds/favorites');

/** Collected works and gallery pictures, less those that have no pictures. */
export const getGalleryFavoritesAPI = () =>
  mapPayload(appHttp.get<GalleryItem[]>('new/gallery/favorites'), (items) =>
    items.filter((item) => item.image_urls),
  );

export const getArticleFavoritesAPI = () => appHttp.get<FavoriteArticle[]>('/new/article/favorites');
