/** Cuts a list, in order, into groups of `size`; the last may be smaller. */
export const inGroupsOf = <Item>(size: number, items: Item[]): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, group) =>
    items.slice(group * size, (group + 1) * size),
  );

/** The list without `item` when it holds it, else with `item` at its end. */
export function toggled<Item>(list: readonly Item[], item: Item): Item[] {
  return list.includes(item) ? list.filter((other) => other !== item) : [...list, item];
}

export const withoutIndex = <Item>(list: readonly Item[], index: number): Item[] =>
  list.filter((_, place) => place !== index);

/** The list with `changed` laid over the row of that id. */
export const withChangedRow = <Row extends { _id?: string }>(
  list: readonly Row[],
  changed: Partial<Row>,
): Row[] => list.map((row) => (row._id === changed._id ? { ...row, ...changed } : row));

/**
 * As text, since an id may also arrive as a number. The gallery can hold several pictures of one post, and the inbox
 * several notices of one consultation: those share the `_id`.
 */
function idOf(row: unknown) {
  const { _id, pictureSetPicId, noticeId } = (row ?? {}) as Record<string, unknown>;
  return _id && typeof _id !== 'object' ? String([_id, pictureSetPicId, noticeId]) : undefined;
}

/** What a further page adds to `held`. New records have moved some of those on it, which are known by their `_id`. */
export function notYetHeld<Row>(held: readonly unknown[], page: Row[]): Row[] {
  const heldIds = new Set(held.map(idOf).filter(Boolean));
  return page.filter((row) => !heldIds.has(idOf(row)));
}

/** Tags, styles and elements travel as one text, joined by "#". */
export const splitTags = (text?: string | number | null) => `${text ?? ''}`.split('#').filter(Boolean);
