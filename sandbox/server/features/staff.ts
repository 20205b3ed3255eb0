/*
 * Lets staff follow the tattooists in two plans, write remarks on them, and remove posts or works.
 * `membersOf` checks for staff and picks the plan; its users become table rows through `rowOf` or
 * notices through `noticesOn`. Routes about one user go through `subjectOf`, which makes the same
 * staff check. Remarks and maintainers are stored in `world`, so a remark written or a user joined
 * shows in the next list.
 */
import dayjs from 'dayjs';
import { isOne, sameId } from '@/app/records/common';
import { RemoveType, type MaintainedUser, type ThousandNotice } from '@/features/staff/types';
import { scatter } from '../../seed/lists';
import { hoursAgo, now } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { requireStaff } from '../requireStaff';

const PATH = '/new/admin/thousandProgram';
const AWAY_DAYS = 7;
const Notice = { post: 2, work: 3, away: 4, reviewDue: 6 };

const isReviewDue = ({ annual }: User) => Boolean(annual);

/** By the code of the filter. */
const CONDITIONS: Record<string, (user: User) => unknown> = {
  // Narrower than condition 5, which takes everyone whose yearly check is due, with or without
  // `bao`.
  1: (user) => user.bao && isReviewDue(user),
  2: ({ bao }) => !bao,
  3: ({ v }) => !v,
  4: ({ v }) => v === 1,
  5: isReviewDue,
};
const SORTS: Record<string, keyof MaintainedUser> = {
  1: 'remarksTime',
  2: 'latestLoginTime',
  3: 'feedTimes',
  4: 'productTimes',
};

const daysSince = (time: string | number) => dayjs().diff(time, 'day');
/**
 * Turns anything that is not text into a blank, so the 0 of a user who never posted sorts last
 * when the newest come first.
 */
const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** The two plans under which staff look after tattooists, and the removal of content. */
export function staff({ api, world }: Backend) {
  const remarksOn = (user: User) => world.staffRemarks.filter(({ userId }) => userId === user.userId);
  const maintainerOf = (user: User) => user.TProgramMaintainer && { nickname: user.TProgramMaintainer };

  // Type 1 selects the `inTProgram` plan and any other value the `bao` one. A maintainer is known
  // by nickname, which is also what joining stores.
  function membersOf(call: Call, ownOnly = false) {
    requireStaff(call);
    return world.users.all
      .filter((user) => (isOne(call.fields.type) ? user.inTProgram : user.bao))
      .filter((user) => !ownOnly || user.TProgramMaintainer === call.user.nickname);
  }

  function rowOf(user: User): MaintainedUser {
    // Takes the first match, so it gives the latest item only while the table is kept newest
    // first. A user with no items gets 0.
    const latestBy = (items: { userInfo: User; created?: string }[]) =>
      items.find(({ userInfo }) => userInfo === user)?.created ?? 0;
    // The login time is derived from the user's id, not read from a record.
    const latestLoginTime = hoursAgo(scatter(Number(user.userId), 400));
    const feedTimes = latestBy(world.feeds.all);
    // The first remark is the latest one, because new remarks are put at the front.
    const [remark] = remarksOn(user);
    return {
      userInfo: user,
      adminInfo: maintainerOf(user) || undefined,
      latestLoginTime,
      feedTimes,
      productTimes: latestBy(world.products.all),
      latestLogin:
        daysSince(latestLoginTime) >= AWAY_DAYS ? `${daysSince(latestLoginTime)}天未登录` : undefined,
      latestFeed: feedTimes ? undefined : '从未发动态',
      remarksTime: remark?.created?.slice(0, 16) ?? '',
      remarksTimeUser: remark?.adminInfo?.nickname ?? '',
    };
  }

  // Gives one notice for each of the user's posts, then up to two warnings. Only post notices
  // carry `other`, which is how messageList tells them from warnings.
  function noticesOn(user: User, { show }: Call): ThousandNotice[] {
    const { latestLogin, latestLoginTime, remarksTime, remarksTimeUser } = rowOf(user);
    const remarks = remarksTime ? { remarksTime, remarksTimeUser } : undefined;
    const userInfo = { ...user, maintainerName: user.TProgramMaintainer, latestLoginTime, remarks };
    const created = hoursAgo(scatter(Number(user.userId), 90));
    const notices = world.feeds.all
      .filter((post) => post.userInfo === user)
      .map((post): ThousandNotice => ({
        ...(post.productId
          ? { type: Notice.work, title: '发布了新作品' }
          : { type: Notice.post, title: '发布了新动态' }),
        created: post.created,
        other: show.feed(post),
        userInfo,
      }));
    // `latestLogin` is set from 7 full days on: 6 days away gives no notice, 10 days gives one
    // titled with that number.
    if (latestLogin) notices.push({ type: Notice.away, title: latestLogin, created, userInfo });
    if (isReviewDue(user)) notices.push({ type: Notice.reviewDue, title: '认证未年审', created, userInfo });
    return notices;
  }

  api.get(`${PATH}/messageList`, (call) => {
    const notices = membersOf(call, isOne(call.fields.own))
      .flatMap((user) => noticesOn(user, call))
      .filter(({ other }) => !other || !isOne(call.fields.warning));
    return page(
      notices.toSorted((a, b) => text(b.created).localeCompare(text(a.created))),
      call.fields,
    );
  });

  // Pages first and builds rows afterwards, so only the users on the page are worked out. The
  // filtered list below cannot do this, since it sorts on row values.
  api.get(`${PATH}/userTPList`, (call) => ({ list: page(membersOf(call, true), call.fields).map(rowOf) }));

  api.get(`${PATH}/list`, (call) => {
    const { province, city, condition = '', sort = '', remark } = call.fields;
    // A province or remark of 0, or none at all, does not filter. Remark 1 keeps users who have
    // remarks, and another number keeps those without. A condition code that is not in the table
    // is ignored.
    const rows = membersOf(call)
      .filter((user) => !Number(province) || sameId(user.province, province))
      .filter((user) => !city || sameId(user.city, city))
      .filter((user) => !CONDITIONS[condition] || CONDITIONS[condition](user))
      .filter((user) => !Number(remark) || isOne(remark) === remarksOn(user).length > 0)
      .map(rowOf);
    const key = SORTS[sort];
    // Without a known sort code the rows keep the order of `world.users`.
    if (key) rows.sort((a, b) => text(b[key]).localeCompare(text(a[key])));
    return { list: page(rows, call.fields) };
  });

  function subjectOf(call: Call) {
    requireStaff(call);
    return world.users.get(call.fields.userId);
  }

  api.get(`${PATH}/remarksList`, (call) => {
    const userInfo = subjectOf(call);
    return { list: remarksOn(userInfo), user: { userInfo, adminInfo: maintainerOf(userInfo) } };
  });

  api.post(`${PATH}/writeRemarks`, (call) => {
    const { userId } = subjectOf(call);
    const adminInfo = { nickname: call.user.nickname };
    // Putting the new remark at the front keeps the order that `rowOf` depends on.
    world.staffRemarks.unshift({ userId, adminInfo, content: call.fields.content, created: now() });
  });

  api.post(`${PATH}/join`, (call) => {
    Object.assign(subjectOf(call), { inTProgram: 1, TProgramMaintainer: call.user.nickname });
  });

  api.delete('/new/admin/remove/action', (call) => {
    requireStaff(call);
    const { removeType, reasonType, description, feedId, productId } = call.fields;
    const isWork = Number(removeType) === RemoveType.work;
    const [table, id] = isWork ? [world.products, productId] : [world.feeds, feedId];
    // The author has to be read before the item is removed, since the counts and the record below
    // still need them.
    const author = table.get(id).userInfo;
    const ofAuthor = ({ userInfo }: { userInfo: User }) => userInfo === author;
    table.remove(id);
    // Posts that present a removed work go with it.
    if (isWork) world.feeds.all = world.feeds.all.filter((post) => post.productId !== id);
    // Counted again, not lowered by one, because a removed work can take several posts with it.
    author.feedNum = world.feeds.all.filter(ofAuthor).length;
    author.productNum = world.products.all.filter(ofAuthor).length;
    world.removals.add({
      _id: world.newId(),
      authorId: author.userId,
      removeType: Number(removeType),
      reasonType: Number(reasonType),
      description,
    });
  });

  api.get('/new/admin/remove/action/info', ({ fields }) => world.removals.get(fields._id));
}
