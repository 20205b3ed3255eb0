import type { publishRoutes } from '@/features/publish/routes';
import { createWorld } from '../seed/createWorld';
import { ids } from '../seed/ids';
import { times } from '../seed/lists';
import type { Examples } from './example';

const author = JSON.stringify({ userId: ids.users.freelancer, nickname: '野火' });

export const publishExamples: Examples<typeof publishRoutes> = {
  PublishFeed: { user: 'fan' },
  ReplacePublishFeed: { user: 'staff', params: { userInfo: author } },
  PublishTopic: { user: 'fan' },
  FollowingTattooList: { user: 'fan', params: { users: '[]' } },
  ReplaceFollowingTattooList: { user: 'staff', params: { users: '[]', userInfo: author } },

  InterLocutionList: { user: 'fan' },
  QuestionAndAnswer: { user: 'fan', params: { _id: ids.interLocutions.hot } },
  IssueAnswer: {
    user: 'fan',
    params: { _id: ids.interLocutions.hot, title: '你的第一个纹身，背后有什么故事？' },
  },

  PublishQuestion: { user: 'fan' },
  ChooseQuestionFeedTime: { user: 'fan' },
  QuestionRecommend: { user: 'fan' },
  QuestionDetail: {
    user: 'tattooist',
    params: (origin) => createWorld(origin).feeds.get(ids.feeds.consultation),
  },
  QuestionList: { user: 'tattooist' },
  SameCityQuestions: { user: 'owner' },
  QuestionsWrapper: { user: 'tattooist' },
  QuestionFeedMessages: { user: 'tattooist' },

  BuyShowRelease: { user: 'tattooist' },
  ShowTattooRelease: { user: 'fan' },
  RNIssueShow: {
    user: 'fan',
    params: (origin) => ({
      imagesData: JSON.stringify(times(2, (n) => ({ uri: `${origin}/cdn/sample-${n + 1}` }))),
    }),
  },
  ReleaseChoose: { user: 'tattooist' },
  RNFansShow: { user: 'fan' },
  FansShowListSingle: { user: 'fan', params: { showId: ids.feeds.byFan } },
};
