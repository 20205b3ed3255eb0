import { embedder } from './embedder';
import type { PhotoLibrary } from './photoLibrary';

export const photoLibrary: PhotoLibrary = {
  query: (request) => embedder().photoLibrary.query(request),
  save: (path, kind) => embedder().photoLibrary.save(path, kind),
  requestStorage: () => embedder().photoLibrary.requestStorage(),
};
