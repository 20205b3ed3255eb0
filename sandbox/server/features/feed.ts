/*
 * Registers the actions on an existing post: like, collect, delete, report and the staff's
 * moderation. An id may belong to one of several tables, so handlers first find the record and
 * then change it in place, which makes the change visible to the lists and details that read the
 * same world. Staff routes call requireStaff before they touch a record.
 */
import { FeedChannel } from '@/app/records/feed';
import { now } from '../../seed/time';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { refuse } from '../refuse';
import { requireStaff } from '../requireStaff';

const CHANNEL_PATHS = {
  '/new/gallery/copy': FeedChannel.gallery,
  '/new/hotFeeds/copy': FeedChannel.selection,
  '/new/showFans/copy': FeedChannel.fanShow,
  '/new/feeds/buyerShow/copy': FeedChannel.buyerShow,
};

export function feed({ api, world }: Backend) {
  // Manuscripts are posts too, in a table of their own.
  const tableOf = (id: string | undefined) => (world.manuscripts.find(id) ? world.manuscripts : world.feeds);

  api.toggle('/new/feeds/detail/like', ({ user, fields: { feed_id } }, on) => {
    const post =
      world.shopReviews.find(feed_id) ?? world.articles.find(feed_id) ?? tableOf(feed_id).get(feed_id);
    // The result of likes.set is added to the count, so it has to be the change and not the new
    // total.
    post.like_count = (post.like_count ?? 0) + world.likes.set(user.userId, post._id, on);
  });

  for (const path of ['/new/feeds/favorites', '/new/feeds/article/favorites'])
    api.toggle(path, ({ user, fields: { _id } }, on) => {
      // Relations store the id of the record that was found rather than the one in the request.
      world.favorites.set(user.userId, (world.articles.find(_id) ?? tableOf(_id).get(_id))._id, on);
    });

  api.delete('/new/feeds', ({ user, fields: { _id } }) => {
    const table = tableOf(_id);
    // Ownership is checked before the removal. userInfo holds the user record, so ids are compared
    // here, whereas the recount below compares the records themselves.
    if (table.get(_id).userInfo.userId !== user.userId) refuse(403, '只能删除自己发布的内容');
    table.remove(_id);
    // Counted after the removal, and over world.feeds alone, so deleting a manuscript leaves the
    // number as that table has it.
    user.feedNum = user.feed_count = world.feeds.all.filter(({ userInfo }) => userInfo === user).length;
  });

  api.put('/new/accuse', ({ fields }) => {
    if (!(fields.reasonType ?? fields.companyId) || !fields.description) refuse(400, '举报信息不完整');
  });

  function moderated(call: Call) {
    requireStaff(call);
    return world.employments.find(call.fields._id) ?? world.feeds.get(call.fields._id);
  }

  for (const [path, code] of Object.entries(CHANNEL_PATHS)) {
    api.toggle(path, (call, on) => {
      const post = moderated(call);
      // Taking the code out before adding it makes a repeated switch-on harmless: channels 1 and 2
      // with code 1 become 2 and 1, not 1, 2 and 1.
      post.channel = [...post.channel.filter((other) => other !== code), ...(on ? [code] : [])];
    });
  }

  // An empty string marks a post as not topped. void discards the assigned value, so the handler
  // returns nothing.
  api.toggle('/new/admin/feeds/hot/topped', (call, on) => void (moderated(call).topped = on ? now() : ''));
  api.delete('/new/admin/topic/feeds/copy', (call) => void (moderated(call).topic = undefined));

  // These steer rankings, which the sandbox does not keep.
  api.put('/new/admin/hotFeeds/topped', requireStaff);
  api.put('/new/admin/feeds/hot/refresh', requireStaff);
  api.put('/new/admin/feeds/hot/single/remove', requireStaff);
  api.delete('/new/admin/feeds/latest/hot/cancel', requireStaff);
  api.post('/new/admin/recommend/gallery/pool', requireStaff);
  api.post('/new/admin/gallery/hot/cancel', requireStaff);
}
