/*
 * Runs SharedHeader against a plain array of offsets, where each fake list's scrollToOffset simply
 * records the place it was sent to. The scroll helper does what a page in front would: it claims
 * the front, moves its own offset and reports it.
 */
import { SharedHeader } from './SharedHeader';

const RANGE = 200;

function setUp() {
  const header = new SharedHeader();
  const offsets = [0, 0, 0];
  const add = (page: number) =>
    header.addPage(page, { scrollToOffset: ({ offset }) => (offsets[page] = offset) });
  const scroll = (page: number, offset: number) => {
    header.update(page, RANGE);
    offsets[page] = offset;
    header.noteScroll(page, offset);
  };
  add(0);
  add(1);
  return { header, offsets, add, scroll };
}

test('lists behind follow the header, and keep their places while it is away', () => {
  const { offsets, scroll } = setUp();
  scroll(0, 80);
  expect(offsets).toEqual([80, 80, 0]);
  scroll(0, 900);
  scroll(1, 500);
  expect(offsets).toEqual([900, 500, 0]);
  // 150 is under the range of 200, so the header returns by 50. The list at 900 counts as 200,
  // which no longer matches, and is pulled to 150.
  scroll(1, 150);
  expect(offsets).toEqual([150, 150, 0]);
});

test('a list that is built late catches up, without moving the header', () => {
  const { header, offsets, add, scroll } = setUp();
  scroll(0, 900);
  add(2);
  expect(header.noteScroll(2, 0)).toBe(false);
  header.align(2);
  expect(offsets).toEqual([900, RANGE, RANGE]);
});
