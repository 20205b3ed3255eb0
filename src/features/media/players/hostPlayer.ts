import { hostModule } from '@/app/host/hostModule';
import type { VideoPlayerName } from '@/app/host/modules/media';
import { navBarMetrics, windowHeight, windowWidth } from '@/components/metrics';

/** The size at which both of the host's players are laid out. */
export const PLAYER_SIZE = { width: windowWidth, height: windowHeight - navBarMetrics.totalHeightNew - 58 };

export function stopAndReset(name: VideoPlayerName) {
  hostModule(name).playVideo(false);
  hostModule(name).resetPlayer();
}
