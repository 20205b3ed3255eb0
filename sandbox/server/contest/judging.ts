/*
 * Registers the endpoints through which judges score a group's committed entries, hand the scores
 * in and comment on the work. Scores sit in each entry's `scores` map under the judge's user id,
 * while `handedIn` records which judge has finished which group. A judge may give and change
 * scores until handing the group in, and that needs a score for each committed entry. The status
 * shown in a judge's list of groups is derived from this state and the comments, not stored.
 */
import { GroupStatus } from '@/features/workVote/types';
import type { Entry } from '../../seed/contest/entries';
import { THIS_YEAR, type ContestGroup } from '../../seed/contest/groups';
import { now } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { page } from '../paging';
import { refuse } from '../refuse';
import { byScore, entryView, finalScoreOf, judgeView, submittedIn } from './results';

const COMMENTS_OWED = 3;
const AWARDS = 3;

/** The judges, their scores and their comments. */
export function judging({ api, world }: Backend) {
  const { groups, entries, judges, handedIn } = world.contest;

  // A tourist is refused with 403 by taking `user`, a signed-in user who is no judge with 400.
  const judgeOf = ({ user }: Call) => (judges.includes(user) ? user : refuse(400, '你不是本届大赛的评委'));
  const hasCommented = (judge: User, { comments }: Entry) =>
    comments.some(({ userInfo }) => userInfo === judge);
  // A missing score becomes `null`, which keeps an entry not yet scored apart from one scored 0.
  const scoredView = (judge: User, entry: Entry) => ({
    ...entryView(entry),
    score: entry.scores.get(judge.userId) ?? null,
  });

  function progressOf(judge: User, group: ContestGroup) {
    // During scoring the answer is 1 until the judge hands the group in, then 2. In the later
    // statuses it is 3 until the judge has commented on three entries, then 4. Entries are
    // counted, not comments, so three comments on one entry still leave it at 3.
    if (group.status === GroupStatus.scoring) return handedIn.has(judge.userId, group.workVoteId) ? 2 : 1;
    const commented = submittedIn(world, group).filter((entry) => hasCommented(judge, entry));
    return commented.length < COMMENTS_OWED ? 3 : 4;
  }

  function score(call: Call, isChange: boolean) {
    const { userId } = judgeOf(call);
    const { group, scores } = entries.get(call.fields._id);
    if (handedIn.has(userId, group.workVoteId)) refuse(400, '本组评分已提交');
    // POST arrives with `isChange` false and PUT with true. A first score is refused when one
    // exists, and a change is refused when none does.
    if (scores.has(userId) !== isChange) refuse(400, isChange ? '该作品还没有评分' : '该作品已评分');
    scores.set(userId, Number(call.fields.score));
  }

  api.get('/new/workVote/arbitrator/list', ({ fields }) => ({ list: page(judges, fields).map(judgeView) }));
  api.get('/new/workVote/arbitrator/detail', ({ fields }) => judgeView(world.users.get(fields.userId)));

  api.get('/new/workVote/grade/list', (call) => {
    const judge = judgeOf(call);
    // The comparison relies on the numeric order of `GroupStatus`: a status inserted below or
    // above `scoring` changes which groups judges see.
    const judged = groups.all.filter(
      ({ year, status }) => year === THIS_YEAR && status >= GroupStatus.scoring,
    );
    const list = page(judged, call.fields).map((group) => ({
      workVoteId: group.workVoteId,
      title: group.title,
      status: progressOf(judge, group),
      num: submittedIn(world, group).length,
      ...group.time[2],
    }));
    return { list };
  });

  api.get('/new/workVote/grade/feed/list', (call) => {
    const judge = judgeOf(call);
    const group = groups.get(call.fields.workVoteId);
    return {
      list: page(submittedIn(world, group), call.fields).map((entry) => scoredView(judge, entry)),
      finish: handedIn.has(judge.userId, group.workVoteId),
    };
  });

  api.get('/new/workVote/grade/feed/detail', (call) => {
    const entry = entries.get(call.fields._id);
    const row = submittedIn(world, entry.group);
    // Past either end of the row the lookup gives `undefined`, and the id becomes an empty string.
    // In a row of five, the first entry has no `feedIdUp` and the last no `feedIdDown`.
    const neighbour = (step: number) => row[row.indexOf(entry) + step]?._id ?? '';
    return { ...scoredView(judgeOf(call), entry), feedIdUp: neighbour(-1), feedIdDown: neighbour(1) };
  });

  api.post('/new/workVote/grade/feed/score', (call) => score(call, false));
  api.put('/new/workVote/grade/feed/score', (call) => score(call, true));
  api.post('/new/workVote/grade/feed/score/finish', (call) => {
    const { userId } = judgeOf(call);
    const group = groups.get(call.fields.workVoteId);
    // Looks at committed entries, so an unfinished one does not keep a judge from handing in.
    if (submittedIn(world, group).some(({ scores }) => !scores.has(userId))) refuse(400, '还有作品未打分');
    handedIn.set(userId, group.workVoteId);
  });

  api.get('/new/workVote/grade/comment/feed/list', (call) => {
    const judge = judgeOf(call);
    // The rows arrive sorted by final score, so the index gives the rank, and the slices below put
    // ranks 1 to 3 in `rankList` and the rest in `extList`.
    const rows = byScore(world, groups.get(call.fields.workVoteId)).map((entry, index) => ({
      ...entryView(entry),
      score: finalScoreOf(entry),
      rank: index + 1,
      comment: hasCommented(judge, entry),
    }));
    return { rankList: rows.slice(0, AWARDS), extList: rows.slice(AWARDS) };
  });

  api.get('/new/workVote/grade/comment/feed/detail', (call) => {
    const entry = entries.get(call.fields._id);
    return { ...scoredView(judgeOf(call), entry), comment_list: entry.comments };
  });

  api.post('/new/workVote/grade/feed/comment', (call) => {
    const { feed_id, replyUserId, content, image_urls } = call.fields;
    // The comment is built before `push` runs, so when `judgeOf` refuses the caller the entry's
    // comments stay as they were.
    entries.get(feed_id).comments.push({
      _id: `comment-${world.newId()}`,
      userInfo: judgeOf(call),
      replyUserInfo: world.users.find(replyUserId),
      isJudge: 1,
      created: now(),
      content,
      image_urls: listOf(image_urls).filter(Boolean),
    });
  });
}
