import type { publishRoutes } from '@/features/publish/routes';
import { createWorld } from '../seed/createWorld';
import { ids } from '../seed/ids';
import { times } from '../seed/lists';
import type { Examples } from './example';

const author = JSON.stringify({ userId: ids.users.freelancer, nickname: '野火' });

export const publishExamples: Examples<typeof publishRoutes> = {
  PublishFeed: { title: '发布动态', user: 'fan' },
  ReplacePublishFeed: { title: '发布动态（替换）', user: 'staff', params: { userInfo: author } },
  PublishTopic: { title: '发布到圈子', user: 'fan', hostOnly: true },
  FollowingTattooList: { title: '提到纹身师', user: 'fan', params: { users: '[]' } },
  ReplaceFollowingTattooList: {
    title: '提到纹身师（替换）',
    user: 'staff',
    params: { users: '[]', userInfo: author },
  },

  InterLocutionList: { title: '问答列表', user: 'fan' },
  QuestionAndAnswer: { title: '问答详情', user: 'fan', params: { _id: ids.interLocutions.hot } },
  IssueAnswer: {
    title: '写回答',
    user: 'fan',
    params: { _id: ids.interLocutions.hot, title: '你的第一个纹身，背后有什么故事？' },
  },

  PublishQuestion: { title: '发布咨询', user: 'fan' },
  ChooseQuestionFeedTime: { title: '选择纹身时间', user: 'fan' },
  QuestionRecommend: { title: '咨询推荐', user: 'fan' },
  QuestionDetail: {
    title: '咨询详情',
    user: 'tattooist',
    params: (origin) => createWorld(origin).feeds.get(ids.feeds.consultation),
  },
  QuestionList: { title: '咨询列表', user: 'tattooist' },
  SameCityQuestions: { title: '同城咨询', user: 'owner' },
  QuestionsWrapper: { title: '咨询广场', user: 'tattooist' },
  QuestionFeedMessages: { title: '咨询消息', user: 'tattooist' },

  BuyShowRelease: { title: '发布买家秀', user: 'tattooist' },
  ShowTattooRelease: { title: '发布纹身秀', user: 'fan' },
  RNIssueShow: {
    title: '秀纹身',
    user: 'fan',
    params: (origin) => ({
      imagesData: JSON.stringify(times(2, (n) => ({ uri: `${origin}/cdn/sample-${n + 1}` }))),
    }),
  },
  ReleaseChoose: { title: '选择发布类型', user: 'tattooist' },
  RNFansShow: { title: '纹身秀', user: 'fan' },
  FansShowListSingle: {
    title: '纹身秀列表',
    user: 'fan',
    hostOnly: true,
    params: { showId: ids.feeds.byFan },
  },
};
