/*
 * Opens the post screens as a fan, with seeded posts and comments chosen for what they show.
 */
import type { feedRoutes } from '@/features/feed/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

export const feedExamples: Examples<typeof feedRoutes> = {
  Accuse: {
    title: '举报',
    user: 'fan',
    // Unlike the other entries this one carries the reported post's text and picture along with
    // its id, and the picture's address needs the origin.
    params: (origin) => ({
      accuseType: 1,
      feedId: ids.feeds.onePicture,
      content: '原创锦鲤半臂，今天收工。本周到店一律五折，加微信还送修复膏，名额有限先到先得！',
      image: `${origin}/cdn/work-koi-7_W_750X750`,
    }),
  },
  CommentDetail: { title: '评论详情', user: 'fan', params: { _id: ids.comments.sixReplies } },
  FeedDetail: { title: '动态详情', user: 'fan', params: { _id: ids.feeds.rich } },
  FeedLikeUserList: { title: '动态点赞列表', user: 'fan', params: { _id: ids.feeds.rich, like_count: 22 } },
};
