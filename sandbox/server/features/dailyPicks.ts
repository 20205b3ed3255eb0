/*
 * Serves a history of daily picks from two routes that share one builder, which turns posts into
 * an entry a day with some of the poster's works. Nothing is stored: posts and dates are worked
 * out anew for each request.
 */
import dayjs from 'dayjs';
import type { RecommendHistoryItem } from '@/app/api/gallery';
import { FeedChannel, type Feed } from '@/app/records/feed';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { picturedIn } from '../queries';

const MANUSCRIPTS = '5';
const HOT_WORKS = 3;

/** The platform's recommendation of each day, today's first. */
export function dailyPicks({ api, world }: Backend) {
  const tattoos = () => picturedIn(world, FeedChannel.gallery);

  // Dates go by position in the whole list, so picks are built before paging: post 0 gets today's
  // dateCode and post 1 yesterday's, whichever page they fall on.
  function listed(posts: Feed[], { fields, show }: Call) {
    const picks = posts.map((post, daysBack): RecommendHistoryItem => {
      const works = world.products.all.filter(({ userInfo }) => userInfo === post.userInfo);
      return {
        feed: show.feed(post),
        products: works.slice(0, HOT_WORKS),
        showMoreProduct: works.length >= HOT_WORKS,
        dateCode: Number(dayjs().subtract(daysBack, 'day').format('YYYYMMDD')),
      };
    });
    return { list: page(picks, fields) };
  }

  api.get('/new/common/recommend/history/list', (call) =>
    listed(call.fields.recommendType === MANUSCRIPTS ? world.manuscripts.all.slice(0, 22) : tattoos(), call),
  );

  api.get('/new/common/recommend/gallery/history/bigPicture/list', (call) => {
    const first = world.feeds.pick([call.fields.showId ?? '']);
    // The Set drops the second copy of the requested post, which would otherwise take up two days.
    return listed([...new Set([...first, ...tattoos()])], call);
  });
}
