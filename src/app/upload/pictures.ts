import { settings } from '../settings/settings';

/** A picture on the device. Its size, in pixels, is known only when the picker gave it. */
export interface LocalPicture {
  uri: string;
  width?: number;
  height?: number;
}

/** A picture still to upload, or the key or URL of one that is already stored. */
export type PictureEntry = LocalPicture | string;

/** As many as a post or a comment takes. */
export const MAX_PICTURES = 9;

export const imageUrl = (key: string) => `${settings.cdnUrl}/${key}`;

/** Picked pictures are always local. Left as a text, a path would pass for a stored picture and never be uploaded. */
export const asLocalPicture = (picked: PictureEntry): LocalPicture =>
  typeof picked === 'string' ? { uri: picked } : picked;

/** The address from which an entry can be drawn. */
export function pictureUri(entry: PictureEntry): string {
  if (typeof entry !== 'string') return entry.uri;
  return /^(\w+:|\/)/.test(entry) ? entry : imageUrl(entry);
}
