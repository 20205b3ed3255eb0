import { hostModule } from '@/app/host/hostModule';
import type { VideoPlayerName } from '@/app/host/modules/media';
import { navBarMetrics, windowHeight, windowWidth } from '@/components/metrics';

/**
 * The size at which both of the host's players are laid out. It goes by the page: on newer Androids the window's height also
 * counts the system's bars, and the page lies between them.
 */
export const playerSize = (pageHeight: number) => ({
  width: windowWidth,
  height: pageHeight - navBarMetrics.totalHeightNew - 58,
});

/** Android's keyboard takes more of the page's height than this, and the system's bars take less. */
const LEAST_KEYBOARD = 150;

/** The page's new height; or the one it had, when only the keyboard has lowered it: a resized video may start anew. */
export function measuredHeight(height: number, held = windowHeight) {
  return height > windowHeight - LEAST_KEYBOARD ? height : held;
}

export function stopAndReset(name: VideoPlayerName) {
  hostModule(name).playVideo(false);
  hostModule(name).resetPlayer();
}
