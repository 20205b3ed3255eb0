/*
 * Answers the lists of liked, visited, collected and recommended records. A request's type chooses
 * a list builder by position, the builder reads the world for the calling user, and pageOfKind
 * cuts the result into a page. Visits are not recorded anywhere: most of them are composed from
 * seeded content, and clearing the history only marks a user and type as empty.
 */
import { FeedType } from '@/app/records/feed';
import { ids } from '../../seed/ids';
import type { Relation } from '../../seed/Relation';
import { isNewcomer, isTattooist } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { articleSummary } from '../queries';

/**
 * Typed as unknown[] so that includes accepts a post type outside these four.
 */
const POST_TYPES: unknown[] = [
  FeedType.textWithPictures,
  FeedType.text,
  FeedType.mediaOnly,
  FeedType.circlePost,
];
const { rich, longText, video, specialOffer, consultation } = ids.feeds;

/** What users liked, browsed and collected, and the posts that are picked for them. */
export function mineRecords({ api, world }: Backend) {
  /** Each entry is a user's id and a kind of record. */
  const cleared = new Set<string>();

  // Takes the relation first and returns a handler, so likes and favorites share one
  // implementation.
  const articlesIn =
    (relation: Relation) =>
    ({ user }: Call) =>
      world.articles.pick(relation.targetsOf(user.userId)).map(articleSummary);

  // Wraps a composed list so that a newcomer sees an empty history. A call without a viewer still
  // gets the list.
  const madeUp =
    <Item>(list: (call: Call) => Item[]) =>
    (call: Call) =>
      call.viewer && isNewcomer(call.viewer) ? [] : list(call);

  const likedPosts = ({ user, show }: Call) =>
    world.feeds.pick(world.likes.targetsOf(user.userId)).map(show.feed);

  const likedSets = ({ user, show }: Call) =>
    world.pictureSets.pick(world.likes.targetsOf(user.userId)).map(show.pictureSet);

  // The named posts lead in this fixed order. The rest follow in world order, without those
  // already placed in front.
  const pickedPosts = ({ show }: Call) => {
    const first = world.feeds.pick([longText, rich, video, specialOffer, consultation]);
    const others = world.feeds.all.filter((post) => POST_TYPES.includes(post.type) && !first.includes(post));
    return [...first, ...others].map(show.feed);
  };

  // Matches commenters by object identity, so comments must hold the world's own user object
  // rather than a copy.
  const commentedPosts = ({ user, show }: Call) =>
    world.feeds.all
      .filter(({ comment_list }) => comment_list?.some(({ userInfo }) => userInfo === user))
      .map(show.feed);

  // Both in the order of their `type`, from 1.
  const likes = [likedPosts, likedSets, articlesIn(world.likes)];
  // Position decides the type here: 1 to 5 are the entries written out, and likes follow as 6 to
  // 8. Inserting an entry shifts the types after it.
  const visits = [
    madeUp(({ show }) => world.users.all.filter(isTattooist).map((user) => ({ userInfo: show.user(user) }))),
    madeUp((call) => pickedPosts(call).slice(1, 9)),
    madeUp(({ show }) => world.pictureSets.all.filter(({ select }) => select).map(show.pictureSet)),
    commentedPosts,
    madeUp(() => world.articles.all.slice(0, 2).map(articleSummary)),
    ...likes,
  ];

  function pageOfKind(kinds: ((call: Call) => unknown[])[], call: Call) {
    // Type 2 reads index 1. A missing or unknown type finds no builder and gives an empty list,
    // with count 0. The count covers all items, not just the page.
    const items = kinds[Number(call.fields.type) - 1]?.(call) ?? [];
    return { list: page(items, call.fields), count: items.length };
  }

  // Joins user and type, so clearing one kind of visit leaves the user's other kinds in place.
  const recordKey = ({ user, fields }: Call) => `${user.userId} ${fields.type}`;

  api.get('/new/users/like/list', (call) => pageOfKind(likes, call));
  // A cleared key passes no builders at all, which yields the empty answer. The like list route
  // does not look at cleared and is unaffected.
  api.get('/new/users/visit/record/list', (call) =>
    pageOfKind(cleared.has(recordKey(call)) ? [] : visits, call),
  );
  api.delete('/new/users/visit/record/history', (call) => void cleared.add(recordKey(call)));

  api.get('/new/admin/users/userPortraitGeneration', (call) => page(pickedPosts(call), call.fields));

  api.get('/new/feeds/favorites', ({ user, show }) =>
    world.feeds.pick(world.favorites.targetsOf(user.userId)).map(show.feed),
  );
  api.get('/new/article/favorites', articlesIn(world.favorites));
}
