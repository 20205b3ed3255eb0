/*
 * Serves the community's post lists, which differ in the test a post must pass. Posts are read
 * from the world on each request, so new ones show up at once. Most routes go through one helper
 * that filters and pages by time; the city list sorts and pages by itself.
 */
import { sameId } from '@/app/records/common';
import { FeedChannel, FeedType } from '@/app/records/feed';
import type { Post } from '../../seed/feeds';
import { isTattooist } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page, pageByTime } from '../paging';
import { mostLikedFirst } from '../queries';

const HOTTEST = 2;
const SHOWN_ELSEWHERE: number[] = [FeedType.consultation, FeedType.secondHand, FeedType.specialOffer];

/** The community's lists of posts. */
export function feedLists({ api, world }: Backend) {
  const community = () => world.feeds.all.filter(({ type }) => !SHOWN_ELSEWHERE.includes(type));

  function list(path: string, wanted: (post: Post, call: Call) => boolean, cursorName?: string) {
    api.get(path, (call) =>
      pageByTime(
        community().filter((post) => wanted(post, call)),
        call.fields,
        cursorName,
      ).map(call.show.feed),
    );
  }

  // Strictly more than three, so a post needs a fourth like.
  const isHot = ({ like_count }: Post) => like_count > 3;
  list('/new/feeds/latest/hot', isHot, 'updated');
  list('/new/feeds/latest/hot/fans', isHot, 'updated');
  list('/new/feeds/latest', () => true);
  list('/new/feeds/latest/fans', ({ userInfo }) => !isTattooist(userInfo));
  list('/new/hotFeeds/feedsByCity', ({ channel }) => channel.includes(FeedChannel.selection));
  list('/new/inbox', ({ userInfo }, { viewer }) => world.follows.has(viewer?.userId, userInfo.userId));

  api.get('/new/feeds/city/latest/list', ({ fields, show }) => {
    // A missing type gives NaN and a type of 0 is falsy, so both become HOTTEST; type 1 stays 1
    // and leaves the posts unsorted.
    const paramType = Number(fields.type) || HOTTEST;
    const posts = community().filter(({ userInfo }) => !fields.city || sameId(userInfo.city, fields.city));
    // Sorting in place touches just the array that filter made.
    if (paramType === HOTTEST) posts.sort(mostLikedFirst);
    return { list: page(posts, fields).map(show.feed), uiType: 1, paramType };
  });
}
