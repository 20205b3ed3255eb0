/*
 * Draws a swallow in flight over a blossoming branch, as a list of SVG pieces in which later ones
 * cover earlier ones. The bird sits in one group, so its small random tilt of up to 8 either way
 * turns wings, body and eye together and leaves the branch still. The same wing is drawn twice: a
 * smaller one before the body, which the body overlaps, and a full-size one after it.
 */
import { blossom, branch, pointed, rounded } from '../drawing/foliage';
import { lerp, steps } from '../drawing/geometry';
import { backdrop } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, path, place, stamp, stroke, type Markup } from '../drawing/svg';

const BODY =
  'M-130-6C-126-40-84-50-58-26C-20-6 30 20 70 58Q124 88 186 92Q132 104 92 92Q116 128 136 176Q86 132 54 84C0 84-72 68-102 22C-108 10-120 4-130-6Z';
/**
 * The lower edge, from 54 84 back to -102 22, is the same curve as in BODY. Change both together,
 * or the pale belly no longer meets the body's outline.
 */
const BELLY = 'M-102 22C-94 10-80 6-66 10C-40 42 10 60 54 84C0 84-72 68-102 22Z';
const THROAT = 'M-130-6C-110-8-82-6-66 10C-70 24-80 34-90 37C-104 22-108 8-130-6Z';
/**
 * The path has no closing Z: the fill still closes it, but an outline leaves the side from 34 14
 * to -26 22 open, so the wing's root runs into the body, which has the same paint.
 */
const SHOULDER = 'M-26 22C-52-20-50-74-8-116C-8-94-2-84 0-70C8-58 8-46 12-36C22-24 22-10 34 14';

function wing(pen: Pen): Markup {
  // Share 0 is the feather at the root, at (6, 10) turned by 88, and share 1 the one at the tip,
  // at (-22, -92) turned by 34. Both rows of feathers use it, so they fan out alike.
  const along = (share: number) => ({
    x: lerp(6, -22, share),
    y: lerp(10, -92, share),
    turn: lerp(88, 34, share),
  });
  // The power of 1.4 holds back the growth near the root: halfway out a long feather has scale
  // 0.77, where an even growth would give 0.83.
  return [
    stamp(
      steps(9, 0, 1, (share) => ({ ...along(share), scale: lerp(0.56, 1.1, share ** 1.4) })),
      path(pointed(122, 15), pen.shaded.gold),
      stroke('M0-40V-104', pen.thin * 0.7),
    ),
    stamp(steps(8, 0, 1, along), path(rounded(50, 11), pen.shaded.main)),
    path(SHOULDER, pen.flat.cool),
    stroke(
      'M-30-50q6 8 14 3M-26-28q7 8 15 2M-20-6q7 8 15 2M-6-20q7 7 14 1M-24-72q5 6 11 2',
      pen.thin,
      pen.vein,
    ),
  ];
}

export const swallow: Motif = (pen) => [
  backdrop(pen),
  branch(
    pen,
    [
      [30, 160],
      [-60, 150],
      [-140, 96],
    ],
    8,
    40,
  ),
  stamp(
    [
      { x: -62, y: 146 },
      { x: -8, y: 160, scale: 0.7, turn: 30 },
    ],
    blossom(pen, 32),
  ),
  place(
    { y: 8, turn: pen.random.between(-8, 8) },
    place({ x: -52, y: -14, turn: -42, scale: 0.84 }, wing(pen)),
    path('M-126-14-156-4-124 2Z', pen.flat.gold),
    path(BODY, pen.flat.cool),
    path(BELLY, pen.paper),
    path(THROAT, pen.flat.main),
    stroke('M62 68Q100 90 140 95M60 76Q84 112 112 142', pen.thin, pen.vein),
    stroke('M-62 38q6 8 14 7M-40 52q7 7 15 5M-14 63q8 6 16 4', pen.thin),
    place({ x: -4, y: 8, turn: 14 }, wing(pen)),
    circle([-104, -19], 7, pen.paper, { 'stroke-width': pen.thin }),
    circle([-105, -19], 2.4, pen.line),
  ),
];
