export const ROW_HEIGHT = 25;

export interface WheelMeasures {
  rowHeight: number;
  /** The room above the band, and below it. */
  bandTop: number;
}

export const SMALL_WHEEL: WheelMeasures = { rowHeight: ROW_HEIGHT, bandTop: 4 * ROW_HEIGHT };
export const LARGE_WHEEL: WheelMeasures = { rowHeight: 36, bandTop: 42 };

/** Half a small row. Large rows give way just as soon. */
const SNAP_DISTANCE = 12.5;

/** The row that a wheel settles on: the next one once it has been turned more than the snap distance. */
export function wheelRow(offsetY: number, rowCount: number, rowHeight = ROW_HEIGHT): number {
  const row = Math.ceil((offsetY - SNAP_DISTANCE) / rowHeight);
  return Math.max(0, Math.min(row, rowCount - 1));
}
