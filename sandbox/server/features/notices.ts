/*
 * Serves notices, platform messages and reminder switches. Notices are derived from the world on
 * each request and joined with the read marks in world.readNotices, which the read route writes.
 * The switches live in a map inside this function, where both pairs of setting routes work on the
 * same object per user.
 */
import type { ReminderSwitches } from '@/app/api/noticeSettings';
import { NoticeGroup } from '@/features/chat/types';
import { noticesOf, officialArticles, systemMessages } from '../../seed/notices';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page, pageByTime } from '../paging';
import { consultationNotices } from './consultations';

/** Notices, the platform's messages, and the switches of their reminders. */
export function notices({ api, world }: Backend) {
  /** By user id. */
  const settings = new Map<string, ReminderSwitches & { openLikePush: boolean }>();

  // Stores the defaults at the first access and returns the stored object itself. The routes below
  // rely on that: they assign to the result and never write it back.
  function settingOf({ user: { userId } }: Call) {
    const setting = settings.get(userId) ?? { openLikePush: true, openPushTip: true, openWxTip: false };
    settings.set(userId, setting);
    return setting;
  }

  function list({ user, fields }: Call, group?: number) {
    // A group that is absent, 0 or NaN filters nothing, so a list request without a type returns
    // notices of every group.
    const wanted = noticesOf(world, user).filter((notice) => !group || notice.group === group);
    return pageByTime(wanted, fields).map((notice) => ({
      ...notice,
      read: notice.read || world.readNotices.has(user.userId, notice._id),
    }));
  }

  api.get('/new/notices', (call) => list(call));
  api.get('/new/notices/list', (call) => {
    const group = Number(call.fields.type);
    // Consultation notices have their own source and bypass the read marks added in list.
    return group === NoticeGroup.consultations ? consultationNotices(world, call) : list(call, group);
  });
  api.put(
    '/new/notices/read',
    ({ user, fields }) => void world.readNotices.set(user.userId, String(fields._id)),
  );

  api.get('/new/message/list', ({ fields }) => pageByTime(systemMessages(world), fields));
  api.get('/new/hx/officialFeed/history/list', ({ fields }) => ({
    list: page(officialArticles(world), fields),
  }));

  api.get('/new/users/notices/setting', settingOf);
  api.post('/new/users/notices/like/setting', (call) => {
    settingOf(call).openLikePush = call.fields.unLikePush === 'true';
  });

  api.get('/new/users/question/notices/setting', settingOf);
  api.post('/new/users/question/notices/setting', (call) => {
    // A switch that was not sent keeps its value. The text 'false' is non-empty, so it passes the
    // test and turns the switch off.
    for (const name of ['openPushTip', 'openWxTip'] as const)
      if (call.fields[name]) settingOf(call)[name] = call.fields[name] === 'true';
  });
  api.get('/new/users/question/notices/update/auth', ({ user }) => world.weChatLinks.of(user.userId));
}
