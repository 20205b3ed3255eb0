import type { DaySection } from '../api';

/** Two runs of sections in order. A day that was split between them becomes one section. */
export function joinSections(earlier: DaySection[], later: DaySection[]): DaySection[] {
  const last = earlier.at(-1);
  const [first, ...rest] = later;
  if (!last || last.title !== first?.title) return [...earlier, ...later];
  return [...earlier.slice(0, -1), { title: last.title, data: [...last.data, ...first.data] }, ...rest];
}
