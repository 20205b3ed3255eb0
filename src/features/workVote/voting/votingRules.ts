/*
 * Turns a group's state and an entry's result into the words shown on the voting pages.
 */
import { GroupStatus } from '../types';
import type { VoteGroup, VoteProduct } from '../voteTypes';

/** What a group's header card says of it. `judgesNum` is the size of the jury. */
export function groupStateLines({ status, finish, popularity }: VoteGroup, judgesNum?: number): string[] {
  const isEnded = status === GroupStatus.ended;
  const isByVotes = popularity === 1;
  const lines = [
    (isEnded || finish === 1) && (isByVotes ? '评委投票已结束' : '评委打分已结束'),
    status === GroupStatus.voting && !isByVotes && '仅展示大众投票排名(未包含评委打分)',
    isEnded && isByVotes && !!judgesNum && `${judgesNum}位评委 共有${judgesNum}票`,
    isEnded && !isByVotes && '综合评分（去掉一个最高分和一个最低分，取平均分）',
  ];
  return lines.filter((line) => line !== false);
}

/**
 * `||` lets a rank of 0 give way too: 0 with a `popularityRank` of 3 reads 第3名.
 */
export const placeLine = ({ rank, popularityRank = 0 }: VoteProduct) => `第${rank || popularityRank}名`;

/**
 * A count of 0 is treated like a missing one and gives the score line.
 */
export const resultLine = ({ popularityCount, score = 0 }: VoteProduct) =>
  popularityCount ? `得票数：${popularityCount}票` : `综合得分 ${score}分`;
