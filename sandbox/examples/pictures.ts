import type { picturesRoutes } from '@/features/pictures/routes';
import { ids } from '../seed/ids';
import { art } from '../seed/pictures';
import type { Examples } from './example';

const ownSet = { user: 'fan', params: { _id: ids.pictureSets.byFan } } as const;

export const picturesExamples: Examples<typeof picturesRoutes> = {
  GalleryCate: { user: 'fan' },
  GalleryDetail: { user: 'fan', params: { _id: ids.feeds.circlePost } },
  GallerySearchRN: { user: 'fan', params: { keyword: '水墨' } },
  GallerySearchTab: { user: 'tattooist', params: { searchContent: '传统' } },
  ImageDetail: { user: 'fan', params: { _id: ids.pictures.inFeaturedSet } },
  ImageLikeUserList: { user: 'fan', params: { _id: { $id: ids.pictures.inFeaturedSet }, like_count: 6 } },
  NewPictures: { user: 'fan' },
  NicePictures: { user: 'fan' },
  PicturesAddImage: { user: 'fan', params: { _id: ids.pictureSets.empty, cover: '' } },
  PicturesBrowser: {
    user: 'fan',
    params: (origin) => ({
      imageUrls: JSON.stringify(
        [art('koi', 1), art('wave', 2, 'wide'), art('peony', 3, 'square')].map(
          (key) => `${origin}/cdn/${key}`,
        ),
      ),
      index: 0,
      _id: ids.feeds.rich,
    }),
  },
  PicturesDetail: { user: 'fan', params: { _id: ids.pictureSets.featured } },
  PicturesEdit: ownSet,
  PicturesList: { user: 'fan' },
  RankingHot: { user: 'fan' },
  RNGallery: { user: 'tattooist' },
  SettingCover: ownSet,
};
