import type { FileSystem } from './fileSystem';

/** Files last as long as the page. */
const files = new Map<string, ArrayBuffer>();

export const fileSystem: FileSystem = {
  root: () => '/storage',
  ensureFolder() {},
  exists: (path) => files.has(path),
  async download(url, path) {
    const reply = await fetch(url);
    if (!reply.ok) throw new Error(`The download was refused (status ${reply.status}).`);
    files.set(path, await reply.arrayBuffer());
  },
  async move(from, to) {
    const content = files.get(from);
    if (!content) throw new Error(`There is no file at ${from}.`);
    files.set(to, content);
    files.delete(from);
  },
  remove: (path) => void files.delete(path),
};
