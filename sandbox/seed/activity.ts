/*
 * Gives the seeded world its history of comments, follows, likes and favorites. `seedActivity`
 * runs the steps in a fixed order: comments, then replies to them, then the crowd, then the
 * personas, and last the counts taken from the finished feeds. Relations report by how much a
 * count must change, and the steps apply that to the records, so repeated pairs are not counted
 * twice.
 */
import { FeedType } from '@/app/records/feed';
import { articleId, seedArticleReplies } from './articles';
import { seedComments } from './comments';
import type { World } from './createWorld';
import { ids } from './ids';
import { cycle, scatter, times } from './lists';
import { personas } from './personas';
import type { User } from './users';

const { fan, tattooist, owner, official, master, otherFan } = ids.users;
const personaIds = Object.values(personas).map(({ userId }) => userId);

/**
 * `set` answers 0 for a follow that exists already, so both counts stay right when the same pair
 * comes up again.
 */
function follow({ follows }: World, user: User, other: User) {
  if (user === other) return;
  const change = follows.set(user.userId, other.userId);
  user.following_count += change;
  other.follower_count += change;
}

/**
 * Lets the ordinary users follow each other and like posts and picture sets. The numbers derive
 * from each record's position, so reordering the seed changes them.
 */
function seedCrowd(world: World, crowd: User[]) {
  const { users, likes, follows } = world;
  // Takes `count` neighbours from the crowd, starting at three times the seed: `some(2, 5)` asks
  // for positions 6 to 10, wrapping round at the end.
  const some = (seed: number, count: number) => times(count, (n) => cycle(crowd, seed * 3 + n));
  // Returns the number of new likes, which may be lower than the number of likers if some repeat.
  const likeBy = (likers: User[], id: string) =>
    likers.reduce((sum, { userId }) => sum + likes.set(userId, id), 0);

  crowd.forEach((user, index) => {
    // Every second user follows the fan too, which gives the fan fewer followers than the other
    // idols get here.
    const idols = users.pick([tattooist, owner, master, official, ...(index % 2 ? [fan] : [])]);
    for (const other of [...idols, ...some(index, 5)]) follow(world, user, other);
  });
  [...world.feeds.all, ...world.articles.all].forEach((post, index) => {
    if (post._id === ids.feeds.noComments) return;
    // Assigns rather than adds, so this must come before the personas add their own likes.
    post.like_count = likeBy(
      post._id === ids.feeds.rich ? crowd : some(index, 2 + scatter(index, 18)),
      post._id,
    );
  });
  world.pictureSets.all.forEach((set, index) => {
    // Private and empty sets get neither likes nor followers.
    if (!set.isPublic || !set.pictureCount) return;
    set.like_count = likeBy(some(index, 3 + scatter(index, 17)), set._id);
    for (const { userId } of some(index, 2 + scatter(index, 9)))
      set.follower_count += follows.set(userId, set._id);
    // Likes fall from six on the first picture to one on the sixth, then start again at six.
    set.picsList.forEach((picture, n) => (picture.like_count = likeBy(some(n, 6 - (n % 6)), picture._id)));
  });
}

/** Fills each persona's own lists, but leaves the named posts, works, sets and manuscripts for them to act on. */
function seedPersona(world: World, user: User) {
  const { userId } = user;
  const { follows, likes, favorites } = world;
  const idols = [official, tattooist, owner, master, otherFan, '10017', '10019', '10020', '10022', '10025'];
  for (const other of world.users.pick(idols)) follow(world, user, other);
  for (const id of [ids.topics.joined, '302', '306', '308', ids.companies.other, '402', '404'])
    follows.set(userId, id);
  // `pick` passes over ids that do not exist, so a shortened seed only shortens these lists.
  for (const post of world.feeds.pick(['feed-11', 'feed-12', 'feed-18', 'feed-21', 'feed-24', 'feed-31'])) {
    // Adds to the crowd's likes that are already counted.
    post.like_count += likes.set(userId, post._id);
  }
  for (const set of world.pictureSets.pick(['set-6', 'set-7', 'set-8'])) {
    set.like_count += likes.set(userId, set._id);
    set.follower_count += follows.set(userId, set._id);
  }
  const manuscripts = ['manuscript-4', 'manuscript-5', 'manuscript-6', 'manuscript-9'];
  for (const id of ['feed-12', 'feed-17', 'feed-21', 'product-4', 'product-5', 'product-8', ...manuscripts]) {
    favorites.set(userId, id);
  }
  for (const article of world.articles.pick([14, 9, 5, 0].map(articleId))) {
    article.like_count += likes.set(userId, article._id);
    favorites.set(userId, article._id);
  }
  world.blocks.set(userId, ids.users.blocked);
}

/**
 * Derives counts from the feeds and products instead of keeping them by hand. Ownership is tested
 * by object identity, so a post must hold the very user object from the table.
 */
function seedCounts({ users, feeds, products, interLocutions }: World) {
  for (const user of users.all) {
    user.feedNum = user.feed_count = feeds.all.filter(({ userInfo }) => userInfo === user).length;
    user.productNum = products.all.filter(({ userInfo }) => userInfo === user).length;
  }
  const answers = feeds.all.filter(({ type }) => type === FeedType.answer);
  for (const question of interLocutions.all) {
    const own = answers.filter(
      ({ interLocution }) => interLocution?.interLocutionId === question.interLocutionId,
    );
    question.reply = own.length;
    // The first matching answer stands as the hot reply; without answers the field becomes
    // undefined.
    question.hotReplyFeed = own[0] && { _id: own[0]._id, content: own[0].content, userInfo: own[0].userInfo };
  }
}

/** What the users have done so far: comments, follows, likes and collections, with the counts to match. */
export function seedActivity(world: World) {
  // Personas are left out because they get their own lists, and official, banned and cancelled
  // accounts take no part.
  const crowd = world.users.all.filter(
    ({ userId, officialAccount, banned, cancel }) =>
      !personaIds.includes(userId) && !officialAccount && !banned && !cancel,
  );
  seedComments(world.feeds.all, world.cdn, world.users, crowd);
  seedComments(world.articles.all, world.cdn, world.users, crowd);
  // Needs the comments from the step before, as it answers the first one of an article.
  seedArticleReplies(world.articles, world.users);
  seedCrowd(world, crowd);
  for (const user of world.users.pick(personaIds)) seedPersona(world, user);
  seedCounts(world);
}
