import { pictureHeight, pictureSize, type PictureSize } from '@/app/pictureSize';
import { scaled, windowWidth } from '@/components/metrics';

/** A length of 0 counts as not given. */
export interface GridLengths {
  imageMarginLeft?: number;
  /** The full width. */
  feedImgLen1?: number;
  /** A tile of two to a row. */
  feedImgLen2?: number;
  /** A tile of three to a row. */
  feedImgLen3?: number;
  /** The big tile beside or above three small ones. */
  feedImgLen4?: number;
}

export interface Tile extends PictureSize {
  left: number;
  top: number;
}

const GAP = 3;

const tile = (left: number, top: number, width: number, height = width): Tile => ({
  left,
  top,
  width,
  height,
});

/** The sides are compared as written, so whatever follows the height makes a picture not square. */
function hasEqualSideTexts(url: string) {
  const [width, height] = url.split('_W_')[1]?.split('X') ?? [];
  return width === height;
}

/** The places of the first four pictures at most, by their number and the shape of the first. */
export function layOutPictures(urls: readonly string[], lengths: GridLengths = {}): Tile[] {
  const [first] = urls;
  if (first === undefined) return [];

  const full = lengths.feedImgLen1 || windowWidth - 30;
  const half = lengths.feedImgLen2 || Math.floor(windowWidth - 33) / 2;
  const third = lengths.feedImgLen3 || Math.floor(windowWidth - 36) / 3;
  const big = lengths.feedImgLen4 || Math.floor(windowWidth - 33 - third);

  const row = (count: number, side: number, top: number) =>
    Array.from({ length: count }, (_, index) => tile(index * (side + GAP), top, side));
  const column = (count: number, side: number, left: number) =>
    row(count, side, 0).map((place) => tile(left, place.left, side));

  const size = pictureSize(first);
  const isPortrait = size !== undefined && size.width < size.height;

  switch (urls.length) {
    case 1:
      return [tile(0, 0, scaled(264), Math.min(pictureHeight(first, scaled(264)), scaled(365)))];
    case 2:
      return row(2, half, 0);
    case 3: {
      if (isPortrait) return [tile(0, 0, half, full), ...column(2, half, half + GAP)];
      const height = (190 * full) / 345;
      return [tile(0, 0, full, height), ...row(2, half, height + GAP)];
    }
    default:
      if (!size || hasEqualSideTexts(first)) return [...row(2, half, 0), ...row(2, half, half + GAP)];
      if (isPortrait) return [tile(0, 0, big, full), ...column(3, third, big + GAP)];
      return [tile(0, 0, full, big), ...row(3, third, big + GAP)];
  }
}

export function videoCoverSize(cover: string | undefined, isFocusView?: boolean): PictureSize {
  const design = (width: number, height: number) => ({ width: scaled(width), height: scaled(height) });
  const size = pictureSize(cover);
  if (size && size.width >= size.height) {
    return isFocusView ? design(283, 155) : { width: windowWidth - 28, height: scaled(198) };
  }
  return size && isFocusView ? design(235, 318) : design(270, 365);
}
