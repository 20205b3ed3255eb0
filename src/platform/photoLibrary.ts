import { Asset, AssetField, MediaType, Query, requestPermissionsAsync } from 'expo-media-library';
import { PermissionsAndroid, Platform } from 'react-native';

export type MediaKind = 'photo' | 'video';

export interface LibraryItem {
  /** Where the item is. It also identifies it. */
  uri: string;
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
  save(path: string, kind: MediaKind): Promise<void>;
  /** Android only: asks for access to the shared storage, and answers whether the layer has it. */
  requestStorage(): Promise<boolean>;
}

/** From Android 13 on the storage permission is always refused, and saving does not need it. */
const LAST_API_WITH_STORAGE_PERMISSION = 32;

const MEDIA_TYPES = {
  photo: [MediaType.IMAGE],
  video: [MediaType.VIDEO],
  all: [MediaType.IMAGE, MediaType.VIDEO],
};

async function describe(asset: Asset): Promise<LibraryItem> {
  const { uri, width, height, mediaType } = await asset.getInfo();
  // An asset's id is an address that the image view draws a still from.
  return { uri, width, height, ...(mediaType === MediaType.VIDEO && { thumbnail: asset.id }) };
}

export const photoLibrary: PhotoLibrary = {
  async query({ size, kind, after }) {
    const offset = Number(after ?? 0);
    const assets = await new Query()
      .within(AssetField.MEDIA_TYPE, MEDIA_TYPES[kind])
      .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
      .offset(offset)
      .limit(size)
      .exe();
    return { items: await Promise.all(assets.map(describe)), cursor: String(offset + assets.length) };
  },

  async save(path) {
    const writeOnly = true;
    await requestPermissionsAsync(writeOnly);
    await Asset.create(path);
  },

  async requestStorage() {
    if (Number(Platform.Version) > LAST_API_WITH_STORAGE_PERMISSION) return true;
    return (await PermissionsAndroid.request('android.permission.READ_EXTERNAL_STORAGE')) === 'granted';
  },
};
