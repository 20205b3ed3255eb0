/*
 * Provides repeatable random numbers: a text is hashed into a starting state, and each call
 * advances that state. Callers sharing one generator depend on the order of their calls.
 */
import { cycle } from '../../seed/lists';

export type Random = ReturnType<typeof createRandom>;

/** FNV-1a. */
export function hash(text: string): number {
  let value = 0x811c9dc5;
  for (let index = 0; index < text.length; index++)
    value = Math.imul(value ^ text.charCodeAt(index), 0x01000193);
  // `Math.imul` gives signed numbers; the shift makes the result unsigned.
  return value >>> 0;
}

/** The same seed always gives the same run of numbers. */
export function createRandom(seed: string) {
  let state = hash(seed);
  const next = () => {
    state = (state + 0x9e3779b9) | 0;
    let mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    // The result is at least 0 and below 1, so `pick` stays within its choices.
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  };
  return {
    between: (low: number, high: number) => low + next() * (high - low),
    chance: (odds: number) => next() < odds,
    pick: <T>(choices: readonly [T, ...T[]]) => cycle(choices, Math.floor(next() * choices.length)),
  };
}
