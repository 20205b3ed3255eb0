import { forOneUser } from '../ownRecord';
import type { OnProgress } from '../progress';
import { imageUrl, type PictureEntry } from './pictures';
import { uploadVideoByForm } from './roads';
import { COUNTED } from './uploadPictures';
import { pictureStore, requestUploadToken, storeInTurn, UPLOADED, type UploadTexts } from './uploadRun';
import { isStoredVideo, videoAddress, type LocalVideo, type VideoEntry } from './videos';

/** Uploads one video and answers its storage key, or nothing when it failed. */
export type VideoRoad = (video: LocalVideo, token: string) => Promise<string | undefined>;

interface Options {
  onProgress?: OnProgress;
  /** For a form that counts its videos. */
  videoTexts?: UploadTexts;
  videoRoad?: VideoRoad;
}

const ONE_VIDEO: UploadTexts = {
  uploading: () => '小视频上传中...',
  failed: () => '小视频上传失败，请重试或者查看网络！',
};

// Unlike a picture's, a video's key names its height first.
const uploadHeightFirst: VideoRoad = (video, token) =>
  uploadVideoByForm({ uri: videoAddress(video), width: video.height, height: video.width }, token);

/** The URLs of a form's pictures and then its videos, under one token; or nothing, and the user has been told why. */
export const uploadPicturesAndVideos = forOneUser(
  async (
    pictureEntries: readonly PictureEntry[],
    videoEntries: readonly VideoEntry[],
    { onProgress, videoTexts = ONE_VIDEO, videoRoad = uploadHeightFirst }: Options = {},
  ) => {
    const token = await requestUploadToken(onProgress);
    if (token === undefined) return undefined;

    const pictures = await storeInTurn(
      pictureEntries,
      pictureStore(token, { asUrls: true }),
      COUNTED,
      onProgress,
    );
    if (pictures.length < pictureEntries.length) return undefined;

    const storeVideo = async (video: VideoEntry) => {
      if (typeof video === 'string' || isStoredVideo(video)) return videoAddress(video);
      const key = await videoRoad(video, token);
      return key && imageUrl(key);
    };
    const videos = await storeInTurn(videoEntries, storeVideo, videoTexts, onProgress);
    if (videos.length < videoEntries.length) return undefined;

    return onProgress?.(UPLOADED) === false ? undefined : { pictures, videos };
  },
);
