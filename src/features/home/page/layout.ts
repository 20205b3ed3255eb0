import { isIphoneX, scaled, windowWidth } from '@/components/metrics';
import { isIOS } from '@/platform/os';

/** Kept free on both sides of the page's blocks. */
export const BLOCK_MARGIN = 12;
export const BLOCK_WIDTH = windowWidth - 2 * BLOCK_MARGIN;

export const bannerFrame = () =>
  isIOS ? { height: scaled(440), marginTop: isIphoneX() ? 35 : 15 } : { height: 460, marginTop: -10 };

/** How far the list reaches under the top bar, so that the room above the banner leaves no gap. */
export const barOverlap = () => Math.max(0, bannerFrame().marginTop);
