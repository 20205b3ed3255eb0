/*
 * Hands one backend to each contest and exhibition registrar in turn, so that their endpoints
 * share the same world.
 */
import { entering } from '../contest/entering';
import { judging } from '../contest/judging';
import { points, teams } from '../contest/standings';
import { voting } from '../contest/voting';
import type { Backend } from '../Endpoints';
import { exhibitions } from './exhibitions';

export function workVote(backend: Backend) {
  for (const register of [entering, judging, points, teams, voting, exhibitions]) register(backend);
}
