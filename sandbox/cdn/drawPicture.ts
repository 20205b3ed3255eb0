/*
 * Turns a storage key into an SVG picture. The start of the key chooses a drawing function and a
 * usual size, and a size marker anywhere in the key replaces that size. The key without its marker
 * seeds the random numbers, so copies of one picture at several sizes start from the same seed.
 */
import { createRandom, hash } from './drawing/random';
import { element, frameOf, group, toDocument, type Markup, type Size } from './drawing/svg';
import { avatar } from './kinds/avatar';
import { banner } from './kinds/banner';
import { contest } from './kinds/contest';
import { backdrop, cover } from './kinds/cover';
import { goods } from './kinds/goods';
import type { Kind } from './kinds/kind';
import { logo } from './kinds/logo';
import { appMark, trademark } from './kinds/marks';
import { owlSticker } from './kinds/owlSticker';
import { priceSheet } from './kinds/priceSheet';
import { qrCode } from './kinds/qrCode';
import { shop } from './kinds/shop';
import { tattooStyle } from './kinds/tattooStyle';
import { sketch, work } from './kinds/work';

type Entry = readonly [pattern: RegExp, draw: Kind, width: number, height: number];

/**
 * The first match wins, so a narrower pattern must stand before a wider one: `logo_quorlin` would
 * otherwise be caught by `logo`.
 */
const KINDS: readonly Entry[] = [
  [/^sketch/, sketch, 750, 1000],
  [/^avatar/, avatar, 300, 300],
  [/^banner/, banner, 750, 300],
  [/^contest-/, contest, 750, 1000],
  [/^cover/, cover, 750, 500],
  [/^backdrop/, backdrop, 750, 280],
  [/^shop/, shop, 900, 600],
  [/^logo_quorlin/, appMark, 300, 300],
  [/^logo/, logo, 300, 300],
  [/^brand-/, trademark, 300, 300],
  [/^style-/, tattooStyle, 750, 592],
  [/^goods/, goods, 800, 800],
  [/^prices/, priceSheet, 750, 1000],
  [/^qrcode/, qrCode, 430, 430],
  [/^emotions_owl_/, owlSticker, 100, 100],
];
const ANY_OTHER: Entry = [/^/, work, 750, 1000];

// The server marks a size with "_W_"; keys made for uploads have a bare "_".
const SIZE_MARKER = /_(?:W_)?([1-9]\d{0,4})X([1-9]\d{0,4})(?!\d)/;

const kindOf = (key: string) => KINDS.find(([pattern]) => pattern.test(key)) ?? ANY_OTHER;

export function sizeOfKey(key: string): Size {
  const [, , usualWidth, usualHeight] = kindOf(key);
  // The matched groups are strings and the usual sizes are numbers, hence the conversion below.
  // `cover_W_300X200` gives 300 by 200, and plain `cover` keeps 750 by 500.
  const [, width = usualWidth, height = usualHeight] = SIZE_MARKER.exec(key) ?? [];
  return { width: Number(width), height: Number(height) };
}

const blur = (content: Markup): Markup => [
  element('filter', { id: 'blur' }, element('feGaussianBlur', { stdDeviation: 14 })),
  // Enlarged, so that the faded rim falls outside the picture.
  group({ filter: 'url(#blur)', transform: 'scale(1.2)' }, content),
];

/** The SVG for a key. The size marker changes the sheet, never what is drawn on it. */
export function drawPicture(key: string, { blurred = false } = {}): string {
  const [, draw] = kindOf(key);
  const size = sizeOfKey(key);
  const name = key.replace(SIZE_MARKER, '');
  // The last run of digits becomes the serial, cut to its final nine digits; a name without digits
  // uses its hash. `work_12_W_750X1000` has lost its marker by now, so its serial is 12 and not
  // 1000.
  const serial = Number(/(\d{1,9})\D*$/.exec(name)?.[1] ?? hash(name));
  const content = draw({ name, serial, frame: frameOf(size), random: createRandom(name) });
  return toDocument(size, blurred ? blur(content) : content);
}
