import { FeedChannel, FeedType } from '@/app/records/feed';
import type { HomeRecord } from '../../host/views/home/homeRecord';
import { advertisedOffers, listedShop } from '../../seed/offers';
import type { Backend } from '../Endpoints';
import { articleUrl, mostLikedFirst, picturedIn } from '../queries';

const TOURIST = 1;
const WEB_PAGE = 2;
const EARLIER_CONSULTATIONS = 28_640;

/** Each with the number of its picture and of its article. */
const CAMPAIGNS = [
  ['第一次纹身前，先读这一篇', 1],
  ['本周精选：东方传统', 2],
  ['夏日恢复期护理指南', 3],
] as const;

const NOTICES = ['细线、点刺还是 Old School？三分钟看懂', '到店先看这三样：针具、消毒和报价'];

/** The home page. So that the sandbox opens on a clear page, no ad floats over it, and only shop owners get the coupon entry. */
export function home({ api, world }: Backend) {
  const article = (title: string, id: number) => ({
    title,
    type: WEB_PAGE,
    url: articleUrl(world, id),
  });

  api.get('/new/homepage', ({ viewer, show }): HomeRecord => {
    const posts = world.feeds.all;
    const hot = posts.filter(({ type }) => type === FeedType.circlePost).sort(mostLikedFirst);
    const asked = posts.filter(({ type }) => type === FeedType.consultation);
    return {
      sector: viewer?.sector ?? TOURIST,
      companyActivity: 1,
      banners: CAMPAIGNS.map(([title, id]) => ({
        ...article(title, id),
        img: world.cdn(`banner-${id}_W_1404X656`),
      })),
      dailyRecommendation: picturedIn(world, FeedChannel.gallery).slice(3, 6).map(show.feed),
      notices: NOTICES.map(article),
      questionsList: { count: EARLIER_CONSULTATIONS + asked.length },
      fanShowFeeds: picturedIn(world, FeedChannel.fanShow).slice(0, 6).map(show.feed),
      reBanner: [{ ...article('同城好店', 1), img: world.cdn('banner-4_W_1392X224') }],
      companyRecommendation: world.companies.all.slice(0, 3).map((shop) => listedShop(world, shop)),
      specialTattoo: { list: advertisedOffers(world) },
      hotFeeds: hot.slice(0, 5).map(show.feed),
    };
  });

  // The packaged emoji are the current ones.
  api.get('/new/app/iteration/emoji/list', () => ({}));
  api.post('/new/upload/users/feeds/visit/statistics', () => undefined);
}
