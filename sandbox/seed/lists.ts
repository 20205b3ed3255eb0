export const times = <Item>(count: number, make: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => make(index));

/** The item at `index`, going round and round the list. */
export function cycle<Item>(items: readonly Item[], index: number) {
  const item = items[index % items.length];
  if (item === undefined) throw new Error('There is nothing to cycle through');
  return item;
}

/** A number below `limit` that looks random, but is the same on every start. */
export const scatter = (seed: number, limit: number) => (Math.imul(seed + 1, 2654435761) >>> 8) % limit;
