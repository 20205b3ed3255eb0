/*
 * Draws the app's own mark and the trademarks of makers from the app's palette. Neither uses the
 * random source: the app mark depends on the frame alone, a trademark also on its serial.
 */
import { colors } from '@/assets/colors';
import { cycle } from '../../seed/lists';
import { polygon } from '../drawing/geometry';
import { circle, group, mirror, NO_LINE, path, place, sheet } from '../drawing/svg';
import type { Kind } from './kind';

const { accent, blue, cream, green, night, red, slate, white } = colors;

/** The owl of the app's icon. */
export const appMark: Kind = ({ frame }) => [
  sheet(frame, accent),
  group(
    NO_LINE,
    path(
      'M-125-140C-95-110-55-100 0-100S95-110 125-140C135-110 135-85 125-60C140-45 145-20 145 10C145 90 80 140 0 140S-145 90-145 10C-145-20-140-45-125-60C-135-85-135-110-125-140Z',
      night,
    ),
    mirror(place({ x: 60, y: -5 }, circle([0, 0], 52, white), circle([0, 0], 27, night))),
    path('M0 100C-15 80-22 68-22 58A22 22 0 0 1 22 58C22 68 15 80 0 100Z', cream),
  ),
];

/**
 * Open lines to be stroked, not filled.
 */
const SHAPES = [
  'M-60 70V-70L0 20 60-70V70',
  'M-70 60 0-70 70 60Z',
  'M-50-60H50L-50 60H50',
  'M0-75V75M-65-37 65 37M-65 37 65-37',
];

/** A maker's trademark, on white. */
export const trademark: Kind = ({ serial, frame }) => {
  // Five colours and four shapes step together, so a combination returns only after 20 serials.
  // Serial 1 is a blue hexagon with the triangle; serial 2 is red and four-sided.
  const color = cycle([slate, blue, red, green, accent], serial);
  return [
    sheet(frame, white),
    path(polygon(serial % 2 ? 6 : 4, 170, serial % 2 ? 0 : 45), color, { stroke: color, 'stroke-width': 30 }),
    path(cycle(SHAPES, serial), 'none', { stroke: white, 'stroke-width': 26 }),
  ];
};
