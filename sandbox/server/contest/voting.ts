/*
 * Registers the contest endpoints for visitors: groups open to the public, entry pages, votes,
 * comments and past years. Entries pass through `product`, which adds votes and rank to the shared
 * view, and the detail page adds the place by votes, the judges and, once the group has ended,
 * `finalResults`. Votes and comments are written straight onto the stored entry, so later replies
 * and rankings include them.
 */
import { GroupStatus } from '@/features/workVote/types';
import type { PastContest, VotePoster, VoteProductDetail } from '@/features/workVote/voteTypes';
import type { Entry } from '../../seed/contest/entries';
import { editionOf, THIS_YEAR } from '../../seed/contest/groups';
import { now } from '../../seed/time';
import type { Backend } from '../Endpoints';
import { refuse } from '../refuse';
import {
  averageOf,
  byScore,
  byVotes,
  entryView,
  finalScoreOf,
  hasEnded,
  judgeView,
  rankOf,
  scoreListOf,
  submittedIn,
} from './results';

const PAST_CONTESTS = [
  ['third', '第三届 Vantero', 36],
  ['second', '第二届 Vantero', 24],
  ['first', '第一届 Vantero', 12],
] as const;

const PRIZES = ['金奖奖杯', '银奖奖杯', '铜奖奖杯'];

/** The public pages: voting, the entries' pages and the past years. */
export function voting({ api, world }: Backend) {
  const { groups, entries, judges } = world.contest;

  // Takes groups at `voting` or a status with a higher number. A `wanted` that is `NaN`, as when
  // the request has no year, equals no group's year and gives an empty list.
  const publicGroups = (wanted: number) =>
    groups.all.filter(({ year, status }) => year === wanted && status >= GroupStatus.voting);

  function product(entry: Entry) {
    // The rank also sets `popularityCount` in a popularity group: ranks 1 to 4 give 15, 11, 7 and
    // 3, and from rank 5 on the lower bound of 1 holds.
    const rank = rankOf(world, entry);
    return {
      ...entryView(entry),
      voteCount: entry.voteCount,
      rank,
      score: hasEnded(entry) ? finalScoreOf(entry) : undefined,
      popularityCount: entry.group.popularity ? Math.max(1, 19 - rank * 4) : 0,
    };
  }

  function finalResults(entry: Entry): Partial<VoteProductDetail> {
    const rank = rankOf(world, entry);
    // Rank 1 takes the first prize in the list. From rank 4 on there is no title, so `prize` is
    // `undefined`. The trophy heights for ranks 1 to 3 come to 32, 28 and 24 cm.
    const title = PRIZES[rank - 1];
    return {
      skillScore: finalScoreOf(entry),
      skillAverage: averageOf(entry),
      scoreList: scoreListOf(entry),
      prize: title
        ? {
            title,
            specs: `高 ${36 - rank * 4}cm`,
            images: { url: world.cdn(`contest-trophy-${rank}_W_400X400`) },
          }
        : undefined,
    };
  }

  api.get('/new/h5/workVote/vote/home', () => ({
    list: publicGroups(THIS_YEAR),
    award_banner: world.cdn('contest-awards_W_750X320'),
    award_banner_button: world.cdn('contest-button_W_160X52'),
    selection_rules: world.cdn('contest-rules_W_750X3102'),
  }));
  api.get('/new/workVote/vote/home', ({ fields }) => ({ list: publicGroups(Number(fields.year)) }));

  api.get('/new/h5/workVote/vote/info', ({ fields }) => {
    const group = groups.get(fields.workVoteId);
    const isEnded = group.status === GroupStatus.ended;
    return {
      ...group,
      finish: Number(isEnded),
      list: (isEnded ? byScore : byVotes)(world, group).map(product),
    };
  });

  api.get('/new/h5/workVote/vote/search', ({ fields: { keyword = '' } }) => ({
    list: publicGroups(THIS_YEAR)
      .flatMap((group) => submittedIn(world, group))
      .filter(({ identifier, enroll, group }) =>
        `${identifier} ${enroll.name} ${group.title}`.includes(keyword),
      )
      .map(product),
  }));

  api.get('/new/h5/workVote/vote/product', ({ fields }): VoteProductDetail => {
    const entry = entries.get(fields._id);
    // Ordered by votes even after the group has ended, when `rank` goes by score, so `voteRank`
    // and `rank` can differ. `voteDiffCount` is the gap to the entry one place above: 95 votes
    // behind 120 gives 25. The leader has nobody above, is compared with itself and gets 0.
    const field = byVotes(world, entry.group);
    const place = field.indexOf(entry);
    return {
      ...product(entry),
      voteRank: place + 1,
      voteDiffCount: (field[place - 1] ?? entry).voteCount - entry.voteCount,
      arbitratorList: judges.map(judgeView),
      comment_list: entry.comments.filter(({ content }) => content),
      ...(hasEnded(entry) && finalResults(entry)),
    };
  });

  // Takes `fields` alone, because reading `user` would refuse tourists, who may vote here.
  api.post('/new/h5/workVote/product/vote', ({ fields }) => {
    const entry = entries.get(fields._id);
    if (entry.group.status !== GroupStatus.voting) refuse(400, '该组别不在投票时间内');
    entry.voteCount += 1;
  });

  api.post('/new/h5/workVote/vote/product/comment', ({ user, fields }) => {
    const { feed_id, content, replyId, reply_commentId, replyUserId } = fields;
    const { comments } = entries.get(feed_id);
    const written = { _id: `comment-${world.newId()}`, userInfo: user, content, created: now() };
    // Only top-level comments are searched, so threads are one level deep: an answer to a reply
    // must name the top comment in `replyId`, while `reply_commentId` is stored as sent. If
    // nothing matches, the text becomes a top-level comment of its own.
    const answered = comments.find(({ _id }) => _id === replyId);
    const reply = { ...written, reply_commentId, replyUserInfo: world.users.find(replyUserId) };
    if (answered) answered.replyList = [...(answered.replyList ?? []), reply];
    else comments.push({ ...written, isJudge: Number(judges.includes(user)) });
  });

  api.get('/new/h5/workVote/vote/product/poster', ({ fields }): VotePoster => {
    const entry = entries.get(fields._id);
    const { year } = entry.group;
    return { ...product(entry), workVoteYear: year, workVoteSe: editionOf(year) };
  });
  // The address is encoded so that its slashes and question marks stay part of the image name.
  api.get('/new/workVote/getShareCode', ({ fields: { url = '' } }) =>
    world.cdn(`qrcode-of-${encodeURIComponent(url)}`),
  );

  // The years count back from the list's order: the third contest is one year before `THIS_YEAR`,
  // the first three years before. A new row at the top shifts the others back by a year.
  api.get('/new/workVote/previousWorkVote', () => ({
    list: PAST_CONTESTS.map(([theme, title, judgesNum], back): PastContest => ({
      theme,
      title,
      judgesNum,
      year: THIS_YEAR - 1 - back,
    })),
  }));

  // The row's index makes the topic ids 301 to 303 and picks covers 3 to 5, so reordering the rows
  // changes both.
  api.get('/new/workVote/getCommunicationList', () => ({
    list: [
      ['参赛作品交流', '晒出你的参赛作品，听听同行怎么说'],
      ['评委答疑', '构图、用色和评分标准，评委在线解答'],
      ['备赛日记', '从手稿到成品，记录每一步'],
    ].map(([title, describe], index) => ({
      topicId: String(301 + index),
      title,
      describe,
      images: { url: world.cdn(`cover-${index + 3}_W_750X375`), width: 750, height: 375 },
    })),
  }));
}
