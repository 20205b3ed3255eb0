import { sameId } from '@/app/records/common';
import { FeedType } from '@/app/records/feed';
import { NoticeGroup } from '@/features/chat/types';
import type { Post } from '../../seed/feeds';
import { Relation } from '../../seed/Relation';
import { isTattooist } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page, pageByTime } from '../paging';

const RECOMMENDED_COUNT = 3;

const provinceOf = (code: string | number | undefined) => String(code).slice(0, 2);

/** Fans' consultations, and the notices by which tattooists hear of them. */
export function consultations({ api, world }: Backend) {
  const opened = new Relation();
  const all = () => world.feeds.all.filter(({ type }) => type === FeedType.consultation);

  const withNotice = ({ show, viewer }: Call, posts: Post[]) =>
    posts.map((post) => {
      const noticeId = `notice-${post._id}`;
      return { ...show.feed(post), noticeId, read: opened.has(viewer?.userId, noticeId) ? 0 : 1 };
    });

  api.get('/new/tattoo/consultation/list', (call) => {
    const { province } = call.fields;
    const wanted = all().filter(({ region }) => !province || provinceOf(region) === provinceOf(province));
    return withNotice(call, page(wanted, call.fields));
  });

  api.get('/new/fans/consultation/mine/list', ({ user, fields, show }) =>
    page(
      all().filter(({ userInfo }) => userInfo === user),
      fields,
    ).map(show.feed),
  );

  api.get('/new/notices/list', (call) => {
    if (Number(call.fields.type) !== NoticeGroup.consultations) return [];
    const { city } = call.user;
    return withNotice(
      call,
      pageByTime(
        all().filter(({ region }) => sameId(region, city)),
        call.fields,
      ),
    );
  });

  api.put('/new/notices/read', ({ user, fields }) => void opened.set(user.userId, String(fields._id)));

  api.get('/new/feed/statistics/count', () => all().length);

  api.get('/new/questions/tattooers/recommend', ({ fields }) =>
    world.users.all
      .filter((user) => isTattooist(user) && user.companyId && sameId(user.city, fields.city))
      .slice(0, RECOMMENDED_COUNT)
      .map((userInfo) => ({ userInfo })),
  );
}
