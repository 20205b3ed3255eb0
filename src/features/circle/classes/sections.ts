import type { TopicClassify } from '@/app/records/topic';
import { windowWidth } from '@/components/metrics';
import { JOINED_CLASS_ID } from '../circlePages';

export const SIDE_BAR_WIDTH = 80;
export const COLUMNS = 3;
export const CELL = { width: Math.floor((windowWidth - SIDE_BAR_WIDTH) / COLUMNS), height: 110 };
export const TITLE_HEIGHT = 46;
export const NO_CIRCLES_HEIGHT = 130;

export interface SectionFrame {
  top: number;
  height: number;
}

function heightOf({ _id, topicList }: TopicClassify) {
  const count = topicList?.length ?? 0;
  if (_id === JOINED_CLASS_ID && count === 0) return NO_CIRCLES_HEIGHT;
  return TITLE_HEIGHT + Math.ceil(count / COLUMNS) * CELL.height;
}

/** Where each class lies in the column of circles. Every part has a fixed height, so nothing needs measuring. */
export function sectionFrames(classes: TopicClassify[]): SectionFrame[] {
  let bottom = 0;
  return classes.map(heightOf).map((height) => {
    bottom += height;
    return { top: bottom - height, height };
  });
}

/** A section counts as reached from half its height above its top. */
export const reachedSection = (frames: SectionFrame[], offset: number) =>
  Math.max(
    0,
    frames.findLastIndex(({ top, height }) => top - height / 2 < offset),
  );
