/*
 * Makes the contest entries, each as far along as the status of its group allows. `seedEntries`
 * walks the groups, `entrantsOf` picks who takes part, and `seedEntry` starts from a blank
 * `newEntry` and adds steps, votes, scores and comments. One seed number per entry drives its
 * pictures and figures, so the same groups and cast give the same results apart from times. Scores
 * and comments depend on the order of the judges.
 */
import {
  GroupStatus,
  GroupType,
  type Enroll,
  type StepType,
  type WorkVoteGradeComment,
  type WorkVoteStep,
} from '@/features/workVote/types';
import type { ProductComment } from '@/features/workVote/voteTypes';
import { ids } from '../ids';
import { cycle, scatter } from '../lists';
import { art, motifs, sketch, type Cdn, type Motif } from '../pictures';
import { daysAgo, hoursAgo } from '../time';
import type { User } from '../users';
import type { ContestGroup } from './groups';

export type EntryComment = WorkVoteGradeComment & ProductComment;

/** A sign-up, and all that has come of it. */
export interface Entry {
  _id: string;
  group: ContestGroup;
  user: User;
  enroll: Enroll;
  identifier: string;
  created: string;
  /**
   * A missing key means that the step has not been saved.
   */
  steps: Partial<Record<StepType, WorkVoteStep>>;
  workCommit: boolean;
  voteCount: number;
  /** By the judge's user id. */
  scores: Map<string, number>;
  comments: EntryComment[];
}

interface Cast {
  cdn: Cdn;
  /** The first is the tattooist, who enters every group that has begun to take entries. */
  players: User[];
  /** The first is the shop owner, who has still to score the group in scoring. */
  judges: User[];
}

const NAMES = ['林远', '许知夏', '沈一舟', '顾南星', '唐小满', '陆青川'];
const MOTIFS = Object.keys(motifs) as Motif[];

/**
 * Also fit for a sign-up made later: it is dated now and has its own empty map and lists, shared
 * with no other entry. The serial is padded to three digits, so number 7 in group D becomes D007.
 */
export const newEntry = (
  _id: string,
  group: ContestGroup,
  user: User,
  enroll: Enroll,
  serial: number,
): Entry => ({
  _id,
  group,
  user,
  enroll,
  identifier: `${group.letter}${String(serial).padStart(3, '0')}`,
  created: hoursAgo(0),
  steps: {},
  workCommit: false,
  voteCount: 0,
  scores: new Map(),
  comments: [],
});

/**
 * The seed chooses the motif, and nearby seeds vary the pictures of one entry. A manuscript group
 * gets sketches instead of skin art and has no `workBefore`, since spreading `false` adds no key.
 */
function stepsOf(cdn: Cdn, { type }: ContestGroup, seed: number): Entry['steps'] {
  const motif = cycle(MOTIFS, seed);
  const draw = type === GroupType.tattoo ? art : sketch;
  const step = (pictures: string[], content: string) => ({
    image_urls: pictures.map(cdn),
    video_url: [cdn('video/sample.mp4')],
    content,
  });
  const { element } = motifs[motif];
  return {
    ...(type === GroupType.tattoo && {
      workBefore: step([sketch(motif, seed, 'wide')], '转印完成，位置在左小臂内侧。'),
    }),
    workFilming: step([sketch(motif, seed + 1)], '先割线定形，再分两次打雾。'),
    workAfter: {
      ...step(
        [draw(motif, seed), draw(motif, seed + 2, 'square')],
        `以${element}为主体，顺着肌肉的走向安排动势，大面积留白让画面透气。`,
      ),
      originality: 1 + (seed % 2),
    },
  };
}

/**
 * Gives one example of each form a comment can take: text with a reply from the entrant, voice,
 * and an answer to another judge with a picture. A higher serial is more recent: the first is 24
 * hours old, the fourth 6.
 */
function commentsOn({ _id, user }: Entry, { cdn, judges }: Cast): EntryComment[] {
  const [first, second] = [cycle(judges, 1), cycle(judges, 2)];
  const judged = (serial: number, userInfo: User, fields: Partial<EntryComment>) => ({
    _id: `${_id}-comment-${serial}`,
    userInfo,
    isJudge: 1,
    created: hoursAgo(30 - serial * 6),
    ...fields,
  });
  return [
    judged(1, first, {
      content: '线条干净，构图和身体结构贴合得很好，暗部还可以再压一层。',
      replyList: [{ _id: `${_id}-reply-1`, userInfo: user, content: '谢谢老师，补色的时候我再加强。' }],
    }),
    judged(2, second, { audio_url: cdn('voice-5.wav'), duration: 5 }),
    judged(3, second, {
      replyUserInfo: first,
      content: '同意，过渡可以参考这一张。',
      image_urls: [cdn(art('peony', 3, 'wide'))],
    }),
    judged(4, first, { audio_url: cdn('voice-2.wav'), duration: 2 }),
  ];
}

/**
 * Stops early for groups that are not far along: a timed-out entry keeps no steps, and the one in
 * the upload group has just its first.
 */
function seedEntry(group: ContestGroup, user: User, place: number, seed: number, cast: Cast): Entry {
  const enroll = {
    nickName: user.nickname,
    name: user.name ?? cycle(NAMES, place),
    idCard: `33010619920312001${place}`,
    companyName: user.company?.name ?? '独立纹身师',
    phone: user.phonenum,
    wx: user.wxNum,
    address: '浙江省杭州市西湖区文三路 128 号',
  };
  const entry = newEntry(`${group.workVoteId}-entry-${place + 1}`, group, user, enroll, place + 1);
  const steps = stepsOf(cast.cdn, group, seed);
  entry.created = daysAgo(12);
  if (group.status === GroupStatus.timedOut) return entry;
  // Tested by id because the submitted group has the same status but needs a finished entry. This
  // group is of the tattoo type, without which `workBefore` would be undefined.
  if (group.workVoteId === ids.contest.groups.upload)
    return { ...entry, steps: { workBefore: steps.workBefore } };

  const isJudged = group.status >= GroupStatus.voting;
  // While scoring is under way, the first judge has scored the first player's entry but not the
  // others, which leaves that judge work to do. Once voting begins, the whole panel has scored.
  const scorers = cast.judges.slice(isJudged || place === 0 ? 0 : 1);
  // The tattooist does well enough to have trophies to show.
  const scoreBy = (judge: number) => (place === 0 ? 88 : 78) + scatter(seed * 7 + judge, 120) / 10;
  return {
    ...entry,
    steps,
    workCommit: true,
    voteCount: isJudged ? 40 + scatter(seed, 900) : 0,
    scores: new Map(scorers.map(({ userId }, judge) => [userId, scoreBy(judge)])),
    comments: isJudged ? commentsOn(entry, cast) : [],
  };
}

/**
 * Compares statuses by number, so the order of the `GroupStatus` values matters. An empty list
 * leaves a group without entries.
 */
function entrantsOf({ status }: ContestGroup, { players }: Cast) {
  if (status >= GroupStatus.scoring) return players;
  return status === GroupStatus.upload || status === GroupStatus.timedOut ? players.slice(0, 1) : [];
}

/**
 * Five is the number of players, which keeps seeds distinct: row 3, place 2 gives 17, and row 4
 * starts at 20. A sixth player would share a seed with the first of the next group.
 */
export const seedEntries = (groups: ContestGroup[], cast: Cast) =>
  groups.flatMap((group, row) =>
    entrantsOf(group, cast).map((user, place) => seedEntry(group, user, place, row * 5 + place, cast)),
  );
