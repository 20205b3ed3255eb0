export const STRIP_LENGTH = 10;

/** The ten circles of a class's strip: its first ten, or all of them over and over. None when it has none. */
export const makeArray = <Item>(items: Item[]): Item[] =>
  Array.from({ length: STRIP_LENGTH }, () => items.slice(0, STRIP_LENGTH))
    .flat()
    .slice(0, STRIP_LENGTH);
