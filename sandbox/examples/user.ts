import type { userRoutes } from '@/features/user/routes';
import { ids } from '../seed/ids';
import { art } from '../seed/pictures';
import type { Examples } from './example';

const { master, tattooist } = ids.users;

const waveWork = (origin: string) => ({
  _id: ids.products.byTattooist,
  title: '逆流',
  images: [1000, 1001, 1002].map((variant) => `${origin}/cdn/${art('wave', variant)}`),
});

export const userExamples: Examples<typeof userRoutes> = {
  AddProductSucceed: {
    title: '作品发布成功',
    user: 'tattooist',
    params: (origin) => ({ product: { ...waveWork(origin), productNum: 14 } }),
  },
  AttentionCompanyList: { title: '关注的店铺', user: 'fan' },
  AttentionRemindSet: { title: '关注提醒设置', user: 'fan' },
  AttentionTab: { title: '我的关注', user: 'tattooist' },
  BlackList: { title: '黑名单', user: 'fan' },
  CircleAttentionRemindSet: { title: '圈子提醒设置', user: 'fan' },
  FollowerList: { title: '粉丝列表', user: 'fan', params: { userId: master } },
  FollowingList: { title: '关注列表', user: 'fan', params: { userId: master } },
  FollowingUserList: { title: '关注的用户', user: 'fan', hostOnly: true },
  PersonalIntroductionDetail: {
    title: '个人简介',
    user: 'fan',
    params: {
      content:
        '墨斋刺青驻店。画了十年国画，现在把皮肤当宣纸。\n\n只接原创，一人一图。预约前请先告诉我想纹的部位、大小，还有它对你的意义，我们聊清楚了再动笔。\n\n每周二店休，一年内免费补色一次。',
    },
  },
  ProductDetail: { title: '作品详情', user: 'fan', params: { _id: ids.products.byTattooist } },
  ProductionList: { title: '作品列表', user: 'staff' },
  ProductionType: { title: '作品分类', user: 'fan', params: { userId: tattooist } },
  ProductionTypeList: {
    title: '分类作品',
    user: 'fan',
    params: { title: '手臂', tag: '手臂', userId: tattooist },
  },
  ProductTags: {
    title: '作品标签',
    user: 'tattooist',
    params: {
      tagsStr: '手臂#新传统#锦鲤',
      titleWithTagsStr: 'partTags:手臂##styleTags:新传统##elementTags:锦鲤',
    },
  },
  PublishGallery: { title: '图库投稿', user: 'fan' },
  PublishProduct: { title: '发布作品', user: 'tattooist' },
  TattooersWrapper: { title: '找纹身师', user: 'fan' },
  User: { title: '个人主页', user: 'fan', params: { userId: tattooist } },
};
