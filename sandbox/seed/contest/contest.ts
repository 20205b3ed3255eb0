/*
 * Puts the contest's records together: groups first, then the entries made from them with the
 * chosen players and judges, one team, and an empty relation for handed-in scores.
 */
import { ids } from '../ids';
import type { Cdn } from '../pictures';
import { Relation } from '../Relation';
import { Table } from '../Table';
import type { User } from '../users';
import { seedEntries } from './entries';
import { seedGroups } from './groups';

const { tattooist, freelancer, unapproved, lapsed, otherFan, owner, master, foreign, staff } = ids.users;

export function seedContest(cdn: Cdn, users: Table<User>) {
  // Made once and used twice, so that the entries refer to the same group objects that the table
  // is given.
  const groups = seedGroups();
  // The order counts, as it does for the judges: `seedEntries` treats the first of either list
  // differently.
  const players = users.pick([tattooist, freelancer, unapproved, lapsed, otherFan]);
  const judges = users.pick([owner, master, foreign, staff]);
  return {
    groups: new Table('比赛组别', 'workVoteId', groups),
    entries: new Table('参赛作品', '_id', seedEntries(groups, { cdn, players, judges })),
    judges,
    /** The groups whose scores a judge has submitted. */
    handedIn: new Relation(),
    teams: new Table('战队', 'workVoteTeamId', [
      {
        workVoteTeamId: ids.contest.team,
        ownerId: tattooist as string,
        members: [...players, users.get(ids.users.fan)],
      },
    ]),
  };
}
