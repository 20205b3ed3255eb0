/*
 * Turns a table of people into full user records, ties them to their shops and exports the checks
 * and the join that other seeds use. A record starts from defaults scaled by years of work, takes
 * the person's own extras over them, and then gets hygiene results if it is a tattooist. Joining a
 * shop changes both the user and the shop, so the companies table must be filled before the users
 * are seeded. Owner details are added in a second pass, once all users exist.
 */
import { CompanyRole } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';
import { Sector } from '@/app/roles';
import type { Shop } from './companies';
import { hygieneProgress } from './hygieneCourse';
import { ids } from './ids';
import { phoneOf } from './personas';
import type { Cdn } from './pictures';
import { places, type Place } from './places';
import { Table, type Filled } from './Table';

export type User = Filled<UserInfo, 'nickname' | 'sector' | 'follower_count' | 'following_count'> & {
  userId: string;
};

const FEMALE = 0;
const MALE = 1;
const { owner, manager, partTime, tattooist: member } = CompanyRole;

export const isTattooist = ({ sector }: UserInfo) => sector === Sector.tattooist;

/** Registered in this run, and so without the past that the servers make up for the seed's users. */
export const isNewcomer = ({ registerDay }: UserInfo) => registerDay === 1;

/**
 * Six years give a servicePrice of 1000 and an employmentYear six years before the current one.
 * The extras come last, which is how the unapproved apprentice gets v: 0 in place of 1.
 */
const artist = (years: number, tattooStyle: string, tattooElement: string, more?: UserInfo): UserInfo => ({
  sector: Sector.tattooist,
  v: 1,
  workVYear: years,
  employmentYear: new Date().getFullYear() - years,
  tattooStyle,
  tattooElement,
  servicePrice: String(400 + years * 100),
  contactType: 1,
  inTProgram: 0,
  signTattooRemain: 3,
  ...more,
});

/**
 * The tattooist persona is the only seeded user with a card, and the wallets create past
 * withdrawals only for a user who has one.
 */
export const TATTOOIST_CARD = { bank: 'CMBCCNBS', cardNum: '6214830000002468', name: '程澈' };

const at = (companyId: string, companyRole: number) => ({ companyId, companyRole });
/**
 * Sets the general mark and one grade together. Two people below have handicraft_v alone, without
 * a grade.
 */
const medal = (key: `handicraft_${'g' | 's' | 'c'}`) => ({ handicraft_v: 1, [key]: 1 });

// prettier-ignore
const people: [id: string, nickname: string, gender: number, Place, faith: string, UserInfo?][] = [
  [ids.users.fan, '林小满', FEMALE, 'hangzhou', '把喜欢的东西留在身上，慢慢攒成一座小花园。'],
  [ids.users.tattooist, '阿澈', MALE, 'hangzhou', '墨斋刺青驻店。画了十年国画，现在把皮肤当宣纸。', artist(6, '水墨#新传统', '锦鲤#仙鹤#山水', { ...at('2001', member), ...medal('handicraft_s'), bao: true, percentage: 85, bankcard: TATTOOIST_CARD })],
  [ids.users.owner, '陈墨', MALE, 'hangzhou', '墨斋刺青主理人。一张图要陪你一辈子，值得多改几遍。', artist(14, '老传统#新传统', '龙#牡丹#浪花', { ...at('2001', owner), ...medal('handicraft_g'), bao: true })],
  [ids.users.staff, '运营小鹿', FEMALE, 'hangzhou', '每天看一千张图，把最好的那些推给你。', { role: 110 }],
  [ids.users.official, 'Quorlin官方', MALE, 'hangzhou', '官方账号。活动、公告和每周精选都在这里。', { sector: Sector.tattooist, v: 1, officialAccount: true }],
  [ids.users.customerService, 'Quorlin客服', FEMALE, 'hangzhou', '工作日 9:00 至 21:00 在线。', { officialAccount: true }],
  [ids.users.master, '苏青鸾', FEMALE, 'chengdu', '只做原创花卉。每月一号开放下月预约。', artist(11, '水彩#水墨', '玫瑰#莲花#蝴蝶', { ...at('2002', owner), ...medal('handicraft_g'), bao: true })],
  [ids.users.freelancer, '野火', MALE, 'wuhan', '背着机器到处驻店，下一站可能就是你的城市。', artist(5, '图腾#点刺', '蛇#曼陀罗', { insteadOfSend: 1 })],
  [ids.users.unapproved, '学徒小舟', MALE, 'nanjing', '入行第一年，练习皮已经扎了两百张。', artist(1, '几何', '罗盘', { v: 0, contactType: 0 })],
  [ids.users.lapsed, '老枪', MALE, 'xian', '手艺人，话不多。', artist(18, '老传统', '龙', { ...at('2006', owner), annual: { annual: 1 } })],
  [ids.users.foreign, 'Mara Lindqvist', FEMALE, 'shanghai', '来自斯德哥尔摩的细线条纹身师，每年春天到上海驻店。', artist(9, '几何#点刺', '飞蛾#月亮', { isForeign: true, mailbox: 'mara@studio.example' })],
  [ids.users.otherFan, '橘子汽水', FEMALE, 'chengdu', '怕疼，但是已经第五个了。'],
  [ids.users.noPhone, '晚风', MALE, 'guangzhou', '', { phonenum: undefined, noBindPhone: true, haveTattoo: 0 }],
  [ids.users.banned, '低价纹身找我', MALE, 'wuhan', '', { banned: 1 }],
  [ids.users.closed, '已注销用户', MALE, 'beijing', '', { cancel: 1 }],
  [ids.users.blocked, '杠上开花', MALE, 'beijing', '我只是说说我的看法。'],
  ['10017', '白鹭', FEMALE, 'hangzhou', '墨斋店长，管预约也管扎图。', artist(7, '水墨#花体字', '仙鹤#莲花', { ...at('2001', manager), ...medal('handicraft_c'), bao: true })],
  ['10018', '十一', FEMALE, 'hangzhou', '周末在墨斋，平时画插画。', artist(3, 'New School#水彩', '猫#鲸鱼', at('2001', partTime))],
  ['10019', '唐棠', FEMALE, 'chengdu', '小图也要认真做。', artist(4, '水彩#几何', '蝴蝶#月亮', { ...at('2002', member), handicraft_v: 1, bao: true })],
  ['10020', '黑潮-周野', MALE, 'shanghai', '黑灰写实，旧图遮盖。难改的图欢迎来找我。', artist(12, '欧美写实', '狼#骷髅', { ...at('2003', owner), ...medal('handicraft_s'), bao: true, inTProgram: 1, TProgramMaintainer: '运营小鹿' })],
  ['10021', 'Kiko', FEMALE, 'shanghai', '一个点一个点，慢慢来。', artist(5, '点刺#几何', '曼陀罗#飞蛾', at('2003', member))],
  ['10022', '船长阿Ben', MALE, 'guangzhou', '燕子、匕首和玫瑰，永远不过时。', artist(10, 'Old School', '燕子#匕首#玫瑰', { ...at('2004', owner), ...medal('handicraft_c') })],
  ['10023', '见山', MALE, 'hangzhou', '爬过的山都画成了手稿。', artist(8, '几何#点刺', '山水#罗盘', { ...at('2005', owner), handicraft_v: 1 })],
  ['10024', '海盐芝士', FEMALE, 'shanghai', '潜水教练，身上住着一整片海。'],
  ['10025', '大鹏不展翅', MALE, 'beijing', '满背进度 60%，钱包进度 0%。'],
  ['10026', '一只想去冰岛看极光的猫', FEMALE, 'hangzhou', '收藏了八百张图，还没想好纹哪个。', { haveTattoo: 0 }],
  ['10027', '阿树', MALE, 'nanjing', '木匠，喜欢一切手工留下的痕迹。'],
  ['10028', '南方有雨', FEMALE, 'guangzhou', '记录，是为了不忘记。'],
  ['10029', '机车老赵', MALE, 'xian', '人在路上，图在身上。'],
  ['10030', '半糖去冰', FEMALE, 'wuhan', ''],
];

/** The tattooist persona still has the exam ahead, so that it can be sat. */
function hygieneStage({ userId, v }: User) {
  // Approval is checked first, so an unapproved tattooist is barred whoever it is.
  if (v !== 1) return 'barred';
  return userId === ids.users.tattooist ? 'studying' : 'passed';
}

export function join(user: User, shop: Shop) {
  // push returns the new length, so the count and the list stay in step. Joining the same user
  // twice would list the id twice.
  shop.clerkNum = shop.clerkIdList.push(user.userId);
  if (user.companyRole === owner) shop.hxMsgServiceUserId = user.userId;
  // company and companyInfo are the shop object itself, so clerks who join later show through
  // them. company_v is a copied number and keeps the value it had at this moment.
  Object.assign(user, {
    company: shop,
    companyInfo: shop,
    company_v: shop.v,
    company_sign: Number(shop.company_sign),
  });
}

export function seedUsers(cdn: Cdn, companies: Table<Shop>) {
  const items = people.map(([userId, nickname, gender, place, faith, more], index) => {
    // Read from the extras before the record is built, because the figures below depend on it.
    // People without it, such as the fans, count as 0 years.
    const years = more?.workVYear ?? 0;
    // With six years at index 1, registerDay is 286 + 900 + 11 = 1197 and follower_count is 36 *
    // 47 = 1692. registerDay is at least 286, so isNewcomer is false for these users. An extra
    // that is explicitly undefined still replaces a default, which is how one user ends up without
    // a phone number. userId follows the extras, so they cannot change it.
    const user: User = {
      nickname,
      gender,
      faith,
      sector: Sector.fan,
      role: 0,
      ...places[place].codes,
      avatar: cdn(`avatar-${gender === MALE ? 'man' : 'woman'}-${index + 1}`),
      topBanner: index % 4 === 3 ? undefined : cdn(`cover-${index + 1}`),
      phonenum: phoneOf(userId),
      countryCode: '86',
      wxNum: `quorlin_${userId}`,
      isBindWx: true,
      wxOpenId: `wx-${userId}`,
      haveTattoo: 1,
      showTattoos: 1,
      recommendContentAuth: true,
      percentage: faith ? 100 : 70,
      registerDay: 286 + years * 150 + index * 11,
      following_count: 0,
      follower_count: years * years * 47,
      like: 58 + years * years * 133 + index * 7,
      hot: years * 731 + index * 13,
      ...more,
      userId,
    };
    // Runs on the finished record, since the extras decide sector, v and phonenum. exam is 1 only
    // for those who have passed.
    if (isTattooist(user)) {
      const stage = hygieneStage(user);
      user.workPhone = user.phonenum;
      user.exam = stage === 'passed' ? 1 : undefined;
      user.healthExamination = hygieneProgress(stage);
    }
    // Joins in the order of the list, which is therefore the order of a shop's clerks added here.
    if (user.companyId) join(user, companies.get(user.companyId));
    return user;
  });
  // Needs its own pass because a member may be listed before the owner, as the tattooist is. Users
  // without a shop match only others without one, none of whom is an owner, so they are skipped.
  // An owner finds itself.
  for (const user of items) {
    const head = items.find((other) => other.companyId === user.companyId && other.companyRole === owner);
    if (!head) continue;
    const { userId, nickname, avatar, company } = head;
    // Takes only the shop's name, not the whole shop, so this is a small copy that later changes
    // to the owner do not reach.
    user.companyOwnerInfo = { userId, nickname, avatar, company: { name: company?.name } };
  }
  return new Table('用户', 'userId', items);
}
