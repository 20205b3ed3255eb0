import type { manuscriptRoutes } from '@/features/manuscript/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const { paid, free, bought } = ids.manuscripts;

export const manuscriptExamples: Examples<typeof manuscriptRoutes> = {
  ManuscriptDetail: {
    title: '免费手稿详情',
    user: 'fan',
    params: { _id: free, from: 'recommend' },
    hostOnly: true,
  },
  MSBuySuccess: { title: '已购手稿原图', user: 'fan', params: { _id: bought } },
  MSCatalogue: { title: '手稿分类', user: 'fan' },
  MSCatalogueTwice: { title: '一个分类的手稿', user: 'fan', params: { name: '水墨' } },
  MSChoiceTags: { title: '选择手稿标签', user: 'tattooist', params: { tempArray: '["水墨","仙鹤"]' } },
  MSDetail: { title: '手稿详情', user: 'fan', params: { _id: paid } },
  MSIssue: { title: '发布付费手稿', user: 'tattooist', params: { isEdit: false } },
  MSIssueNew: { title: '发布免费手稿', user: 'tattooist', params: { isEdit: false } },
  MSList: { title: '纹身手稿', user: 'tattooist' },
  MSNList: { title: '手稿商城', user: 'tattooist', hostOnly: true },
  MSSearch: { title: '搜索手稿', user: 'fan' },
  MSSelectIssue: { title: '选择发布方式', user: 'tattooist' },
  MSSimpleList: { title: '热门手稿', user: 'fan', params: { title: '热门', type: 3 } },
  SearchMoreManuscript: {
    title: '手稿搜索结果',
    user: 'fan',
    params: { searchContent: '传统' },
    hostOnly: true,
  },
  UserManuscriptList: {
    title: '一位作者的手稿',
    user: 'fan',
    params: { userId: ids.users.freelancer, nickname: '野火' },
  },
};
