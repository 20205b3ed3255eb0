import { Directory, File, Paths } from 'expo-file-system';

/** Paths are plain, without a scheme. */
export interface FileSystem {
  /** The top of the storage that the app may write to, without a trailing slash. */
  root(): string;
  ensureFolder(path: string): void;
  exists(path: string): boolean;
  /** Rejects unless the whole body of a 2xx reply was stored. A part of it may be left behind. */
  download(url: string, path: string): Promise<void>;
  move(from: string, to: string): Promise<void>;
  remove(path: string): void;
}

const SCHEME = 'file://';

const fileAt = (path: string) => new File(SCHEME + path);

export const fileSystem: FileSystem = {
  root: () => Paths.document.uri.slice(SCHEME.length).replace(/\/$/, ''),
  ensureFolder: (path) => new Directory(SCHEME + path).create({ intermediates: true, idempotent: true }),
  exists: (path) => fileAt(path).exists,
  async download(url, path) {
    await File.downloadFileAsync(url, fileAt(path), { idempotent: true });
  },
  move: (from, to) => fileAt(from).move(fileAt(to), { overwrite: true }),
  remove(path) {
    const file = fileAt(path);
    if (file.exists) file.delete();
  },
};
