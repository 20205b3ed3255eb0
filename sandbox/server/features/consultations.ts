/*
 * Serves the posts of type consultation, which are filtered from the shared feeds on each request,
 * so a new post shows at once. Tattooists get them as notices, each with an id and a read mark;
 * fans get their own as ordinary posts. consultationNotices is exported for use outside these
 * routes and pages by time, while the routes here page by position.
 */
import { sameId } from '@/app/records/common';
import { FeedType } from '@/app/records/feed';
import type { World } from '../../seed/createWorld';
import type { Post } from '../../seed/feeds';
import { isTattooist } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page, pageByTime } from '../paging';

const RECOMMENDED_COUNT = 3;

/**
 * The first two digits stand for the province, so 440300 and 440000 both give "44".
 */
const provinceOf = (code: string | number | undefined) => String(code).slice(0, 2);

const consultationsOf = ({ feeds }: World) => feeds.all.filter(({ type }) => type === FeedType.consultation);

const withNotice = (world: World, { show, viewer }: Call, posts: Post[]) =>
  posts.map((post) => {
    // The id is derived from the post, so the read mark can be found again without storing a
    // notice.
    const noticeId = `notice-${post._id}`;
    // The mark is reversed: 0 once the viewer has read it, 1 while it is unread.
    return { ...show.feed(post), noticeId, read: world.readNotices.has(viewer?.userId, noticeId) ? 0 : 1 };
  });

/** Tattooists hear of the consultations in their own city. */
export function consultationNotices(world: World, call: Call) {
  const { city } = call.user;
  // Compares the whole city code, which is narrower than the province filter of the list route.
  const local = consultationsOf(world).filter(({ region }) => sameId(region, city));
  return withNotice(world, call, pageByTime(local, call.fields));
}

/** Fans' consultations. */
export function consultations({ api, world }: Backend) {
  const all = () => consultationsOf(world);

  api.get('/new/tattoo/consultation/list', (call) => {
    const { province } = call.fields;
    // Without a province every consultation passes.
    const wanted = all().filter(({ region }) => !province || provinceOf(region) === provinceOf(province));
    return withNotice(world, call, page(wanted, call.fields));
  });

  api.get('/new/fans/consultation/mine/list', ({ user, fields, show }) =>
    page(
      all().filter(({ userInfo }) => userInfo === user),
      fields,
    ).map(show.feed),
  );

  api.get('/new/feed/statistics/count', () => all().length);

  // Takes the first three matches in table order; a tattooist without a shop is passed over.
  api.get('/new/questions/tattooers/recommend', ({ fields }) =>
    world.users.all
      .filter((user) => isTattooist(user) && user.companyId && sameId(user.city, fields.city))
      .slice(0, RECOMMENDED_COUNT)
      .map((userInfo) => ({ userInfo })),
  );
}
