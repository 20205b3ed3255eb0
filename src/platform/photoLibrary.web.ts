import { embedder } from './embedder';
import type { PhotoLibrary } from './photoLibrary';

export const photoLibrary: PhotoLibrary = {
  query: (request) => embedder().photoLibrary.query(request),
  open: (items) => embedder().photoLibrary.open(items),
  save: (path, kind) => embedder().photoLibrary.save(path, kind),
  requestStorage: () => embedder().photoLibrary.requestStorage(),
};
