/*
 * Checks where ad placeholders land in a list that grows page by page. Each case feeds its pages
 * through `disposeList`, handing the rows and carried items of one call to the next, then compares
 * a drawing of the rows and the number of items still carried.
 */
import { disposeList, isAdPlaceholder, type ListWithAds } from './listAds';

/** Pages the sizes into a list, and draws it with a dot for each item and a bar for each ad. */
function lay(pageSizes: number[], showIndex?: number, showSpace?: number) {
  let held: ListWithAds<object> = { list: [], tempList: [] };
  for (const size of pageSizes) {
    const page = Array.from({ length: size }, () => ({}));
    held = disposeList(held.list, page, held.tempList, showIndex, showSpace);
    expect(page).toEqual([]);
  }
  return [held.list.map((row) => (isAdPlaceholder(row) ? '|' : '.')).join(''), held.tempList.length];
}

// With pages of 3, 5 and 2, ads follow items 3 and 8, and the last 2 items stay carried.
test.each([
  { pages: [12], first: 3, space: 5, list: '...|.....|....', carried: 4 },
  { pages: [12, 3], first: 3, space: 5, list: '...|.....|.....|..', carried: 2 },
  { pages: [1, 1, 0, 4], first: 3, space: 5, list: '...|...', carried: 3 },
  { pages: [3, 5, 2], first: 3, space: 5, list: '...|.....|..', carried: 2 },
  { pages: [0, 3, 1], first: 0, space: 2, list: '|..|..|', carried: 0 },
  { pages: [4, 2], first: 2, space: 0, list: '..|....', carried: 4 },
  { pages: [2], first: undefined, space: undefined, list: '|..', carried: 2 },
])('pages of $pages, first ad after $first, then every $space', ({ pages, first, space, list, carried }) => {
  expect(lay(pages, first, space)).toEqual([list, carried]);
});
