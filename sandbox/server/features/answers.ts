/*
 * Serves the question topics, the posts that answer them and the following of a topic. Lists are
 * filtered first, then sorted if asked, then cut to a page, and only that page is converted for
 * the viewer.
 */
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { mostLikedFirst } from '../queries';

const FOLLOWED = '1';
const HOT = '3';
const HOTTEST_FIRST = '1';

/** Q&A topics and their answers. */
export function answers({ api, world }: Backend) {
  api.get('/new/interLocution/list', ({ fields, viewer, show }) => {
    // Every type but FOLLOWED lets all topics through. The filter also yields a new array, so the
    // sort below does not reorder the world's own list.
    const topics = world.interLocutions.all.filter(
      ({ interLocutionId }) => fields.type !== FOLLOWED || world.follows.has(viewer?.userId, interLocutionId),
    );
    if (fields.type === HOT) topics.sort((a, b) => (b.hot ?? 0) - (a.hot ?? 0));
    return { list: page(topics, fields).map(show.interLocution) };
  });

  api.get('/new/interLocution/info', ({ fields, show }) =>
    show.interLocution(world.interLocutions.get(fields.interLocutionId)),
  );

  api.get('/new/interLocution/feeds/list', ({ fields, show }) => {
    const own = world.feeds.all.filter(
      ({ interLocution }) => interLocution && interLocution.interLocutionId === fields.interLocutionId,
    );
    // Sorting has to precede paging, or each page would be ordered only within itself.
    if (fields.param === HOTTEST_FIRST) own.sort(mostLikedFirst);
    return { list: page(own, fields).map(show.feed) };
  });

  api.toggle('/new/interLocution/follow', ({ user, fields }, on) => {
    const topic = world.interLocutions.get(fields.interLocutionId);
    // set returns the change in followers, so repeating a request does not count twice.
    topic.follower_count += world.follows.set(user.userId, topic.interLocutionId, on);
  });
}
