/*
 * Lists manuscripts: the public list, the search, one author's free ones, a short recommendation
 * and the user's favorites. Records are turned into what the viewer sees by show.feed, and lists
 * are cut to a page after filtering and sorting.
 */
import { FeedType } from '@/app/records/feed';
import { ManuscriptListType } from '@/features/manuscript/types';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { freeManuscriptsOf, listedManuscripts, mentions } from '../queries';

export function manuscripts({ api, world }: Backend) {
  // The word is matched against the stored record, before show.feed converts it.
  const free = ({ show }: Call, word?: string) =>
    freeManuscriptsOf(world).filter(mentions(word)).map(show.feed);

  // Takes the kind when the path is registered and returns the handler. Favorites of both kinds
  // are kept together, so they are separated by type here.
  const collected =
    (kind: number) =>
    ({ user, show }: Call) =>
      world.manuscripts
        .pick(world.favorites.targetsOf(user.userId))
        .filter(({ type }) => type === kind)
        .map(show.feed);

  api.get('/new/feeds/free/manuscript/list', (call) => {
    const type = Number(call.fields.type);
    // Only the featured list demands recommend; for other types the last filter keeps everything.
    const found = listedManuscripts(world)
      .filter(mentions(call.fields.keyword))
      .map(call.show.feed)
      .filter(({ recommend }) => recommend || type !== ManuscriptListType.featured);
    // Most visited first, with a missing visitCount taken as 0. Other types keep the order of the
    // listed manuscripts.
    if (type === ManuscriptListType.hot) found.sort((a, b) => (b.visitCount ?? 0) - (a.visitCount ?? 0));
    // The count covers everything found, not just this page.
    return { list: page(found, call.fields), count: found.length };
  });
  api.get('/new/search/free/manuscript/more', (call) => page(free(call, call.fields.key), call.fields));
  api.get('/new/user/free/manuscript/list', (call) => ({
    list: page(
      free(call).filter(({ userInfo }) => userInfo.userId === call.fields.userId),
      call.fields,
    ),
  }));
  api.get('/new/gallery/homepage/free/manuscript/recommend', (call) => ({ list: free(call).slice(0, 6) }));
  api.get('/new/manuscripts/favorites', collected(FeedType.paidManuscript));
  api.get('/new/free/manuscript/favorites', collected(FeedType.freeManuscript));
}
