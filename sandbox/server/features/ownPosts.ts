/*
 * Lists what the signed-in user has published, for one kind per request. The request's type is
 * looked up in a table of functions, each reading a different part of the world, and the chosen
 * result is paged. Ordinary posts and second-hand posts share one source and differ by a filter.
 */
import { FeedType } from '@/app/records/feed';
import { offersBy } from '../../seed/offers';
import type { Call } from '../Call';
import { employmentsOf } from '../employments';
import type { Backend } from '../Endpoints';
import { page } from '../paging';

/** Posts that have a list of their own. */
const KINDS_APART: unknown[] = [
  FeedType.secondHand,
  FeedType.specialOffer,
  FeedType.paidManuscript,
  FeedType.freeManuscript,
];

/** What the signed-in user has published, one kind at a time. */
export function ownPosts({ api, world }: Backend) {
  // Ownership is tested by object identity, so a post must hold the world's own user object.
  const posts = ({ user, show }: Call) =>
    world.feeds.all.filter(({ userInfo }) => userInfo === user).map(show.feed);

  const manuscripts =
    (kind: number) =>
    ({ user, show }: Call) =>
      world.manuscripts.all.filter(({ type, userInfo }) => type === kind && userInfo === user).map(show.feed);

  /** By the request's `type`. */
  const kinds: Record<string, (call: Call) => object[]> = {
    // The filter runs on the output of show.feed, which must therefore keep the post's type.
    1: (call) => posts(call).filter(({ type }) => !KINDS_APART.includes(type)),
    3: ({ user }) => employmentsOf(world, user.userId),
    4: (call) => posts(call).filter(({ type }) => type === FeedType.secondHand),
    5: ({ user }) => offersBy(world, user.userId),
    7: manuscripts(FeedType.paidManuscript),
    8: manuscripts(FeedType.freeManuscript),
  };

  // A type that is missing or not in the table gives an empty page instead of an error.
  api.get('/new/users/feed/list', (call) => ({
    list: page(kinds[call.fields.type ?? '']?.(call) ?? [], call.fields),
  }));
}
