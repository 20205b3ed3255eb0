/*
 * Serves a calendar of appointments and the settings for its reminders. `entries` seeds one book
 * and derives every list from `seenBy`, split into dated entries, sorted by time, and undated
 * ones. `reminders` keeps changed settings in a Map by user, and reads and updates the shared
 * `weChatLinks`. `schedule` joins the two with the customer routes and adds a clerk list for
 * part-time staff.
 */
import dayjs from 'dayjs';
import type { ScheduleNoticeSetting } from '@/app/api/noticeSettings';
import { CompanyRole } from '@/app/records/company';
import { seedSchedule, type Entry } from '../../seed/schedule';
import { now } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Backend } from '../Endpoints';
import type { Fields } from '../fields';
import { page } from '../paging';
import { clerksOf } from '../shops';
import { customers } from './customers';

const SCHEDULE = '/new/users/schedule';
const BEFORE = '1';

/**
 * Serves as the default for users who have saved nothing, and its keys are also the list of
 * setting names that a form may change.
 */
const FIRST_SETTING: ScheduleNoticeSetting = {
  openDoubleTip: true,
  openWxTip: true,
  openPushTip: false,
  isTip: true,
  informTipTime: 1,
  backTipTime: 7,
};

/** The page of entries just before or just after the field `time`, earliest first either way. */
function pageAround(entries: Entry[], { action, time, limit }: Fields) {
  // A time that is missing, zero or not a number means now.
  const cursor = Number(time) || Date.now();
  // Entries must arrive sorted by time. The negative slice takes those nearest the cursor and
  // keeps their order: times 1 to 5 with cursor 4 and limit 2 give 2 and 3.
  if (action === BEFORE) return entries.filter((entry) => entry.time < cursor).slice(-Number(limit));
  return page(
    entries.filter((entry) => entry.time > cursor),
    { limit },
  );
}

/**
 * The check on `companyId` in `seenBy` matters: without it, two users who have no shop would both
 * compare as undefined and see each other's entries.
 */
function entries({ api, world }: Backend) {
  const book = seedSchedule(world);

  // A shop's members share one calendar.
  const seenBy = ({ userId, companyId }: User) =>
    book.all.filter(
      ({ ownerUserInfo: author }) =>
        author.userId === userId || (companyId && author.companyId === companyId),
    );
  const undated = (user: User) => seenBy(user).filter(({ uncertain }) => uncertain);
  // `filter` has already made a copy, so sorting leaves the book's own order alone.
  const dated = (user: User) =>
    seenBy(user)
      .filter(({ uncertain }) => !uncertain)
      .sort((a, b) => a.time - b.time);
  // The start is included and the end is not, so an entry on the boundary of two adjoining ranges
  // is counted once.
  const between = (user: User, { startTime, endTime }: Fields) =>
    dated(user).filter(({ time }) => time >= Number(startTime) && time < Number(endTime));

  // Used for both adding and editing. Form values are text, and the text '0' is truthy, so
  // `uncertain` must become a number or every dated entry would be taken for an undated one.
  const written = ({ content, remark, time, uncertain, targetId, followerId }: Fields) => ({
    content,
    remark,
    time: Number(time),
    uncertain: Number(uncertain),
    targetUserInfo: world.users.find(targetId),
    followerUserInfo: world.users.find(followerId),
  });

  api.get(SCHEDULE, ({ fields }) => book.get(fields._id));
  // Here PUT adds and POST edits. The id, creation time and owner are set after the form values,
  // and an edit leaves all three as they were.
  api.put(SCHEDULE, ({ user, fields }) => {
    book.add({ ...written(fields), _id: world.newId(), created: now(), ownerUserInfo: user });
  });
  api.post(SCHEDULE, ({ fields }) => void Object.assign(book.get(fields._id), written(fields)));
  api.delete(SCHEDULE, ({ fields }) => book.remove(fields._id));

  api.get(`${SCHEDULE}/select`, ({ user, fields }) => between(user, fields));
  api.get(`${SCHEDULE}/count`, ({ user, fields }) => {
    const counts: Record<string, number> = {};
    for (const { time } of between(user, fields)) {
      // Days are cut in the server's local time zone. A day without entries has no key at all.
      const day = dayjs(time).format('YYYY-MM-DD');
      counts[day] = (counts[day] ?? 0) + 1;
    }
    return counts;
  });
  api.get(`${SCHEDULE}/all`, ({ user, fields }) => pageAround(dated(user), fields));
  api.get('/new/users/clerk/schedule/all', ({ user, fields }) =>
    pageAround(
      dated(user).filter(({ targetUserInfo }) => targetUserInfo?.userId === fields.userId),
      fields,
    ),
  );
  api.get(`${SCHEDULE}/uncertain/count`, ({ user }) => ({ count: undated(user).length }));
  api.get(`${SCHEDULE}/uncertain/list`, ({ user, fields }) => page(undated(user), fields));
  // A user without a shop can appoint only themselves.
  api.get(`${SCHEDULE}/appoint/list`, ({ user }) =>
    user.companyId ? clerksOf(world, String(user.companyId)) : [user],
  );
}

function reminders({ api, world: { weChatLinks } }: Backend) {
  const settings = new Map<string, ScheduleNoticeSetting>();
  // May return the shared default object, so callers copy it before changing anything.
  const settingOf = ({ userId }: User) => settings.get(userId) ?? FIRST_SETTING;

  api.get(`${SCHEDULE}/auth`, ({ user }) => weChatLinks.of(user.userId));
  api.post('/new/users/third', ({ user, fields }) => {
    if (fields.type === '1') weChatLinks.bound.add(user.userId);
  });
  // Stands for WeChat, which would tell the server. The stand-in host calls it.
  api.post('/weChat/follow', ({ viewer }) => {
    if (viewer) weChatLinks.following.add(viewer.userId);
  });

  api.get(`${SCHEDULE}/notices/setting`, ({ user }) => ({ ...settingOf(user), companyId: user.companyId }));
  api.post(`${SCHEDULE}/notices/setting`, ({ user, fields }) => {
    const changed = Object.entries(fields).filter(([name]) => name in FIRST_SETTING);
    // Parsing turns the text 'true' into a boolean and '7' into a number. Text that is not valid
    // JSON throws here, before `set`, and the old settings stay.
    const values = changed.map(([name, text = '']) => [name, JSON.parse(text)]);
    // Laying the new values over the current ones lets a form send only the settings that changed.
    settings.set(user.userId, { ...settingOf(user), ...Object.fromEntries(values) });
  });
}

export function schedule(backend: Backend) {
  const { api, world } = backend;
  entries(backend);
  reminders(backend);
  customers(backend);

  api.get('/new/users/company/manage/part/clerk/list', ({ user: { company, companyId, companyRole } }) =>
    companyRole === CompanyRole.partTime
      ? [{ name: company?.name, companyId, clerkList: clerksOf(world, String(companyId)) }]
      : [],
  );
}
