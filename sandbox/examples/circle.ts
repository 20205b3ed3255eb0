/*
 * Lists who opens the circle screens and with what. Apart from JoinCircleSuccess, whose topic
 * comes from a seeded world, the parameters are fixed ids from the seed, so the screens find
 * records that exist there under the same names.
 */
import type { circleRoutes } from '@/features/circle/routes';
import { createWorld } from '../seed/createWorld';
import { ids } from '../seed/ids';
import type { Examples } from './example';

export const circleExamples: Examples<typeof circleRoutes> = {
  AttentionMessages: { title: '关注消息', user: 'fan' },
  CircleAttention: { title: '关注动态', user: 'fan', hostOnly: true },
  CircleClassify: { title: '圈子分类', user: 'fan' },
  CircleGuide: { title: '圈子引导', user: 'fan' },
  CircleHeader: { title: '圈子头图', user: 'fan', hostOnly: true },
  CircleHot: { title: '热门动态', user: 'fan', hostOnly: true },
  CircleLeast: { title: '最新动态', user: 'fan', hostOnly: true },
  CircleNice: { title: '精选动态', user: 'fan', hostOnly: true },
  JoinCircleSuccess: {
    title: '发布成功',
    user: 'fan',
    // Both values are JSON text, not objects. They have to name the same topic: item is its record
    // and data the post just published in it. If the world had no such topic, JSON.stringify would
    // return undefined and item would be empty.
    params: (origin) => ({
      item: JSON.stringify(createWorld(origin).topics.get(ids.topics.notJoined)),
      data: JSON.stringify({ content: '第一只燕子，飞到手臂上了。', topicId: ids.topics.notJoined }),
    }),
  },
  MoreBestTattoo: { title: '更多优秀纹身师', user: 'fan' },
  RecommendTattooList: { title: '推荐纹身师', user: 'fan', params: { showId: ids.feeds.rich } },
  ReplaceSelectTopic: { title: '选择圈子（替换）', user: 'staff', params: { userId: ids.users.tattooist } },
  RNCircle: { title: '社区', user: 'fan' },
  SelectTopic: { title: '选择圈子', user: 'fan' },
  SelectTopicGuide: { title: '选择圈子引导', user: 'fan' },
  TopicList: { title: '圈子主页', user: 'fan', params: { topicId: ids.topics.joined } },
};
