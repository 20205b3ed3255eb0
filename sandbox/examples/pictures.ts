import type { picturesRoutes } from '@/features/pictures/routes';
import { ids } from '../seed/ids';
import { art } from '../seed/pictures';
import type { Examples } from './example';

const ownSet = { user: 'fan', params: { _id: ids.pictureSets.byFan } } as const;

export const picturesExamples: Examples<typeof picturesRoutes> = {
  GalleryCate: { title: '图库分类', user: 'fan' },
  GalleryDetail: { title: '图库详情', user: 'fan', params: { _id: ids.feeds.circlePost } },
  GallerySearchRN: { title: '图库搜索页', user: 'fan', hostOnly: true, params: { keyword: '水墨' } },
  GallerySearchTab: { title: '图库搜索结果', user: 'tattooist', params: { searchContent: '传统' } },
  ImageDetail: { title: '图片详情', user: 'fan', params: { _id: ids.pictures.inFeaturedSet } },
  ImageLikeUserList: {
    title: '图片点赞列表',
    user: 'fan',
    params: { _id: { $id: ids.pictures.inFeaturedSet }, like_count: 6 },
  },
  NewPictures: { title: '新建图集', user: 'fan' },
  NicePictures: { title: '精选图集', user: 'fan' },
  PicturesAddImage: { title: '添加到图集', user: 'fan', params: { _id: ids.pictureSets.empty, cover: '' } },
  PicturesBrowser: {
    title: '浏览大图',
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
  PicturesDetail: { title: '图集详情', user: 'fan', params: { _id: ids.pictureSets.featured } },
  PicturesEdit: { title: '编辑图集', ...ownSet },
  PicturesList: { title: '图集列表', user: 'fan' },
  RankingHot: { title: '图片热榜', user: 'fan' },
  RNGallery: { title: '图库', user: 'tattooist' },
  SettingCover: { title: '设置封面', ...ownSet },
};
