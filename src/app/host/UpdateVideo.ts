/*
 * Hands a local video to the host with the given token and key, and answers its result.
 */
import type { LocalVideo } from '../upload/videos';
import { hostModule } from './hostModule';

export const UpdateVideo = {
  updateVideo: async (video: LocalVideo, token: string, key: string) =>
    hostModule('UpdateVideo').updateVideo(video, token, key),
};
