import { fileSystem } from '@/platform/fileSystem';
import { log } from './log';

/** Creates the folder when it is missing; null when it cannot. */
export function generateFilePath(folderName: string, fileName: string): string | null {
  try {
    const folder = `${fileSystem.root()}/${folderName}`;
    fileSystem.ensureFolder(folder);
    return `${folder}/${fileName}`;
  } catch {
    return null;
  }
}

/** Answers the path of the stored file, or null. A file that is already there is not fetched again. */
export async function downloadFile(
  url: string,
  folderName: string,
  fileName: string,
): Promise<string | null> {
  const path = generateFilePath(folderName, fileName);
  if (!path) {
    log('GenerateFilePath error!');
    return null;
  }
  if (isStored(path)) return path;

  // Only a whole file gets the real name, even if the app is killed half-way.
  const partialPath = `${path}.part`;
  try {
    await fileSystem.download(url, partialPath);
    await fileSystem.move(partialPath, path);
    return path;
  } catch (error) {
    log(error, 'Error');
    discard(partialPath);
    return null;
  }
}

function isStored(path: string) {
  try {
    return fileSystem.exists(path);
  } catch (error) {
    log('Check file exist error', error);
    return false;
  }
}

function discard(path: string) {
  try {
    fileSystem.remove(path);
  } catch (error) {
    log('Remove file error', error);
  }
}
