/*
 * Registers the endpoints for players' points and for teams. Points are added up on each request
 * from this year's entries through `pointsOf`, so no total has to be kept in step when an entry
 * changes. Teams are stored objects in `world.contest.teams` that the handlers change in place,
 * and the management changes go through `ledTeam`, which refuses anyone but the owner.
 */
import { TeamAction } from '@/features/workVote/types';
import type { Entry } from '../../seed/contest/entries';
import { THIS_YEAR } from '../../seed/contest/groups';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { refuse } from '../refuse';
import { entryView, finalScoreOf, hasEnded, pointsOf, rankOf } from './results';

/** The players' points. */
export function points({ api, world }: Backend) {
  const thisYear = () => world.contest.entries.all.filter(({ group }) => group.year === THIS_YEAR);
  const entriesOf = (player: User) => thisYear().filter(({ user }) => user === player);

  // Until the group has ended, `hasEnded` gives `false`, and spreading that adds nothing, so
  // `rank`, `score` and `url` are absent.
  const takePart = (entry: Entry) => ({
    ...entryView(entry),
    accumulatePoints: pointsOf(world, entry),
    ...(hasEnded(entry) && {
      rank: rankOf(world, entry),
      score: finalScoreOf(entry),
      url: `${world.origin}/web/vote#/detail/${entry._id}`,
    }),
  });

  // The set keeps one row per user object, and the name comes from that user's first entry this
  // year. Rank is the position after sorting, so ties get successive ranks: 6, 3 and 3 points
  // become ranks 1, 2 and 3.
  const ranking = () =>
    [...new Set(thisYear().map(({ user }) => user))]
      .map((player) => ({
        userInfo: { ...player, name: entriesOf(player)[0]?.enroll.name },
        accumulatePoints: entriesOf(player).reduce((sum, entry) => sum + pointsOf(world, entry), 0),
      }))
      .sort((a, b) => b.accumulatePoints - a.accumulatePoints)
      .map((row, index) => ({ ...row, rank: index + 1 }));

  // `call.user` is read just when no `userId` is given, so a tourist can look at a named player
  // but is refused when asking for their own points.
  const playerOf = (call: Call) => (call.fields.userId ? world.users.get(call.fields.userId) : call.user);

  // Ranks are set before the search narrows the list, so a player found by name keeps their
  // overall rank.
  api.get('/new/workVote/accumulatePoints/list', ({ fields: { search = '' } }) => ({
    list: ranking().filter(({ userInfo }) => userInfo.name?.includes(search)),
    type: 2,
  }));

  api.get('/new/workVote/accumulatePoints/detail', (call) => {
    const player = playerOf(call);
    // A player without an entry this year has no row, and the reply falls back to 0 points and a
    // text in place of the rank.
    const row = ranking().find(({ userInfo }) => userInfo.userId === player.userId);
    const records = entriesOf(player).map(takePart);
    return {
      userInfo: player,
      workVoteAccumulatePoints: row?.accumulatePoints ?? 0,
      workVoteAccumulatePointsRank: row?.rank ?? '未上榜',
      workVoteNum: records.length,
      accumulatePointList: records.filter(({ accumulatePoints }) => accumulatePoints > 0),
    };
  });

  api.get('/new/workVote/takePart/list', (call) => ({ list: entriesOf(playerOf(call)).map(takePart) }));
}

export function teams({ api, world }: Backend) {
  const teamOf = ({ fields }: Call) => world.contest.teams.get(fields.workVoteTeamId);

  function ledTeam(call: Call) {
    const team = teamOf(call);
    return team.ownerId === call.user.userId ? team : refuse(400, '只有队长可以管理战队');
  }

  api.get('/new/workVote/team/management', (call) => {
    const { workVoteTeamId, ownerId, members } = teamOf(call);
    return {
      workVoteTeamId,
      owner: ownerId === call.user.userId,
      workVoteTeamInfo: { ownerId, teamMemberList: members },
    };
  });

  api.put('/new/workVote/team/management', (call) => {
    const team = ledTeam(call);
    const member = world.users.get(call.fields.userId);
    // The field is turned into a number to compare with `TeamAction`. A value that matches none of
    // the three changes nothing and still succeeds.
    const action = Number(call.fields.action);
    if (action === TeamAction.kick) team.members = team.members.filter((other) => other !== member);
    if (action === TeamAction.transfer) team.ownerId = member.userId;
    if (action === TeamAction.dissolve) world.contest.teams.remove(team.workVoteTeamId);
  });

  api.delete('/new/workVote/team/quite', (call) => {
    const team = teamOf(call);
    // Builds a new array without the caller. For someone who is not a member it holds the same
    // people as before.
    team.members = team.members.filter((member) => member !== call.user);
  });

  api.get('/new/workVote/team/quite/check', (call) => ({
    canQuit: teamOf(call).members.includes(call.user),
    type: 0,
  }));
  api.get('/new/workVote/team/delete/check', (call) => ledTeam(call) && { type: 0 });
  // The call is made for its refusal. `void` drops the team, so the owner gets a bare success
  // without the record in it.
  api.get('/new/workVote/team/transfer/check', (call) => void ledTeam(call));
}
