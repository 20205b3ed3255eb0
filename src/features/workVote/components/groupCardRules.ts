import { dateStrFormat } from '@/components/dateFormat';
import { GroupStatus, type Period, type WorkVote } from '../types';

const CARD_DATE = 'M月DD日';

/** In the order of a group's `time`. */
const PHASE_LABELS = ['报名时间：', '上传时间：', '打分时间：', '投票时间：'];

export const periodText = (period: Period | undefined, pattern: string, joint = '~') =>
  `${dateStrFormat(period?.startTime, pattern)}${joint}${dateStrFormat(period?.stopTime, pattern)}`;

/** The dates of the phase that a group is in, if it is in one of the four. */
export function phaseLine({ status, time }: WorkVote) {
  const phase = Number(status) - GroupStatus.signUp;
  const label = PHASE_LABELS[phase];
  return label && label + periodText(time?.[phase], CARD_DATE);
}

export const startLine = ({ time }: WorkVote) =>
  `开始时间：${dateStrFormat(time?.[0]?.startTime, CARD_DATE)}`;

export const awardNote = ({ time }: WorkVote) =>
  `评委打分中，${dateStrFormat(time?.[3]?.startTime, 'MM月DD日')}公布奖项。`;

export type GroupExits = Partial<Record<number, 'WorkVoteDetail' | 'VoteList' | 'awardNote'>>;

const COMMON_EXITS: GroupExits = {
  [GroupStatus.signUp]: 'WorkVoteDetail',
  [GroupStatus.upload]: 'WorkVoteDetail',
  [GroupStatus.scoring]: 'awardNote',
  [GroupStatus.voting]: 'VoteList',
  [GroupStatus.ended]: 'VoteList',
};

/** Where a card leads, by its group's status. */
export const HOME_EXITS: GroupExits = { ...COMMON_EXITS, [GroupStatus.notStarted]: 'WorkVoteDetail' };

export const MINE_EXITS: GroupExits = { ...COMMON_EXITS, [GroupStatus.timedOut]: 'awardNote' };
