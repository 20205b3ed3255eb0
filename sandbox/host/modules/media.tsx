/*
 * Covers pictures and videos: viewing them, picking them from a sample library, uploading them and
 * steering the video players. Viewers and the picker are overlays that the host asks for, and a
 * pick comes back as one joined string of paths. Uploads post a form to the host's own origin,
 * whose CDN also serves the samples.
 */
import type {
  ImagePreviewModule,
  SelectImagesModule,
  UpdateVideoModule,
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
    // With editing on, index 1 opens the first picture, and deleting that one (shown 0) reports
    // position 1. The maximum with 0 covers a tap on index 0. Without editing the index is used as
    // it is and no delete handler is passed.
    preview(urls, index, _showCover, canEdit) {
      // An editable grid counts its add tile, in the index that it gives and in the position that it gets back.
      const firstIndex = canEdit ? Math.max(0, index - 1) : index;
      const remove = (shown: number) => core.busCallback.call('canDeletePhoto', { position: shown + 1 });
      void overlays.ask((close) => (
        <PictureViewer
          urls={urls}
          firstIndex={firstIndex}
          onDelete={canEdit ? remove : undefined}
          onClose={close}
        />
      ));
    },
    showBigVideo: (url) => void overlays.ask((close) => <VideoViewer url={url} onClose={close} />),
    downLoadImage: () => overlays.showToast('图片已保存到相册'),
    showDeBug: () => core.show('WebViewDebug'),
  };
}

export function createVideoPlayer({ playerOrders }: HostCore, name: VideoPlayerName): VideoPlayerModule {
  return {
    // Nothing plays here: the order is set under the player's name, so the two players are steered
    // apart from each other.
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

async function upload(origin: string, uri: string, key: string, token: string) {
  const form = new FormData();
  form.append('key', key);
  form.append('token', token);
  // Awaited before the request, because the form must hold its file part by the time fetch sends
  // it.
  await appendFilePart(form, 'file', { uri, name: key, type: 'application/octet-stream' });
  return fetch(`${origin}/cdn/upload`, { method: 'POST', body: form });
}

export function createUpdateVideo({ origin }: HostCore): UpdateVideoModule {
  return {
    // Gives the caller the HTTP status even for an error reply, whereas requestQiNiuServer turns
    // such a reply into a failure.
    updateVideo: async ({ path, uri }, token, key) =>
      (await upload(origin, path || uri || '', key, token)).status,
  };
}

export function createSelectImages({ os, origin, overlays }: HostCore): SelectImagesModule {
  const cdn = `${origin}/cdn`;
  let uploads = 0;

  async function pick(max: number, videos = false, title = videos ? '选择视频' : '选择照片') {
    const paths = await overlays.ask<string[] | 'failed'>((onAnswer) => (
      <PickerSheet title={title} items={library(cdn, videos)} max={max} videos={videos} onAnswer={onAnswer} />
    ));
    if (paths === 'failed') throw hostFailure('denied', '无法访问相册');
    // The separator depends on the platform: two paths come back as "a#b" on iOS and "a##b"
    // elsewhere. Closing the picker without an answer gives an empty string, not a failure.
    return (paths ?? []).join(os === 'ios' ? '#' : '##');
  }

  return {
    select: (count, _flag, videos) => pick(count, videos),
    // The second argument asks for videos, so this picks from the same single sample as
    // selectVideo.
    selectNew: (count) => pick(count, true),
    selectAndCrop: (count) => pick(count),
    selectVideo: (count) => pick(count, true),
    onClickCamera: () => pick(1, false, '拍摄照片'),

    async requestQiNiuServer(uri) {
      uploads += 1;
      // The counter keeps keys distinct when two uploads start within the same millisecond.
      const key = `android_${Date.now()}_${uploads}`;
      const reply = await upload(origin, uri, key, 'host');
      if (!reply.ok) throw hostFailure('upload', '上传失败');
      return key;
    },
  };
}
