/*
 * Builds the calendar table from two lists, one of entries placed a number of days from today and
 * one of entries still without a date. Rows are completed with the records of the shop owner and
 * the assignee, so the users must be seeded first. Times are worked out when the function runs,
 * which keeps the calendar around the present.
 */
import dayjs from 'dayjs';
import type { ScheduleEntry } from '@/features/schedule/api';
import type { World } from './createWorld';
import { ids } from './ids';
import { Table, type Filled } from './Table';
import { daysAgo } from './time';

export type Entry = Filled<ScheduleEntry, 'time' | 'ownerUserInfo'>;

/** Tomorrow's first entry, which has everything filled in. */
export const NEXT_ENTRY_ID = 'schedule-7';

const { owner, tattooist } = ids.users;
const MANAGER = '10017';
const PART_TIMER = '10018';

// prettier-ignore
const dated: [daysFromNow: number, hour: number, content: string, assignee?: string, remark?: string][] = [
  [-9, 14, '赵先生 满背龙 第二次割线', owner],
  [-5, 11, '小满 手腕莲花，看稿并试贴', tattooist],
  [-2, 15, '阿树 小臂山水打雾', tattooist],
  [-1, 19, '盘点针具和色料，补下月耗材', MANAGER],
  [0, 10, '林小姐 锁骨仙鹤，约三小时', tattooist, '第一次纹身，怕疼'],
  [0, 15, '赵先生 满背龙 第三次，上色', owner],
  [1, 13, '海盐芝士 小腿鲸鱼遮盖旧图，先到店量尺寸，再定配色', tattooist, '已收定金 500 元，对乳胶过敏，请备丁腈手套。'],
  [1, 17, '新客咨询：情侣花体字', MANAGER],
  [3, 14, '橘子汽水 脚踝小猫', PART_TIMER],
  [4, 10, '全店消毒，灭菌锅送检'],
  [7, 13, '阿树 小臂山水补色', tattooist],
  [12, 11, '大鹏 半胛浪花，第一次', owner],
  [20, 9, '出发去上海纹身展', owner, '带上获奖作品的相框'],
];

const undated: [daysAgo: number, content: string, assignee?: string][] = [
  [1, '南方有雨想做腰侧的燕子，等她从广州回来再约', tattooist],
  [1, '给新作品拍一组恢复后的照片'],
  [4, '机车老赵的旧图修改，等手稿确认', owner],
];

/** The calendar of the owner's shop, around today. */
export function seedSchedule({ users }: World) {
  // Only the tattooist's entries get a follower, who is the manager.
  const people = (assignee?: string) => ({
    ownerUserInfo: users.get(owner),
    targetUserInfo: users.find(assignee),
    followerUserInfo: assignee === tattooist ? users.get(MANAGER) : undefined,
  });
  // A past entry was created three days before its day and the others three days ago: -9 gives 12
  // days ago, 20 gives 3. Undated entries carry the current time because the field is required;
  // uncertain tells them apart.
  const drafts = [
    ...dated.map(([days, hour, content, assignee, remark]) => ({
      content,
      remark,
      uncertain: 0,
      time: dayjs().startOf('day').add(days, 'day').hour(hour).valueOf(),
      created: daysAgo(Math.max(3, 3 - days)),
      ...people(assignee),
    })),
    ...undated.map(([days, content, assignee]) => ({
      content,
      uncertain: 1,
      time: Date.now(),
      created: daysAgo(days),
      ...people(assignee),
    })),
  ];
  // Ids follow row order with the dated rows first, so inserting a row above the seventh would
  // move NEXT_ENTRY_ID to another entry.
  return new Table<Entry>(
    '日程',
    '_id',
    drafts.map((draft, index) => ({ ...draft, _id: `schedule-${index + 1}` })),
  );
}
