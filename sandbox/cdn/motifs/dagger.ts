/*
 * Draws an upright dagger over four leaves, with either a ribboned heart or a rose across the
 * blade. Paint order gives the depth: leaves, blade, hilt, then the emblem. They tilt together,
 * apart from the backdrop.
 */
import { leaf } from '../drawing/foliage';
import { steps } from '../drawing/geometry';
import { backdrop } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, dotted, mirror, path, place, stamp, stroke, text, type Markup } from '../drawing/svg';
import { roseHead } from './rose';

const HEART = 'M0 104C-50 66-88 34-88-8C-88-58-22-70 0-26C22-70 88-58 88-8C88 34 50 66 0 104Z';
/**
 * Right half of the guard, left open along x = 0. Filling closes it there but the stroke does not,
 * so the mirrored halves meet without a seam.
 */
const GUARD = 'M0-116H40C56-116 62-124 58-134C76-134 80-104 52-99Q20-100 0-90';

const blade = (pen: Pen): Markup => [
  path('M0-100H-21C-16-60-28 100 0 204Z', pen.paper),
  path('M0-100H21C16-60 28 100 0 204Z', pen.shaded.cool),
  dotted('M-9-84V150', 2.2, 7),
];

const hilt = (pen: Pen): Markup => [
  path('M-10-114C-17-136-15-160-9-178H9C15-160 17-136 10-114Z', pen.flat.leaf),
  stroke(steps(6, -168, -122, (y) => `M-12 ${y + 3}l24-6`).join(''), pen.thin * 1.3, pen.vein),
  circle([0, -189], 14, pen.shaded.gold),
  mirror(path(GUARD, pen.shaded.gold)),
  path('M0-119 10-105 0-91-10-105Z', pen.flat.main),
];

/**
 * The band is painted after the ribbon tails to hide their inner ends. At x = 0 it spans y 0 to
 * 36, which leaves room for the lettering with its baseline at 29.
 */
const heartWithRibbon = (pen: Pen): Markup => [
  path(HEART, pen.shaded.main),
  stroke('M-72-10C-72-28-58-38-44-36', 5, pen.paper),
  mirror(path('M84 26H138L124 44 140 62H84Z', pen.flat.gold), path('M104 48 84 62V44Z', pen.line)),
  path('M-104 12Q0-12 104 12V48Q0 24-104 48Z', pen.paper),
  text(pen.random.pick(['FOREVER', 'BRAVE', 'FAITH', 'FAMILY']), [0, 29], 25, pen.line, {
    'letter-spacing': 3,
  }),
];

export const dagger: Motif = (pen) => [
  backdrop(pen),
  place(
    { turn: pen.random.between(-14, 14) },
    stamp(
      [-58, -122, 58, 122].map((turn) => ({ x: Math.sign(turn) * 30, y: 24, turn })),
      leaf(pen, 116, 30),
    ),
    blade(pen),
    hilt(pen),
    pen.random.chance(0.5) ? heartWithRibbon(pen) : place({ y: 24, scale: 0.8 }, roseHead(pen)),
  ),
];
