/*
 * Opens the home page and its search screens as a fan; just two of them need parameters, which are
 * plain values.
 */
import type { homeRoutes } from '@/features/home/routes';
import type { Examples } from './example';

export const homeExamples: Examples<typeof homeRoutes> = {
  GallerySearch: { title: '图库搜索', user: 'fan' },
  HomeSearch: { title: '首页搜索', user: 'fan', params: { open: 1 } },
  PicturesSearch: { title: '图集搜索', user: 'fan' },
  RNHome: { title: '首页', user: 'fan' },
  SearchMorePictureSet: { title: '更多图集', user: 'fan', params: { searchContent: '传统', type: 1 } },
};
