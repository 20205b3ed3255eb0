/*
 * Serves profiles, a user's own posts, the black list, recommended artists and staff actions on
 * accounts. Contact views are counted in a map held in the closure of `user`: the statistics
 * endpoint records whom a viewer clicked, and the profile and message-check endpoints read from it
 * how many views remain.
 */
import type { ContactQuota } from '@/app/records/common';
import { CompanyRole } from '@/app/records/company';
import { cycle } from '../../seed/lists';
import type { Call } from '../Call';
import { employmentsOf } from '../employments';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { mostLikedFirst } from '../queries';
import { requireStaff } from '../requireStaff';

const DAILY_VIEWS = 5;
const HOT_FIRST = '2';

/** Profiles, the black list, recommendations, and what staff do to accounts. */
export function user({ api, world }: Backend) {
  /** Whose details each viewer has looked at today, by "viewer action". */
  const viewed = new Map<string, Set<string>>();

  function quotaOf(viewerId: string | undefined): ContactQuota {
    // A set holds each person once, so looking at the same one twice costs a single view. Two
    // people seen leave 5 - 2 = 3, and a sixth person still leaves 0 and not -1.
    const left = (action: string) =>
      Math.max(0, DAILY_VIEWS - (viewed.get(`${viewerId} ${action}`)?.size ?? 0));
    return { limitWx: 1, remainGetWx: left('clickWx'), limitPhone: 1, remainGetPhone: left('clickPhone') };
  }

  api.get('/new/users', ({ fields, show, viewer }) => ({
    ...show.user(world.users.get(fields.userId)),
    ...quotaOf(viewer?.userId),
  }));

  api.get('/new/hxMsg/send/message/userInfo/check', ({ fields, viewer }) => {
    const { userId, v, wxNum } = world.users.get(fields.userId);
    return { userId, v, wxNum, ...quotaOf(viewer?.userId) };
  });

  api.post('/new/users/statistics/personal/action', ({ user, fields: { action, userId = '' } }) => {
    const key = `${user.userId} ${action}`;
    // `new Set(undefined)` is empty, so a viewer's first click needs no case of its own.
    viewed.set(key, new Set(viewed.get(key)).add(userId));
  });

  // `void` keeps the assigned value from becoming the reply.
  api.post('/new/users/store/topBanner', ({ user, fields }) => void (user.topBanner = fields.topBanner));

  function posts({ fields, show }: Call) {
    const own = world.feeds.all.filter(({ userInfo }) => userInfo.userId === fields.userId).map(show.feed);
    const pinned = employmentsOf(world, fields.userId).filter(({ topped }) => topped);
    // `own` is a fresh array from `filter` and `map`, so sorting in place leaves the order of
    // `world.feeds` alone. Pinned items are joined on afterwards and stay ahead whatever their
    // likes.
    if (fields.type === HOT_FIRST) own.sort(mostLikedFirst);
    return { list: page([...pinned, ...own], fields) };
  }
  api.get('/new/feeds/users/latest/list', posts);
  api.get('/new/feeds/users/fans/latest/list', posts);

  api.get('/new/users/black/list', ({ user, fields }) => {
    const blocked = world.users.pick(world.blocks.targetsOf(user.userId));
    return page(blocked, fields).map((userInfo) => ({ userInfo, sector: userInfo.sector }));
  });

  const block = (on: boolean) => (call: Call) =>
    void world.blocks.set(call.user.userId, String(call.fields.targetId), on);
  api.put('/new/users/black', block(true));
  api.delete('/new/users/black', block(false));

  api.get('/new/superstars/list', ({ fields }) => {
    const isShowcase = fields.recommendType === '1';
    const titles = isShowcase
      ? ['东方水墨', '花卉大师', '传统正脉', '黑灰写实']
      : ['细线新锐', '点刺新星', '色彩玩家'];
    // `>` binds tighter than `===`, so this reads `(workVYear > 6) === isShowcase`. Seven years
    // put an artist in the showcase, six or an unknown number in the other list, and those without
    // a company appear in neither.
    const artists = world.users.all.filter(
      ({ company, workVYear = 0 }) => company && workVYear > 6 === isShowcase,
    );
    // Cards are made before paging, so an artist's title follows from the place in the whole list
    // and doesn't change with the page size.
    const cards = artists.map((artist, index) => ({
      userId: artist.userId,
      images: world.products.all.find(({ userInfo }) => userInfo === artist)?.images,
      title: cycle(titles, index),
      companyName: artist.company?.name,
      role: artist.companyRole === CompanyRole.owner ? '主理人' : '驻店纹身师',
      workYear: artist.workVYear,
      tattooStyle: artist.tattooStyle?.replaceAll('#', ' '),
    }));
    return page(cards, fields);
  });

  function moderated(call: Call) {
    requireStaff(call);
    return world.users.get(call.fields.userId);
  }
  api.put('/new/admin/users/banned', (call) => void (moderated(call).banned = Number(call.fields.banned)));
  api.post('/new/admin/users/setUserGrayType/set', (call) => void moderated(call));
}
