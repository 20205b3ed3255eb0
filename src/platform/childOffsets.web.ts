/** A browser reports a layout only when a view changes its size, not when it merely moves. */
export function childOffsets(parent: Partial<HTMLElement> | null): number[] {
  return Array.from(parent?.children ?? [], (child) => (child as HTMLElement).offsetLeft);
}
