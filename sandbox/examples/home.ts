import type { homeRoutes } from '@/features/home/routes';
import type { Examples } from './example';

export const homeExamples: Examples<typeof homeRoutes> = {
  GallerySearch: { user: 'fan' },
  HomeSearch: { user: 'fan', params: { open: 1 } },
  PicturesSearch: { user: 'fan' },
  RNHome: { user: 'fan' },
  SearchMorePictureSet: { user: 'fan', params: { searchContent: '传统', type: 1 } },
};
