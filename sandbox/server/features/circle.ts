/*
 * Serves the circles, their posts and the following of them. Most pages are built by catalogue,
 * which joins a user's own circles, in that user's chosen order, to the full grouped list. The
 * order lives in a map that moveUserTopic overwrites and joinedBy reads; what a user has joined
 * comes from world.follows, so the two can differ until the next sorting.
 */
import type { Id } from '@/app/records/common';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { pageByTime } from '../paging';
import { mostLikedFirst } from '../queries';

const BUSIEST_FIRST = '1';

export function circle({ api, world }: Backend) {
  const { topics, follows } = world;
  /** The ids of each user's circles as last sorted, by user id. */
  const orders = new Map<string, string[]>();

  /** Those joined since the last sorting come first. */
  function joinedBy(userId: Id | undefined) {
    // A user who has never sorted gets an empty order; each circle then ranks -1 and the sort
    // leaves them as picked.
    const order = orders.get(String(userId)) ?? [];
    // A circle missing from the order has index -1 and so goes first: with order [a, b] and joined
    // a, b, c, the result is c, a, b.
    return topics
      .pick(follows.targetsOf(userId ?? ''))
      .sort((a, b) => order.indexOf(a.topicId) - order.indexOf(b.topicId))
      .map((topic) => ({ ...topic, isFollow: '1' }));
  }

  // The default also applies when a route passes an undefined userId, so the public list falls
  // back to the viewer.
  const catalogue = ({ show, viewer }: Call, userId: Id | undefined = viewer?.userId) => ({
    followList: joinedBy(userId),
    topic: world.topicClasses.map((group) => ({
      ...group,
      topicList: group.topicList.map((topic) => ({ ...show.topic(topic), unreadCount: undefined })),
    })),
  });

  api.get('/new/topic/topicClassify/topic/getAll', (call) => catalogue(call));
  api.get('/new/topic/topicClassify/topic/select/list', (call) => catalogue(call));
  api.get('/new/admin/users/public/circle/list', (call) => catalogue(call, call.fields.userId));
  api.get('/new/topic/topicClassify/topic/getPage', (call) => ({
    ...catalogue(call),
    recommend: topics.all
      .filter(({ topicId }) => !follows.has(call.viewer?.userId, topicId))
      .map(call.show.topic),
  }));

  api.get('/new/topic/info', ({ fields, show }) => show.topic(topics.get(fields.topicId)));

  api.get('/new/topic/feeds/list', ({ fields, show }) => {
    const posts = pageByTime(
      world.feeds.all.filter(({ topic }) => topic?.topicId === fields.topicId),
      fields,
    );
    // A full page keeps its order, since its last post is the cursor.
    if (fields.param === BUSIEST_FIRST && posts.length < Number(fields.limit)) {
      // With a limit of 10, a page of 7 is sorted by likes and a page of 10 is not. A missing
      // limit becomes NaN, which fails the comparison, so nothing is sorted.
      posts.sort(mostLikedFirst);
    }
    return posts.map(show.feed);
  });

  api.toggle('/new/topic/follow', ({ user, fields }, on) => {
    const topic = topics.get(fields.topicId);
    // Adds the figure that set returns, not a fixed step.
    topic.follower_count += follows.set(user.userId, topic.topicId, on);
  });

  api.post('/new/user/topic/moveUserTopic', ({ user, fields }) => {
    const rank = listOf<{ topicId: string; index: number }>(fields.rank).sort((a, b) => a.index - b.index);
    // Replaces the earlier order as a whole, under the same string key that joinedBy looks up.
    orders.set(
      String(user.userId),
      rank.map(({ topicId }) => topicId),
    );
  });
}
