import { times } from '../../seed/lists';
import type { Point } from './geometry';
import { hash } from './random';

/**
 * `false` draws nothing, which lets callers write `condition && markup`.
 */
export type Markup = string | false | readonly Markup[];
export type Size = { width: number; height: number };
type Attributes = Record<string, string | number | undefined>;
type Placement = { x?: number; y?: number; turn?: number; scale?: number; flip?: boolean };

export const NO_LINE = { stroke: 'none' };

const join = (markup: Markup): string =>
  typeof markup === 'object' ? markup.map(join).join('') : markup || '';

// Named after their content, so that parts can be drawn without a shared counter.
const idOf = (content: Markup) => `i${hash(join(content)).toString(36)}`;

/** Nothing is escaped: text from a request must never get here. */
export function element(tag: string, attributes: Attributes, ...children: Markup[]): string {
  // An undefined value leaves the attribute out, so that the shape inherits it from its group.
  // `stroke` and `dotted` rely on this when no colour is given.
  const listed = Object.entries(attributes).map(([name, value]) =>
    value === undefined ? '' : ` ${name}="${value}"`,
  );
  return `<${tag}${listed.join('')}>${join(children)}</${tag}>`;
}

export const group = (attributes: Attributes, ...children: Markup[]) => element('g', attributes, children);

export const path = (d: string, fill = 'none', attributes?: Attributes) =>
  element('path', { d, fill, ...attributes });

export const stroke = (d: string, width: number, color?: string) =>
  path(d, 'none', { 'stroke-width': width, stroke: color });

export const circle = ([cx, cy]: Point, r: number, fill = 'none', attributes?: Attributes) =>
  element('circle', { cx, cy, r, fill, ...attributes });

export const rect = ([x, y]: Point, width: number, height: number, fill: string, attributes?: Attributes) =>
  element('rect', { x, y, width, height, fill, ...attributes });

/** Any number of round dots as one node. */
export const dots = (points: readonly Point[], size: number, color?: string) =>
  stroke(points.map(([x, y]) => `M${x.toFixed(1)} ${y.toFixed(1)}h0`).join(''), size, color);

/**
 * Dashes of length 0 show as round dots because the document sets round line caps. `size` is their
 * diameter and `gap` the distance between their centres; `dots` uses zero-length lines in the same
 * way.
 */
export const dotted = (d: string, size: number, gap: number, color?: string) =>
  path(d, 'none', { 'stroke-width': size, 'stroke-dasharray': `0 ${gap}`, stroke: color });

export const SERIF = "'Noto Serif CJK SC','Songti SC',Georgia,serif";
export const SANS = "'PingFang SC','Noto Sans CJK SC',sans-serif";

/**
 * The point is the middle of the baseline, not of the letters, so centred text needs a `y`
 * somewhat below the centre.
 */
export const text = (words: string, [x, y]: Point, size: number, fill: string, attributes?: Attributes) =>
  element(
    'text',
    {
      x,
      y,
      fill,
      'font-size': size,
      'font-family': SERIF,
      'font-weight': 700,
      'text-anchor': 'middle',
      ...NO_LINE,
      ...attributes,
    },
    words,
  );

/**
 * SVG applies the list from right to left: content is scaled or flipped, then turned about its own
 * origin, then moved. The offset is thus neither scaled nor turned. Parts that would change
 * nothing are omitted.
 */
const transformOf = ({ x = 0, y = 0, turn = 0, scale = 1, flip = false }: Placement) =>
  [
    (x !== 0 || y !== 0) && `translate(${x} ${y})`,
    turn !== 0 && `rotate(${turn})`,
    (scale !== 1 || flip) && `scale(${flip ? -scale : scale} ${scale})`,
  ]
    .filter(Boolean)
    .join(' ');

export const place = (placement: Placement, ...children: Markup[]) =>
  group({ transform: transformOf(placement) }, children);

/** Defines the content once and draws it at each placement. */
export function stamp(placements: readonly Placement[], ...content: Markup[]): string {
  // Stamping the same content twice repeats the id, but both definitions are identical, so either
  // serves. The copies inherit stroke and width from where they are used.
  const id = idOf(content);
  return join([
    element('defs', {}, group({ id }, content)),
    placements.map((placement) => element('use', { href: `#${id}`, transform: transformOf(placement) })),
  ]);
}

/**
 * Copies are spread evenly about the origin: a count of 6 puts them 60 degrees apart, starting at
 * `turn`. Content has to be drawn away from the origin or pointing up from it.
 */
export const ring = (count: number, turn: number, ...content: Markup[]) =>
  stamp(
    times(count, (index) => ({ turn: turn + (index * 360) / count })),
    content,
  );

export const mirror = (...content: Markup[]) => stamp([{}, { flip: true }], content);

/**
 * The id comes from the outline alone, so different drawings clipped to one outline share it
 * without conflict.
 */
export function clip(d: string, ...children: Markup[]): string {
  const id = idOf(d);
  return element('clipPath', { id }, path(d)) + group({ 'clip-path': `url(#${id})` }, children);
}

export const stop = (offset: number, color: string, opacity = 1) =>
  element('stop', { offset, 'stop-color': color, 'stop-opacity': opacity });

/** The drawing area of a picture: its origin is the centre, and its shorter side is always `SHORT_SIDE`. */
export const SHORT_SIDE = 460;

/**
 * A picture of 750 by 1000 gets a frame of 460 by about 613. Line widths and distances therefore
 * keep their proportion to the shorter side at any pixel size. Neither side may be 0, which would
 * make the scale infinite.
 */
export function frameOf({ width, height }: Size): Size {
  const scale = SHORT_SIDE / Math.min(width, height);
  return { width: width * scale, height: height * scale };
}

/** Covers the whole frame. */
export const sheet = ({ width, height }: Size, fill: string, attributes?: Attributes) =>
  rect([-width / 2 - 1, -height / 2 - 1], width + 2, height + 2, fill, { ...NO_LINE, ...attributes });

export function toDocument(size: Size, content: Markup): string {
  const { width, height } = frameOf(size);
  // The width and height are in pixels while the view box is in drawing units, which scales the
  // drawing to the picture. The replacement at the end shortens the markup by cutting decimals
  // after the second, without rounding: 12.3456 becomes 12.34. It runs after the ids are made, so
  // references still match.
  return element(
    'svg',
    {
      xmlns: 'http://www.w3.org/2000/svg',
      ...size,
      viewBox: `${-width / 2} ${-height / 2} ${width} ${height}`,
      preserveAspectRatio: 'xMidYMid slice',
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    },
    content,
  ).replace(/(\.\d\d)\d+/g, '$1');
}
