/**
 * Hands each wheel event's deltaY to the callback, sign and size unchanged.
 */
export function wheelHandlers(onWheel: (deltaY: number) => void): object {
  return { onWheel: ({ deltaY }: WheelEvent) => onWheel(deltaY) };
}
