/*
 * Serves paged lists of fan-show and buyer-show posts, chosen by channel code and shaped through
 * `show.feed`.
 */
import { FeedChannel } from '@/app/records/feed';
import type { Post } from '../../seed/feeds';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { mostLikedFirst } from '../queries';

const HOT = '2';

/** The fan show and the buyer show. */
export function shows({ api, world }: Backend) {
  const shownIn = (code: number) => world.feeds.all.filter(({ channel }) => channel.includes(code));
  const listed = ({ fields, show }: Call, posts: Post[]) => ({ list: page(posts, fields).map(show.feed) });

  api.get('/new/showFans/list', (call) => {
    const posts = shownIn(FeedChannel.fanShow);
    // `shownIn` filters into a new array, so this sort leaves `world.feeds.all` in order.
    if (call.fields.type === HOT) posts.sort(mostLikedFirst);
    return listed(call, posts);
  });

  api.get('/new/feeds/buyerShow/list', (call) => listed(call, shownIn(FeedChannel.buyerShow)));

  api.get('/new/feed/showFans/bigPicture/list', (call) => {
    const first = world.feeds.pick([call.fields.showId ?? '']);
    // The chosen post opens the list, and the Set drops its second copy.
    return listed(call, [...new Set([...first, ...shownIn(FeedChannel.fanShow)])]);
  });
}
