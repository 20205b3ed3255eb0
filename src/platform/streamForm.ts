import { File, UploadType } from 'expo-file-system';
import { fileUri } from './fileUri';
import type { postForm } from './postForm';

const STALLED_MS = 60_000;

/** The same post for a file of any size: it is read bit by bit, and may take as long as it gets on. */
export const streamForm: typeof postForm = async (address, fields, { uri, type }) => {
  const task = new File(fileUri(uri)).createUploadTask(address, {
    uploadType: UploadType.MULTIPART,
    parameters: fields,
    fieldName: 'file',
    mimeType: type,
    // In the background iOS would wait for a better moment.
    sessionType: 'foreground',
    onProgress: restartTimer,
  });
  let timer: ReturnType<typeof setTimeout> | undefined;
  function restartTimer() {
    clearTimeout(timer);
    timer = setTimeout(() => task.cancel(), STALLED_MS);
  }
  restartTimer();
  try {
    return (await task.uploadAsync()).status;
  } finally {
    clearTimeout(timer);
  }
};
