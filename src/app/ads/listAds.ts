const AD_TYPE = -1;

/** Stands in a list where the screen draws an ad cell. */
export interface AdPlaceholder {
  type: typeof AD_TYPE;
}

export interface ListWithAds<Item> {
  list: (Item | AdPlaceholder)[];
  /** The items since the last placeholder, to be passed back with the next page. */
  tempList: Item[];
}

type Rows<Item> = readonly (Item | AdPlaceholder)[];

export function createAdData(): AdPlaceholder {
  return { type: AD_TYPE };
}

export function isAdPlaceholder(row: object): row is AdPlaceholder {
  return 'type' in row && row.type === AD_TYPE;
}

/** Moves `items` to the end of the list, with a placeholder after every `space`; with none when `space` is below 1. */
export function spaceInsertAd<Item>(
  list: Rows<Item>,
  items: Item[],
  carried: readonly Item[],
  space: number,
): ListWithAds<Item> {
  const rows = [...list];
  let tempList = [...carried];
  for (const item of items.splice(0)) {
    rows.push(item);
    tempList.push(item);
    if (space >= 1 && tempList.length >= space) {
      rows.push(createAdData());
      tempList = [];
    }
  }
  return { list: rows, tempList };
}

/**
 * Appends a page so that the whole list has a placeholder after its first `showIndex` items and then after every
 * `showSpace`, wherever the pages end. The page is emptied: pass a copy to keep it.
 */
export function disposeList<Item>(
  list: Rows<Item> = [],
  page: Item[] = [],
  carried: readonly Item[] = [],
  showIndex = 0,
  showSpace = 0,
): ListWithAds<Item> {
  if (page.length === 0) return { list: [...list], tempList: [...carried] };
  if (list.length > 0 && list.length >= showIndex) return spaceInsertAd(list, page, carried, showSpace);

  const before = list.length > 0 ? carried : [];
  const lead = page.splice(0, showIndex - before.length);
  if (before.length + lead.length < showIndex)
    return { list: [...list, ...lead], tempList: [...before, ...lead] };
  return spaceInsertAd([...list, ...lead, createAdData()], page, [], showSpace);
}
