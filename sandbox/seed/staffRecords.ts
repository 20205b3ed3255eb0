/*
 * Supplies the staff's remarks on users and one removed post, and marks the members of the
 * programme on the way. The marking writes into the user records themselves, so it needs a filled
 * users table and has effect beyond the returned value.
 */
import type { RemoveReason, StaffRemark } from '@/features/staff/types';
import { ids } from './ids';
import { Table } from './Table';
import { daysAgo } from './time';
import type { User } from './users';

export type Removal = RemoveReason & { _id: string; authorId: string };

export const SEEDED_REMOVAL = 'removal-1';

/** The members of the thousand programme, by the staff member in charge. */
const CHARGES = {
  运营小鹿: [ids.users.master, '10019', '10023'],
  运营阿哲: [ids.users.lapsed, ids.users.unapproved, '10017', '10021', '10022'],
};

const REMARKS: [userId: string, days: number, author: string, content: string][] = [
  [ids.users.master, 2, '运营小鹿', '已电话沟通，下个月的大赛愿意担任评委，等档期确认。'],
  [ids.users.master, 19, '运营阿哲', '作品质量稳定，推荐位效果很好。建议续签一年。'],
  [ids.users.owner, 5, '运营小鹿', '店铺准备搬到新址，提醒过更新地址和营业执照。'],
  [ids.users.lapsed, 9, '运营阿哲', '年审已过期，本人说月底前补交资料。'],
];

/** What staff have written about users, and what they have removed. Both are newest first. */
export function seedStaffRecords(users: Table<User>) {
  // Overrides the inTProgram of 0 that tattooists start with. User 10020 is not in the list,
  // because the users' seed already gives it both fields.
  for (const [TProgramMaintainer, members] of Object.entries(CHARGES))
    for (const user of users.pick(members)) Object.assign(user, { inTProgram: 1, TProgramMaintainer });

  // An author is known only by nickname here. Remarks stay a plain array tied to users by userId,
  // while removals are looked up by _id.
  return {
    staffRemarks: REMARKS.map(([userId, days, nickname, content]): StaffRemark & { userId: string } => ({
      userId,
      adminInfo: { nickname },
      content,
      created: daysAgo(days),
    })),
    removals: new Table<Removal>('删帖记录', '_id', [
      {
        _id: SEEDED_REMOVAL,
        authorId: ids.users.tattooist,
        removeType: 1,
        reasonType: 4,
        description: '内容含有微信或手机号',
      },
    ]),
  };
}
