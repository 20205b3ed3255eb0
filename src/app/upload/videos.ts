import { isIOS } from '@/platform/os';
import { ImagePreview } from '../host/ImagePreview';
import { navigation } from '../navigation/navigation';
import { settings } from '../settings/settings';

/** A video that was recorded or picked. A form may also hold a stored one's URL in `path`. */
export interface LocalVideo {
  path?: string;
  uri?: string;
  width?: number;
  height?: number;
}

/** A video still to upload, or the URL of one that is already stored. */
export type VideoEntry = LocalVideo | string;

export const videoAddress = (video: VideoEntry) =>
  typeof video === 'string' ? video : video.path || video.uri || '';

export const isStoredVideo = (video: VideoEntry) =>
  typeof video === 'string' || videoAddress(video).startsWith(`${settings.cdnUrl}/`);

/** The picture of a stored video's first frame. */
export const videoFrameUrl = (url: string) => `${url}?vframe/jpg/offset/0`;

/** Has the host play it full screen. */
export function playVideo(address: string) {
  if (isIOS) navigation.push('showNativeVideo', { path: address });
  else ImagePreview.showBigVideo(address);
}
