import { Alert, type View } from 'react-native';
import { log } from '@/app/log';
import { toast, toastError } from '@/app/toast';
import { isIOS } from '@/platform/os';
import { photoLibrary } from '@/platform/photoLibrary';
import { takeSnapshot } from '@/platform/snapshot';

async function capture(panel: View) {
  try {
    return isIOS || (await photoLibrary.requestStorage()) ? await takeSnapshot(panel) : undefined;
  } catch (error) {
    if (isIOS) Alert.alert(String(error));
    else log('Snapshot failed', error);
    return undefined;
  }
}

/** Saves a picture of the poster's panel to the photo album. */
export async function savePoster(panel: View | null) {
  const picture = panel && (await capture(panel));
  if (!picture) return;
  await photoLibrary.save(picture, 'photo').then(
    () => toast('保存成功'),
    () => toastError('保存失败'),
  );
}
