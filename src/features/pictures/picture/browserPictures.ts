import { parseList } from '@/app/json';
import { pictureHeight, pictureSize } from '@/app/pictureSize';
import { imageCut } from '@/components/format';
import { windowWidth } from '@/components/metrics';

/** Openers send the list itself or, mostly, its JSON text. */
export function readUrls(imageUrls: string | string[] | undefined): string[] {
  const list = typeof imageUrls === 'string' ? parseList(imageUrls) : imageUrls;
  return Array.isArray(list) ? list.filter((url) => typeof url === 'string') : [];
}

function getSize(url: string) {
  // A picture wider than high is fetched large, as it has to be zoomed to be seen.
  const width = windowWidth * (pictureHeight(url, 1) < 1 ? 4 : 0.8);
  return { width, height: pictureHeight(url, width) };
}

/** The copy of a picture that is shown, and saved to the phone. Mode 1 would crop one of unknown shape. */
export const resizedUrl = (url: string) => imageCut(url, getSize(url), 1, pictureSize(url) ? 1 : 3);
