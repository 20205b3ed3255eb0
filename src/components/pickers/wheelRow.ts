export const ROW_HEIGHT = 25;

/** The row nearest to a scroll offset; exactly half-way, the upper one. */
export function wheelRow(offsetY: number, rowCount: number): number {
  const nearest = Math.ceil(offsetY / ROW_HEIGHT - 0.5);
  return Math.max(0, Math.min(nearest, rowCount - 1));
}
