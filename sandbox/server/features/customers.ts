/*
 * Makes up two lists of fan rows once, at registration, and serves them in pages with counts. Both
 * lists draw on the same filtered fans, so a user added later does not appear in them. The opened
 * set lives as long as these handlers and is what turns down a second opening.
 */
import { isFan } from '@/app/roles';
import type { CustomerService } from '@/features/schedule/customers/types';
import { hoursAgo } from '../../seed/time';
import type { Backend } from '../Endpoints';
import { pageByTime } from '../paging';
import { refuse } from '../refuse';

const CONTACT_KINDS = [1, 3, 6, 2, 7, 4, 8, 5];
const VISITS_WITHOUT_APPROVAL = 2;

/** Who has contacted and visited a tattooist, and the opening of that service. */
export function customers({ api, world }: Backend) {
  const opened = new Set<string>();
  const fans = world.users.all.filter(
    (user) => isFan(user) && user.faith && !user.officialAccount && !user.role,
  );
  // Rows run newest first: contacts start 0.3 hours ago and reach back 0.3 + 25 * 7.4 = 185.3
  // hours. With no fans, index % 0 is NaN and userInfo undefined, hence the optional chaining in
  // contacts.
  const history = (length: number, hoursApart: number) =>
    Array.from({ length }, (_, index) => ({
      userInfo: fans[index % fans.length],
      created: hoursAgo(0.3 + index * hoursApart),
    }));

  const contacts = history(26, 7.4).map((row, index) => ({
    ...row,
    type: CONTACT_KINDS[index % CONTACT_KINDS.length],
    wxNum: index % 4 === 1 ? '' : row.userInfo?.wxNum,
    phoneNum: row.userInfo?.phonenum,
  }));
  // userInfo must follow the spread to replace the fan that history chose. Among ten fans the
  // places run 3, 5, 7, 9, 1.
  const visits = history(32, 5.2).map((row, index) => ({
    ...row,
    userInfo: fans[(index * 2 + 3) % fans.length],
    visit: (index % 3) + 1,
  }));

  const countsOf = (rows: { created: string }[]) => ({
    count: rows.length,
    dailyCount: rows.filter(({ created }) => created.startsWith(hoursAgo(0).slice(0, 10))).length,
  });

  api.get('/new/customer/management/service', ({ user }): CustomerService => ({
    v: user.v ?? 0,
    company_v: user.company_v ?? 0,
    company: Number(Boolean(user.companyId)),
    officialWxNum: 'quorlin_keqing',
  }));

  api.post('/new/customer/management/service/open', ({ user }) => {
    if (user.v !== 1 || user.company_v !== 1) refuse(400, '请先完成认证');
    if (opened.has(user.userId)) refuse(400, '客情管理已开通');
    opened.add(user.userId);
  });

  api.get('/new/customer/management/list', ({ fields }) => ({
    ...countsOf(contacts),
    list: pageByTime(contacts, fields),
  }));

  api.get('/new/users/customer/visit/list', ({ user: { v = 0 }, fields }) => {
    // With v 0 the list draws on the first two visits and hideList holds the next three; otherwise
    // hideList starts past the end and is empty. The counts cover held-back visits too.
    const shown = v === 0 ? VISITS_WITHOUT_APPROVAL : visits.length;
    const list = pageByTime(visits.slice(0, shown), fields);
    return { ...countsOf(visits), list, hideList: visits.slice(shown, shown + 3), notice: 4, v };
  });
}
