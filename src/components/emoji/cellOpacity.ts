const COLUMNS = 7;
const VISIBLE_ROWS = 6;
/** The share of a row that must scroll by before the left one of the two hidden cells appears. */
const LEFT_CELL_DELAY = 0.2;

/** The delete key lies over the last two cells of the sixth visible row; cells fade as they pass under it. */
export function cellOpacity(position: number, offsetY: number, rowHeight: number): number {
  const scrolled = Math.max(0, offsetY);
  const wholeRows = Math.floor(scrolled / rowHeight);
  const fraction = (scrolled % rowHeight) / rowHeight;
  const leftUnderKey = (VISIBLE_ROWS + wholeRows) * COLUMNS - 2;

  switch (position - leftUnderKey) {
    case 0:
      return fraction < LEFT_CELL_DELAY ? 0 : fraction;
    case 1:
      return fraction;
    case COLUMNS:
    case COLUMNS + 1:
      return 1 - fraction;
    default:
      return 1;
  }
}
