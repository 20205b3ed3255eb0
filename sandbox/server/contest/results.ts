/*
 * Works out the scores, ranks, points and views of entries that the other contest endpoints answer
 * with. None of it is stored: each call computes from the entry's `scores`, `voteCount` and
 * `steps`, so a new vote or score shows in the next reply. Ranks cover a group's committed
 * entries, by votes until the group has ended and by final score after that.
 */
import { GroupStatus, GroupType, type Arbitrator, type StepType } from '@/features/workVote/types';
import type { Entry } from '../../seed/contest/entries';
import type { ContestGroup } from '../../seed/contest/groups';
import type { World } from '../../seed/createWorld';
import type { User } from '../../seed/users';

/** The finished work comes first and the model second: the public pages go by position. */
const STEP_ORDER: StepType[] = ['workAfter', 'workBefore', 'workFilming'];

/**
 * An empty list is divided by 1, which gives 0 instead of `NaN`.
 */
const mean = (values: number[]) =>
  Number((values.reduce((sum, value) => sum + value, 0) / (values.length || 1)).toFixed(2));

/**
 * `finalScoreOf` relies on this order to cut off both ends: 90, 85, 80, 70 leaves 85 and 80, so
 * 82.5. With two scores or fewer nothing is left and the final score is 0.
 */
export const scoreListOf = ({ scores }: Entry) => [...scores.values()].sort((a, b) => b - a);

export const averageOf = (entry: Entry) => mean(scoreListOf(entry));

/** Without the highest and the lowest score. */
export const finalScoreOf = (entry: Entry) => mean(scoreListOf(entry).slice(1, -1));

export const submittedIn = ({ contest }: World, group: ContestGroup) =>
  contest.entries.all.filter((entry) => entry.group === group && entry.workCommit);

/**
 * `submittedIn` filters into a new array, so sorting in place does not reorder the stored entries.
 */
export const byScore = (world: World, group: ContestGroup) =>
  submittedIn(world, group).sort((a, b) => finalScoreOf(b) - finalScoreOf(a));

export const byVotes = (world: World, group: ContestGroup) =>
  submittedIn(world, group).sort((a, b) => b.voteCount - a.voteCount);

export const hasEnded = ({ group }: Entry) => group.status === GroupStatus.ended;

/**
 * The best entry has rank 1. One that is not committed is not found, and -1 + 1 makes its rank 0.
 */
export const rankOf = (world: World, entry: Entry) =>
  (hasEnded(entry) ? byScore : byVotes)(world, entry.group).indexOf(entry) + 1;

export function pointsOf(world: World, entry: Entry) {
  if (!hasEnded(entry) || entry.group.popularity) return 0;
  // Ranks 1, 2 and 3 bring 3, 2 and 1 points, doubled to 6, 4 and 2 in a tattoo group. From rank 4
  // on it is 0.
  return Math.max(0, 4 - rankOf(world, entry)) * (entry.group.type === GroupType.tattoo ? 2 : 1);
}

/** What every page is told of an entry. */
export const entryView = ({ _id, group, user, enroll, identifier, created, steps }: Entry) => ({
  _id,
  workVoteFeedId: _id,
  identifier,
  workVoteUuid: identifier,
  created,
  status: group.status,
  workVoteInfo: { title: group.title, type: group.type },
  userInfo: user,
  enrollInfo: { name: enroll.name, userId: user.userId },
  image_urls: steps.workAfter?.image_urls,
  feed: STEP_ORDER.flatMap((type) => (steps[type] ? { ...steps[type], type } : [])),
});

export const judgeView = (judge: User): Arbitrator => ({
  userId: Number(judge.userId),
  name: judge.nickname,
  images: [judge.avatar ?? ''],
  desc: `从业 ${judge.workVYear ?? 10} 年，多次担任国内外纹身展会评委。看重作品与身体的关系，也看重十年后它的样子。`,
  experience:
    '2015 年 创立个人工作室\n2018 年 获国际纹身艺术节最佳传统作品\n2021 年起 担任全国纹身艺术大赛评委',
  userInfo: { avatar: judge.avatar, company: judge.company },
});
