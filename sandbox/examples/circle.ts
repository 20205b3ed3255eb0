import type { circleRoutes } from '@/features/circle/routes';
import { createWorld } from '../seed/createWorld';
import { ids } from '../seed/ids';
import type { Examples } from './example';

export const circleExamples: Examples<typeof circleRoutes> = {
  AttentionMessages: { user: 'fan' },
  CircleAttention: { user: 'fan' },
  CircleClassify: { user: 'fan' },
  CircleGuide: { user: 'fan' },
  CircleHeader: { user: 'fan' },
  CircleHot: { user: 'fan' },
  CircleLeast: { user: 'fan' },
  CircleNice: { user: 'fan' },
  JoinCircleSuccess: {
    user: 'fan',
    params: (origin) => ({
      item: JSON.stringify(createWorld(origin).topics.get(ids.topics.notJoined)),
      data: JSON.stringify({ content: '第一只燕子，飞到手臂上了。', topicId: ids.topics.notJoined }),
    }),
  },
  MoreBestTattoo: { user: 'fan' },
  RecommendTattooList: { user: 'fan', params: { showId: ids.feeds.rich } },
  ReplaceSelectTopic: { user: 'staff', params: { userId: ids.users.tattooist } },
  RNCircle: { user: 'fan' },
  SelectTopic: { user: 'fan' },
  SelectTopicGuide: { user: 'fan' },
  TopicList: { user: 'fan', params: { topicId: ids.topics.joined } },
};
