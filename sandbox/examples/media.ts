import type { mediaRoutes } from '@/features/media/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const sampleVideo = (origin: string) => ({ path: `${origin}/cdn/video/sample.mp4` });

export const mediaExamples: Examples<typeof mediaRoutes> = {
  BigVideo: { title: '全屏视频', user: 'fan', hostOnly: true, params: sampleVideo },
  CameraPhoto: { title: '拍照', user: 'fan', params: { max: 9, video: true } },
  CameraVideo: { title: '拍视频', user: 'tattooist', params: { right: true, max: 1 } },
  ImagePicker: { title: '选择图片', user: 'fan', hostOnly: true, params: { max: 9, take: true } },
  ImageVideoPicker: { title: '选择图片或视频', user: 'tattooist', hostOnly: true, params: { max: 3 } },
  PlayVideo: { title: '播放视频', user: 'fan', hostOnly: true, params: sampleVideo },
  PlayVideoDetail: { title: '视频详情', user: 'fan', params: { _id: ids.feeds.video } },
  PlayVideoDetailAndroid: {
    title: '视频详情（安卓）',
    user: 'fan',
    hostOnly: true,
    params: { _id: ids.feeds.wideVideo },
  },
};
