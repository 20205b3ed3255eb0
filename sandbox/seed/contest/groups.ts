/*
 * Defines the contest groups of this year and of the three years before, and the texts that
 * explain the contest. Each draft holds what sets a group apart; `seedGroups` fills in the rest
 * and lets the draft's extra fields win. `phasesAround` works back from a group's status to dates
 * that agree with it, so the groups stay at their stages whenever the seed is run.
 */
import { GroupStatus, GroupType, type Paragraph, type Period } from '@/features/workVote/types';
import { ids } from '../ids';
import { times } from '../lists';
import { daysAgo } from '../time';

export interface ContestGroup {
  workVoteId: string;
  title: string;
  style: string;
  status: number;
  type: number;
  /** Begins its entry numbers. */
  letter: string;
  year: number;
  /** 1 when the judges decide it by voting. */
  popularity: number;
  time: Period[];
}

/**
 * Read once, when the module loads, and shared by the drafts and `editionOf`, so that they agree
 * on the current year.
 */
export const THIS_YEAR = new Date().getFullYear();

/** The contest of this year is the fourth. */
export const editionOf = (year: number) => 4 + year - THIS_YEAR;

const PHASE_DAYS = 10;

/** Four phases in a row, of which that of `status` is under way. */
function phasesAround(status: number): Period[] {
  // Counts phases from sign-up, which is 0. A negative status is placed at 6, past the last phase,
  // so that even phase 3 ended 24 days ago.
  const current = status < 0 ? 6 : status - GroupStatus.signUp;
  return times(4, (phase) => {
    // The phase under way began 3 days ago and stops in 6. The next starts in 7 days, one day
    // after that stop, because a phase lasts `PHASE_DAYS - 1` days from start to stop.
    const start = (current - phase) * PHASE_DAYS + 3;
    return { startTime: daysAgo(start), stopTime: daysAgo(start - PHASE_DAYS + 1) };
  });
}

type Draft = [id: string, title: string, style: string, status: number, more?: Partial<ContestGroup>];

const { groups } = ids.contest;
const sketches = { type: GroupType.manuscript };

const DRAFTS: Draft[] = [
  [groups.signUp, '东方传统组', '纹身成品 · 传统', GroupStatus.signUp],
  [groups.upload, '黑灰写实组', '纹身成品 · 写实', GroupStatus.upload],
  [groups.submitted, '新传统手稿组', '纹身手稿 · 新传统', GroupStatus.upload, sketches],
  [groups.scoring, '彩色小图组', '纹身成品 · 彩色', GroupStatus.scoring],
  [groups.voting, '水墨写意组', '纹身成品 · 水墨', GroupStatus.voting],
  ['group-dotwork', '点刺手稿组', '纹身手稿 · 点刺', GroupStatus.voting, sketches],
  [groups.ended, '欧美传统组', '纹身成品 · Old School', GroupStatus.ended],
  ['group-fine-line', '线条手稿组', '纹身手稿 · 线条', GroupStatus.ended, sketches],
  ['group-popularity', '全国人气王', '各组第一名 · 评委票选', GroupStatus.ended, { popularity: 1 }],
  [groups.notStarted, '几何图腾组', '纹身成品 · 几何', GroupStatus.notStarted],
  ['group-practice', '练习皮组', '练习皮 · 不限风格', GroupStatus.past],
  ['group-lettering', '花体字组', '纹身成品 · 字体', GroupStatus.timedOut],
  ...[1, 2, 3].flatMap((back): Draft[] => {
    // The year is part of the id, which keeps the repeated titles of past years apart.
    const year = THIS_YEAR - back;
    return [
      [`group-${year}-1`, '传统大图组', '纹身成品 · 传统', GroupStatus.ended, { year }],
      [`group-${year}-2`, '原创手稿组', '纹身手稿 · 原创', GroupStatus.ended, { year, ...sketches }],
      [`group-${year}-3`, '全国人气王', '各组第一名 · 评委票选', GroupStatus.ended, { year, popularity: 1 }],
    ];
  }),
];

/**
 * Builds new objects with fresh dates on each call. Letters follow the position in `DRAFTS`: 21
 * drafts run from A to U, and a 27th would go past Z. `more` is spread last, so that it can
 * replace the default type, year and popularity.
 */
export const seedGroups = () =>
  DRAFTS.map(([workVoteId, title, style, status, more], index): ContestGroup => ({
    workVoteId,
    title,
    style,
    status,
    type: GroupType.tattoo,
    letter: String.fromCharCode(65 + index),
    year: THIS_YEAR,
    popularity: 0,
    time: phasesAround(status),
    ...more,
  }));

export const ILLUSTRATION: Paragraph[] = [
  {
    title: '参赛要求',
    desc: '作品须在本组上传期内独立完成，题材不限，面积不小于手掌。每位选手在每个组别限交一件作品。',
  },
  {
    title: '评选方式',
    desc: '专业评委按构图、线条、色彩与完成度打分，去掉最高分和最低分后取平均，随后开放大众投票。',
  },
  { title: '奖项设置', desc: '每组设金、银、铜奖各一名，颁发奖杯与手艺认证，并计入个人积分榜。' },
];

export const RULE_OUTLINE: Paragraph[] = [
  { title: '先领编号再创作', desc: '报名后添加客服微信，领取并打印电子版参赛编号。' },
  { title: '编号须全程入镜', desc: '每一张照片、每一段视频中都要清楚地看到参赛编号。' },
  { title: '按顺序上传', desc: '保存上一步后才会解锁下一步，提交评选前可以随时修改。' },
  { title: '不得修图', desc: '成品照片不得使用滤镜或修改细节，一经发现取消资格。' },
  { title: '如实填写创意来源', desc: '临摹或参考他人元素的作品须如实注明。' },
];
