/*
 * Serves a made-up photo library in pages and records every call through the handler it is given.
 * The items live in one list per library: queries read it, and saves add to its front.
 */
import type { LibraryItem, MediaKind, PhotoLibrary } from '@/platform/photoLibrary';
import type { CallHandler } from './bridge';

const SAMPLE_COUNT = 54;
/** A video lies before every so many photos. */
const VIDEO_SPACING = 9;

function samples(cdn: string): LibraryItem[] {
  return Array.from({ length: SAMPLE_COUNT }, (_, index) => {
    const photo = { uri: `${cdn}/sample-${index + 1}`, width: 750, height: 1000 };
    // Indexes 2, 11, 20, 29, 38 and 47 gain a video, so 54 photos make 60 items, the first video
    // just before sample-3.
    if (index % VIDEO_SPACING !== 2) return [photo];
    const uri = `${cdn}/video/sample-${index + 1}.mp4`;
    return [{ uri, width: 480, height: 640, thumbnail: `${uri}?vframe/jpg/offset/0` }, photo];
  }).flat();
}

/**
 * A thumbnail is the only mark of a video, so a saved video must carry one.
 */
const kindOf = ({ thumbnail }: LibraryItem): MediaKind => (thumbnail ? 'video' : 'photo');

/** The phone's library: the CDN's samples, after whatever the camera has saved. Its calls count as `PhotoLibrary`'s. */
export function createPhotoLibrary(origin: string, onCall: CallHandler): PhotoLibrary {
  const cdn = `${origin}/cdn`;
  const held = samples(cdn);
  const call = <Result>(method: string, args: unknown[], standIn: () => Result) =>
    onCall('PhotoLibrary', method, args, standIn) as Result;

  return {
    query: async (request) =>
      call('query', [request], () => {
        const listed = held.filter((item) => request.kind === 'all' || request.kind === kindOf(item));
        // Without a cursor findIndex gives -1, and adding 1 starts at 0. An unknown cursor starts
        // over in the same way. Because the cursor is a uri, a save between two pages does not
        // shift the next one.
        const from = listed.findIndex(({ uri }) => uri === request.after) + 1;
        const items = listed.slice(from, from + request.size);
        return { items, cursor: items.at(-1)?.uri };
      }),

    open: async (items) => call('open', [items], () => [...items]),

    save: async (uri, kind) =>
      call('save', [uri, kind], () => {
        held.unshift(kind === 'video' ? { uri, thumbnail: `${cdn}/cover-1` } : { uri });
      }),

    requestStorage: async () => call('requestStorage', [], () => true),
  };
}
