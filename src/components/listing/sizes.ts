import { windowWidth } from '../metrics';

/** A preview is drawn whole, from a copy too coarse to stand in for the design. */
export const PREVIEW_LOOK = {
  resizeMode: 'contain',
  resizeModeValue: 0,
  quality: 250 / windowWidth,
} as const;

export const VIDEO_BOX = { width: windowWidth - 30, height: (320 * (windowWidth - 30)) / 690 };
