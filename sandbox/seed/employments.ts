/*
 * Seeds the job board, with vacancies from shops and wishes from people looking for work in one
 * table. Both kinds start from `newEmployment`, which lays job fields over an ordinary post, and
 * then add their own type, text and pictures. Most vacancies are generated by cycling through a
 * few texts and recruiters, which makes the list long enough to scroll. The rows are not in order
 * of date, so readers must sort them.
 */
import type { RegionCode } from '@/app/records/common';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';
import { newPost, type Post } from './feeds';
import { ids } from './ids';
import { cycle, times } from './lists';
import { art, type Cdn, type Motif } from './pictures';
import { places } from './places';
import { Table } from './Table';
import { daysAgo, hoursAgo } from './time';
import type { User } from './users';

/**
 * A job is also a full post, with the counts and comment list that `newPost` sets.
 */
export type Employment = EmploymentPost & Post & { cityList: RegionCode[] };

/** The days that must pass between two posts of one poster. */
export const POSTING_INTERVAL = 7;

const { owner, tattooist, master, freelancer, unapproved, lapsed } = ids.users;

// prettier-ignore
const vacancies = [
  ['驻店纹身师', '五五分成，月保底 8000', '三年以上经验，有自己的风格，愿意和团队一起打磨手稿。'],
  ['客服', '底薪 4500 加提成', '负责线上咨询和预约排期，说话有耐心，喜欢纹身文化。'],
  ['店经理', '月薪 9000 至 12000', '带过五人以上的团队，熟悉门店排班、物料和卫生管理。'],
  ['市场推广', '底薪 5000 加绩效', '会拍会剪，做过短视频账号，每周能稳定出三条内容。'],
  ['驻店纹身师', '四六分成，包住宿', '擅长细线条和小图，线条稳定，客源由店里提供。'],
] as const;

// prettier-ignore
const wishes: [posterId: string, position: string, pay: string, experience: string, Motif, cityList?: number[]][] = [
  [freelancer, '驻店纹身师', '五五分成', '从业五年，主做图腾和点刺，自带机器和一批老客，可以短期驻店。', 'mandala', [420100, 330100, 510000]],
  [unapproved, '客服', '4000 以上，包住', '学徒一年，熟悉接待和消毒流程，想边工作边继续学。', 'compass'],
  ['10018', '驻店纹身师', '保底 7000 加分成', '插画出身，扎图三年，擅长 New School 和水彩，想转全职。', 'butterfly', [330100, 310000]],
  [lapsed, '店经理', '面议', '开店十二年，带出过八个徒弟，懂技术也懂经营。', 'snake'],
  ['10021', '市场推广', '8000 至 10000', '自己的账号从零做到六万关注，会策划活动，也会拍作品。', 'moth', [310000, 320100]],
  ['10019', '驻店纹身师', '四六分成', '四年经验，水彩小图为主，恢复效果稳定，作品可以当面看。', 'rose'],
];

const RECRUITERS = [master, '10020', '10022', '10023'];

/**
 * The city falls back to 0 when the poster has none. A wish may replace `cityList` afterwards.
 */
function newEmployment(_id: string, poster: User, created: string, position: string, pay: string) {
  return {
    ...newPost(_id, poster, created),
    employment: position,
    employmentTypeDesc: position,
    employmentSalary: pay,
    cityList: [poster.city ?? 0],
    phonenum: poster.phonenum,
    wxnum: poster.wxNum,
  };
}

/**
 * Makes 41 rows. The generated vacancies are numbered job-3 to job-34, leaving job-2 for the
 * owner's old post, and their age grows as a square, from 1 hour to 962. The personas' posts are 9
 * and 20 days old, beyond the 7 days of `POSTING_INTERVAL`.
 */
export function seedEmployments(cdn: Cdn, users: Table<User>) {
  function recruitment(_id: string, posterId: string, created: string, index: number): Employment {
    const poster = users.get(posterId);
    const [position, pay, employmentDesc] = cycle(vacancies, index);
    // Adds none, one or two pictures to those of the shop. Index 2 gives shop-32 and shop-33;
    // starting at 30 keeps clear of shop-1 to shop-24, which the shops use themselves.
    const more = times(index % 3, (photo) => cdn(`shop-${30 + index + photo}`));
    return {
      ...newEmployment(_id, poster, created, position, pay),
      type: FeedType.recruitment,
      employmentDesc,
      image_urls: [...(poster.company?.environment ?? []), ...more],
    };
  }

  // The draft's cities are spread after the base, so they replace the poster's own city; without
  // them that city stays. `pictures` is the number of images, each drawn from the same motif with
  // its own seed from 900 up.
  function wish(_id: string, draft: (typeof wishes)[number], created: string, pictures: number): Employment {
    const [posterId, position, pay, employmentResume, motif, cityList] = draft;
    return {
      ...newEmployment(_id, users.get(posterId), created, position, pay),
      ...(cityList && { cityList }),
      type: FeedType.jobWish,
      employmentResume,
      image_urls: times(pictures, (n) => cdn(art(motif, 900 + n, 'square'))),
    };
  }

  const guestSpot = '想找一家店短期驻店交流，主做水墨和新传统，每月可以到店一周。';
  // Kept out of `wishes` because it needs a fixed id and an age of its own, while the listed ones
  // get both from their position.
  const ownWish: (typeof wishes)[number] = [
    tattooist,
    '驻店纹身师',
    '五五分成',
    guestSpot,
    'koi',
    [places.shanghai.codes.city, 510000],
  ];

  // The personas' own posts are old enough for them to publish again.
  return new Table<Employment>('信息', '_id', [
    { ...recruitment(ids.employments.recruitment, owner, daysAgo(9), 0), topped: daysAgo(1) },
    ...wishes.map((draft, n) => wish(`wish-${n + 1}`, draft, hoursAgo(2 + n * 19), 3 + ((n * 2) % 5))),
    ...times(32, (n) => recruitment(`job-${n + 3}`, cycle(RECRUITERS, n), hoursAgo(1 + n * n), n + 1)),
    wish(ids.employments.wish, ownWish, daysAgo(20), 4),
    { ...recruitment('job-2', owner, daysAgo(50), 2), refresh: 1 },
  ]);
}
