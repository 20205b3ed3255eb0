/** View properties that hear a mouse wheel. A device has none. */
export function wheelHandlers(_onWheel: (deltaY: number) => void): object {
  return {};
}
