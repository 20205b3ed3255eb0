import {
  Asset,
  AssetField,
  MediaType,
  Query,
  requestPermissionsAsync,
  type AssetMetadata,
} from 'expo-media-library';
import { Platform } from 'react-native';
import { isAndroid } from './os';

export type MediaKind = 'photo' | 'video';

export interface LibraryItem {
  /** Where the item is. The address of a listed one may be for the image view alone; `open` gives that of its file. */
  uri: string;
  /** What identifies the item, when `uri` does not. */
  id?: string;
  width?: number;
  height?: number;
  /** Only a video has one: the address of a still of it. */
  thumbnail?: string;
}

export interface LibraryRequest {
  size: number;
  kind: MediaKind | 'all';
  /** The `cursor` of the page before. */
  after?: string;
}

export interface LibraryPage {
  items: LibraryItem[];
  cursor?: string;
}

export interface PhotoLibrary {
  /** Newest first. It asks for no permission, and fails without it. */
  query(request: LibraryRequest): Promise<LibraryPage>;
  /** The same items as files, which may have to be downloaded first. It fails when one of them cannot be had. */
  open(items: readonly LibraryItem[]): Promise<LibraryItem[]>;
  save(path: string, kind: MediaKind): Promise<void>;
  /** Asks for what saving needs, and answers whether the layer may save. */
  requestStorage(): Promise<boolean>;
}

/** Later ones let an app add to the library without a permission. */
const LAST_ANDROID_THAT_ASKS = 29;

const MEDIA_TYPES = {
  photo: [MediaType.IMAGE],
  video: [MediaType.VIDEO],
  all: [MediaType.IMAGE, MediaType.VIDEO],
};

/** An asset's id is an address that the image view draws it from, a video by a still. */
const describe = ({ id, width, height, mediaType }: AssetMetadata): LibraryItem => ({
  id,
  uri: id,
  width: width ?? undefined,
  height: height ?? undefined,
  ...(mediaType === MediaType.VIDEO && { thumbnail: id }),
});

async function open(item: LibraryItem): Promise<LibraryItem> {
  if (item.uri !== item.id) return item;
  const { uri, width, height } = await new Asset(item.id).getInfo();
  return { ...item, uri, width, height };
}

async function requestStorage(): Promise<boolean> {
  if (isAndroid && Number(Platform.Version) > LAST_ANDROID_THAT_ASKS) return true;
  const writeOnly = true;
  return (await requestPermissionsAsync(writeOnly)).granted;
}

export const photoLibrary: PhotoLibrary = {
  async query({ size, kind, after }) {
    const offset = Number(after ?? 0);
    const assets = await new Query()
      .within(AssetField.MEDIA_TYPE, MEDIA_TYPES[kind])
      .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
      .offset(offset)
      .limit(size)
      .exeForMetadata();
    return { items: assets.map(describe), cursor: String(offset + assets.length) };
  },

  open: (items) => Promise.all(items.map(open)),

  async save(path) {
    // Without the permission the next step fails by itself.
    await requestStorage();
    await Asset.create(path);
  },

  requestStorage,
};
