import type {
  ImagePreviewModule,
  SelectImagesModule,
  VideoPlayerModule,
  VideoPlayerName,
} from '@/app/host/modules/media';
import { appendFilePart } from '@/platform/filePart';
import type { HostCore } from '../HostCore';
import { PickerSheet, type LibraryItem } from '../sheets/PickerSheet';
import { PictureViewer } from '../sheets/PictureViewer';
import { VideoViewer } from '../sheets/VideoViewer';
import { hostFailure } from './answers';

const SAMPLE_COUNT = 24;

export function createImagePreview(core: HostCore): ImagePreviewModule {
  const { overlays } = core;

  return {
    preview: (urls, index) =>
      void overlays.ask((close) => <PictureViewer urls={urls} firstIndex={index} onClose={close} />),
    showBigVideo: (url) => void overlays.ask((close) => <VideoViewer url={url} onClose={close} />),
    downLoadImage: () => overlays.showToast('图片已保存到相册'),
    showDeBug: () => core.show('WebViewDebug'),
  };
}

export function createVideoPlayer({ playerOrders }: HostCore, name: VideoPlayerName): VideoPlayerModule {
  return {
    playVideo: (play) => playerOrders[name].set(play ? 'play' : 'pause'),
    resetPlayer: () => playerOrders[name].set('reset'),
  };
}

function library(cdn: string, videos: boolean): LibraryItem[] {
  if (videos) return [{ label: '示例视频', path: `${cdn}/video/sample.mp4`, thumbnail: `${cdn}/cover-1` }];
  return Array.from({ length: SAMPLE_COUNT }, (_, index) => {
    const path = `${cdn}/sample-${index + 1}`;
    return { label: `示例图片 ${index + 1}`, path, thumbnail: path };
  });
}

export function createSelectImages({ os, origin, overlays }: HostCore): SelectImagesModule {
  const cdn = `${origin}/cdn`;
  let uploads = 0;

  async function pick(max: number, videos = false, title = videos ? '选择视频' : '选择照片') {
    const paths = await overlays.ask<string[] | 'failed'>((onAnswer) => (
      <PickerSheet title={title} items={library(cdn, videos)} max={max} videos={videos} onAnswer={onAnswer} />
    ));
    if (paths === 'failed') throw hostFailure('denied', '无法访问相册');
    return (paths ?? []).join(os === 'ios' ? '#' : '##');
  }

  return {
    select: (count, _flag, videos) => pick(count, videos),
    selectNew: (count) => pick(count, true),
    selectAndCrop: (count) => pick(count),
    selectVideo: (count) => pick(count, true),
    onClickCamera: () => pick(1, false, '拍摄照片'),

    async requestQiNiuServer(uri) {
      uploads += 1;
      const key = `android_${Date.now()}_${uploads}`;
      const form = new FormData();
      form.append('key', key);
      form.append('token', 'host');
      await appendFilePart(form, 'file', { uri, name: key, type: 'application/octet-stream' });
      const reply = await fetch(`${cdn}/upload`, { method: 'POST', body: form });
      if (!reply.ok) throw hostFailure('upload', '上传失败');
      return key;
    },
  };
}
