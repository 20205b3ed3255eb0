import type { Random } from '../drawing/random';
import type { Markup, Size } from '../drawing/svg';

export type Commission = {
  /** The key without its size marker. */
  name: string;
  /** The number in the key. Choices that go by it differ between pictures numbered in a row. */
  serial: number;
  frame: Size;
  random: Random;
};

export type Kind = (commission: Commission) => Markup;
