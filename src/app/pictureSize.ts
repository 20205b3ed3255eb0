export interface PictureSize {
  width: number;
  height: number;
}

/** The size that an address carries as "_W_750X1000". A side that is 0 or no number makes it no size at all. */
export function pictureSize(url: string | null | undefined): PictureSize | undefined {
  const [, marker, ...further] = url?.split('_W_') ?? [];
  if (!marker || further.length > 0) return undefined;
  const [width = 0, height = 0] = marker.split('X').map((side) => parseInt(side, 10));
  return width > 0 && height > 0 ? { width, height } : undefined;
}

/** How high the picture is when drawn `width` wide; square when its address carries no size. */
export function pictureHeight(url: string | null | undefined, width: number) {
  const size = pictureSize(url);
  return size ? (width * size.height) / size.width : width;
}
