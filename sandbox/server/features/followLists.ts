/*
 * Serves the follow lists and the notice settings that belong to them. One relation,
 * world.follows, holds followed users, shops and topics alike, and each handler picks its own kind
 * out of the ids by asking the matching table. Notice settings and muted topics live in the
 * closure and last as long as these handlers.
 */
import type { Company } from '@/app/records/company';
import type { FollowNoticeSetting } from '@/features/circle/types';
import { Relation } from '../../seed/Relation';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';

const SHOPS = '2';

/** Who follows whom, and which of their doings a user is told of. */
export function followLists({ api, world }: Backend) {
  const { follows, users } = world;

  // isFollowing is judged for the viewer, not for the user whose list is shown, so the two differ
  // on a guest's page.
  const rows = (userIds: string[], { fields, viewer }: Call) =>
    page(users.pick(userIds), fields).map((userInfo) => ({
      userInfo,
      isFollowing: follows.has(viewer?.userId, userInfo.userId),
    }));

  api.get('/new/followers', (call) => rows(follows.usersOf(call.user.userId), call));
  api.get('/new/limit/followers/guest', (call) => rows(follows.usersOf(call.fields.userId ?? ''), call));
  api.get('/new/followings', (call) => rows(follows.targetsOf(call.user.userId), call));
  api.get('/new/followings/guest', (call) => rows(follows.targetsOf(call.fields.userId ?? ''), call));

  // Rank, distance and nearest follow from the place in the list: the first three shops are 1.2km,
  // 4.6km and 8.0km away. The spread makes a copy, so the stored company stays unchanged.
  const shopCard = (shop: Company, index: number): Company => ({
    ...shop,
    cityRanking: { city: shop.city, ranking: index + 1 },
    nearest: index === 0,
    distance: `${(1.2 + index * 3.4).toFixed(1)}km`,
    poNumber: world.products.all.filter(({ userInfo }) => userInfo.companyId === shop.companyId).length,
    specialTattooList: [
      { specialType: 3, title: '原创水彩玫瑰，只做一次' },
      { specialType: 1, title: '硬币大小的细线小图' },
    ],
  });

  api.get('/new/users/followings/list', (call) => {
    const followed = follows.targetsOf(call.user.userId);
    // The count is taken after pick, since the followed ids include shops and topics that are not
    // users.
    if (call.fields.type !== SHOPS) return { list: rows(followed, call), count: users.pick(followed).length };
    const shops = world.companies.pick(followed).map(shopCard);
    return { list: page(shops, call.fields), count: shops.length };
  });

  const settings = new Map<string, FollowNoticeSetting>();
  api.get('/new/users/followings/notices/setting', ({ user }) => settings.get(user.userId) ?? {});
  api.post('/new/users/followings/notices/setting', ({ user, fields }) => {
    // Other request fields are passed over. A switch is on for the text true and off for anything
    // else.
    const changes = Object.entries(fields).filter(([name]) => name.endsWith('Tip'));
    const switches = Object.fromEntries(changes.map(([name, value]) => [name, value === 'true']));
    // Old settings are spread first, so switches missing from the request keep their value.
    settings.set(user.userId, { ...settings.get(user.userId), ...switches });
  });

  // Muting is stored rather than notifying, so a followed topic has tip true until the user turns
  // it off.
  const muted = new Relation();
  api.get('/new/users/followings/circle/notices/setting', ({ user: { userId }, fields }) => ({
    list: page(world.topics.pick(follows.targetsOf(userId)), fields).map(({ topicId, title }) => ({
      topicId,
      title,
      tip: !muted.has(userId, topicId),
    })),
  }));
  api.post('/new/users/followings/circle/notices/setting', ({ user, fields }) => {
    muted.set(user.userId, world.topics.get(fields.topicId).topicId, fields.tip !== 'true');
  });
}
