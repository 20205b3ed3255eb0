import type { feedRoutes } from '@/features/feed/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

export const feedExamples: Examples<typeof feedRoutes> = {
  Accuse: {
    user: 'fan',
    params: (origin) => ({
      accuseType: 1,
      feedId: ids.feeds.onePicture,
      content: '原创锦鲤半臂，今天收工。本周到店一律五折，加微信还送修复膏，名额有限先到先得！',
      image: `${origin}/cdn/work-koi-7_W_750X750`,
    }),
  },
  CommentDetail: { user: 'fan', params: { _id: ids.comments.sixReplies } },
  FeedDetail: { user: 'fan', params: { _id: ids.feeds.rich } },
  FeedLikeUserList: { user: 'fan', params: { _id: ids.feeds.rich, like_count: 22 } },
};
