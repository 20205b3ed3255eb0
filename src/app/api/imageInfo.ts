import { nHttp } from '../http/clients';

interface Size {
  width?: number;
  height?: number;
}

interface StoredSize extends Size {
  /** Where the stored picture's first row and column lie when it is shown: "Top-left" unless it was turned. */
  orientation?: string;
}

type ImageInfo = StoredSize & { data?: StoredSize };

const SIZE_MARKER = '_W_';
const FALLBACK_SIZE = '200X200';

/** Asks whatever server holds the picture for its size, which comes as the reply's body itself or as its payload. */
export const getImageInfoAPI = (url: string) => nHttp.get<unknown, ImageInfo>(`${url}?imageInfo`);

/** The picture's size as it is shown, or nothing when the CDN does not tell it. */
export async function findImageSize(url: string) {
  const res = await getImageInfoAPI(url);
  const { width, height, orientation = '' }: StoredSize = res.isOk ? (res.data.data ?? res.data) : {};
  if (!width || !height) return undefined;
  // A phone held upright stores its photos lying on their side.
  return /^(left|right)/i.test(orientation) ? { width: height, height: width } : { width, height };
}

/** The address with the picture's size written into it, so that a grid can be laid out before the picture loads. */
export async function withSizeMarker(url: string): Promise<string> {
  if (url.includes(SIZE_MARKER)) return url;
  const found = await findImageSize(url);
  const size = found ? `${Math.trunc(found.width)}X${Math.trunc(found.height)}` : FALLBACK_SIZE;
  return `${url}?a=${SIZE_MARKER}${size}`;
}

/** Marks the first picture of each item with its size, in place and one lookup at a time. */
export async function sizeFirstImages(items: { image_urls?: string[] }[] | undefined) {
  for (const { image_urls } of items ?? []) {
    if (image_urls?.[0]) image_urls[0] = await withSizeMarker(image_urls[0]);
  }
}
