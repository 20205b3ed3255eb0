import type { Media } from './media';

/**
 * The copy that an "imageView2" query asks for, never larger than the original. Mode 1 covers the given sides and is
 * cropped to them, 3 only covers them, and any other fits inside. Behind another query it does nothing. An uploaded photo
 * stays as it is: nothing here can scale pixels. There is no copy with a fraction of a pixel.
 */
export function resize(media: Media, address: string): Media | undefined {
  const [, mode, w, h] = /^[^?]*\?imageView2\/(\d)(?:\/w\/([\d.]+))?(?:\/h\/([\d.]+))?/.exec(address) ?? [];
  if (w?.includes('.') || h?.includes('.')) return undefined;
  const { size, type, bytes } = media;
  if (!size || type !== 'image/svg+xml' || !(w || h)) return media;

  const covers = mode === '1' || mode === '3';
  const width = Number(w ?? (covers ? h : Infinity));
  const height = Number(h ?? (covers ? w : Infinity));
  const scale = Math.min(1, Math[covers ? 'max' : 'min'](width / size.width, height / size.height));
  const scaled = (side: number, limit: number) =>
    Math.round(Math.min(side * scale, mode === '1' ? limit : Infinity));

  // A drawing covers its sheet, so another shape crops it.
  const sheet = ` width="${scaled(size.width, width)}" height="${scaled(size.height, height)}"`;
  const drawing = bytes.toString().replace(/ width="\d+" height="\d+"(?= viewBox)/, sheet);
  return { ...media, bytes: Buffer.from(drawing) };
}
