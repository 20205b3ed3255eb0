/*
 * Checks which calls of a wrapped action really run when several arrive during the first. Each run
 * stays pending until the helper answers it, which makes the overlap certain.
 */
import { settle } from '@sandbox/testing';
import { oneAtATime } from './oneAtATime';

/** Makes the calls while the first is still running, and answers what ran in the end. */
async function runsOf(calls: string[], { ofWish = false, isRefused = false }) {
  const runs: string[] = [];
  const answers: (() => void)[] = [];
  const send = oneAtATime(
    (wish: string) => {
      runs.push(wish);
      return new Promise<void>((resolve, reject) => answers.push(isRefused ? reject : resolve));
    },
    undefined,
    ofWish ? (wish) => wish : undefined,
  );
  // The calls start in one go, so the later ones find the first still running. The catch keeps a
  // refused run from failing the test.
  const sent = calls.map((wish) => send(wish).catch(() => undefined));
  // One answer per call is enough, as there are never more runs than calls. Settling lets a
  // follow-up start and queue its own answer before the next turn.
  for (const _call of calls) {
    answers.shift()?.();
    await settle();
  }
  await Promise.all(sent);
  return runs;
}

test.each([
  ['drops every call', {}, ['开', '关'], ['开']],
  ['lets the newest other wish follow', { ofWish: true }, ['开', '关', '收藏'], ['开', '收藏']],
  ['lets it follow a failure too', { ofWish: true, isRefused: true }, ['开', '关'], ['开', '关']],
  ['sends nothing more for a wish taken back', { ofWish: true }, ['开', '关', '开'], ['开']],
])('while one runs it %s', async (_case, options, calls, expected) => {
  expect(await runsOf(calls, options)).toEqual(expected);
});
