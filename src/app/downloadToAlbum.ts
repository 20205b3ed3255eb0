import { isIOS } from '@/platform/os';
import { photoLibrary } from '@/platform/photoLibrary';
import { downloadFile } from './downloadFile';
import { hostModule } from './host/hostModule';
import { log } from './log';
import { toast, toastError } from './toast';

const DOWNLOAD_FOLDER = 'Quorlin';
const FAILED = '保存失败';

/** Saves a picture to the album. On Android the layer downloads it, and says how that went; on iOS the host does all. */
export async function downloadToAlbum(url: string) {
  if (isIOS) return hostModule('ImageDownloadModule').url(url);
  const isAllowed = await photoLibrary
    .requestStorage()
    .catch((error: unknown) => log('Storage permission error', error));
  if (!isAllowed) return;
  try {
    const path = await downloadFile(url, DOWNLOAD_FOLDER, `${Date.now()}.jpg`);
    if (!path) return toastError(FAILED);
    await photoLibrary.save(`file://${path}`, 'photo');
    toast('保存成功');
  } catch (error) {
    log('Save picture error', error);
    toastError(FAILED);
  }
}
