/*
 * Builds the upload road for videos together with the texts shown while it runs. Both share
 * `wasRefused`: the road sets it from the host's answer, and the failure text reads it to choose
 * its wording.
 */
import { UpdateVideo } from '@/app/host/UpdateVideo';
import { storageKey, uploadVideoByForm } from '@/app/upload/roads';
import { COUNTED } from '@/app/upload/uploadPictures';
import type { UploadTexts } from '@/app/upload/uploadRun';
import type { VideoRoad } from '@/app/upload/uploadVideos';
import { isIOS } from '@/platform/os';

const STORED = '200';

/** For one run of an entry's videos: through the host on iOS, by form post on Android. */
export function videoUpload(refusal?: string) {
  let wasRefused = false;

  const videoRoad: VideoRoad = async (video, token) => {
    if (!isIOS) return uploadVideoByForm({ ...video, uri: video.uri || video.path || '' }, token);
    const key = storageKey(video);
    try {
      // Compared as text, so a numeric 200 passes as well; 500 becomes '500' and counts as
      // refused.
      wasRefused = String(await UpdateVideo.updateVideo(video, token, key)) !== STORED;
      return wasRefused ? undefined : key;
    } catch {
      return undefined;
    }
  };

  const videoTexts: UploadTexts = {
    uploading: (index, count) => `视频上传中...${index}/${count}`,
    failed: (index) => (wasRefused && refusal ? `第${index + 1}${refusal}` : COUNTED.failed(index)),
  };

  return { videoRoad, videoTexts };
}
