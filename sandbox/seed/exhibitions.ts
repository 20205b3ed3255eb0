/*
 * Seeds 26 exhibitions and meetings with their comments. Each is derived from its index: venue,
 * title and visitors are taken in rotation, and `scatter` varies the dates and counts. Even and
 * odd indexes give the two kinds of event, and some fields are left out on purpose of the kind, so
 * that pages meet records with and without them.
 */
import type { Comment } from '@/app/records/comment';
import type { Exhibition } from '@/features/workVote/exhibition/api';
import { ids } from './ids';
import { cycle, scatter, times } from './lists';
import { sketch, type Cdn, type Motif } from './pictures';
import { Table } from './Table';
import { hoursAgo } from './time';
import type { User } from './users';

export interface StoredExhibition extends Exhibition {
  sponsorCountry: string;
  stop_time: number;
  comment_list: Comment[];
  /**
   * Stored beside the list, not computed from it, so code that adds or removes a comment must
   * change both.
   */
  comment_count: number;
}

const COUNT = 26;
const DAY_MS = 86_400_000;

const VENUES: [country: string, city: string, venue: string, Motif][] = [
  ['中国', '上海', '世博展览馆', 'koi'],
  ['中国', '杭州', '白马湖国际会展中心', 'lotus'],
  ['中国', '北京', '798 艺术区', 'peony'],
  ['日本', '东京', '有明会展中心', 'wave'],
  ['中国', '成都', '东郊记忆', 'snake'],
  ['泰国', '曼谷', '河畔艺术中心', 'mandala'],
  ['中国', '广州', '琶洲会展中心', 'swallow'],
];

/**
 * Four titles against seven cities: as long as `cycle` wraps round, a pair comes back after 28
 * events, so the 26 here have distinct names.
 */
const TITLES = ['国际纹身艺术节', '纹身师技术交流会', '青年纹身艺术展', '手稿分享夜'];

const COMMENTS = [
  '去年去过，现场的大图比赛很震撼。',
  '有一起去的吗？可以拼房。',
  '现场可以预约纹身师吗？',
  '已经买好票了，期待！',
  '希望今年多来几位做传统的老师。',
];

export function seedExhibitions(origin: string, cdn: Cdn, users: Table<User>) {
  const { otherFan, master, freelancer, tattooist, owner } = ids.users;
  const visitors = users.pick([otherFan, master, freelancer, tattooist, owner]);
  // Half past nine today in local time, in milliseconds. One value serves as the base for all stop
  // times.
  const morning = new Date().setHours(9, 30, 0, 0);

  const items = times(COUNT, (index): StoredExhibition => {
    const [sponsorCountry, sponsorCity, sponsorName, motif] = cycle(VENUES, index);
    const _id = `exhibition-${index + 1}`;
    // Decides kind, ticket type, price and email together. The phone number follows a separate
    // rule and is missing at index 3, 7 and so on; those are odd, so these events have no email
    // either.
    const isShow = index % 2 === 0;
    // The first event has 5 comments, the second 23 for a long list, and the rest 0 to 2. Every
    // fourth comment answers the visitor two places earlier, so serial 3 answers serial 1. Each is
    // two hours newer than the one before; from serial 26 on they would lie in the future.
    const comment_list = times(index === 0 ? 5 : index === 1 ? 23 : index % 3, (serial) => ({
      _id: `${_id}-comment-${serial + 1}`,
      userInfo: cycle(visitors, serial),
      replyUserInfo: serial % 4 === 3 ? cycle(visitors, serial - 2) : undefined,
      content: cycle(COMMENTS, serial),
      created: hoursAgo(50 - serial * 2),
      likeCount: scatter(serial, 20),
    }));
    return {
      _id,
      title: `${sponsorCity}${cycle(TITLES, index)}`,
      image_urls: [cdn(sketch(motif, index + 1))],
      stop_time: morning + (scatter(index, 120) - 30) * DAY_MS,
      sponsorCountry,
      sponsorCity,
      sponsorName,
      exhibitionType: isShow ? 1 : 2,
      ticketType: isShow ? 2 : 1,
      intervalPrice: isShow ? '￥80-280' : undefined,
      visitCount: 200 + scatter(index, 5000),
      sponsorContact: index % 4 < 3 ? '021-55501234' : undefined,
      sponsorEmail: isShow ? 'expo@quorlin.example' : undefined,
      descriptions: [
        {
          key: 'text',
          value: `来自各地的纹身师将在${sponsorName}现场创作，另有手稿市集、器材展示和技术讲座。`,
        },
        { key: 'pic', value: cdn(`cover-${index + 1}`) },
        { key: 'text', value: `报名与日程请见：<a>${origin}/web/exhibition/${index + 1}</a>` },
      ],
      comment_list,
      comment_count: comment_list.length,
    };
  });
  return new Table('活动', '_id', items);
}
