import type { mediaRoutes } from '@/features/media/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const sampleVideo = (origin: string) => ({ path: `${origin}/cdn/video/sample.mp4` });

export const mediaExamples: Examples<typeof mediaRoutes> = {
  BigVideo: { user: 'fan', params: sampleVideo },
  CameraPhoto: { user: 'fan', params: { max: 9, video: true } },
  CameraVideo: { user: 'tattooist', params: { right: true, max: 1 } },
  ImagePicker: { user: 'fan', params: { max: 9, take: true } },
  ImageVideoPicker: { user: 'tattooist', params: { max: 3 } },
  PlayVideo: { user: 'fan', params: sampleVideo },
  PlayVideoDetail: { user: 'fan', params: { _id: ids.feeds.video } },
  PlayVideoDetailAndroid: { user: 'fan', params: { _id: ids.feeds.wideVideo } },
};
