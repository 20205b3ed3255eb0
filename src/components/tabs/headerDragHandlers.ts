import { PanResponder } from 'react-native';
import { wheelHandlers } from '@/platform/wheelHandlers';
import type { SharedHeader } from './SharedHeader';

const DRAG_SLOP = 8;
const PULL_TO_REFRESH = 70;
const COAST_MS = 250;
/** A finger that has rested this long flings nothing, whatever its last speed was. */
const REST_MS = 100;

/** The header lies over the lists, so it hands its drags on to the one in front. */
export function headerDragHandlers(header: SharedHeader) {
  let start = 0;
  let movedAt = 0;
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => {
      // The distance is counted afresh once the drag is granted.
      start = header.activeOffset - dy;
      return Math.abs(dy) > Math.max(Math.abs(dx), DRAG_SLOP);
    },
    onPanResponderMove: (_, { dy }) => {
      movedAt = performance.now();
      header.scrollTo(start - dy);
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy - start >= PULL_TO_REFRESH) header.onPull?.();
      else if (performance.now() - movedAt < REST_MS) header.scrollTo(start - dy - vy * COAST_MS, true);
    },
  });
  return { ...panHandlers, ...wheelHandlers((deltaY) => header.scrollTo(header.activeOffset + deltaY)) };
}
