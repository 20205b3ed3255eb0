/*
 * Draws a lotus with hanging ornaments below, a crescent above and sometimes a fan of rays behind.
 * The flower is a separate export with its base at the origin, so a caller can place it freely.
 * Here it shares a group with the rays and pendants and is painted after them, which hides their
 * inner ends.
 */
import { petal, pointed } from '../drawing/foliage';
import { steps } from '../drawing/geometry';
import { crescent, pendant, sparkles } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, dots, dotted, mirror, path, place, stamp, stroke, type Markup } from '../drawing/svg';

const SIDE_PETAL = 'M0 0C-34-30-40-84-14-116C-6-126 4-134 16-146C18-120 44-84 36-46C32-26 18-8 0 0Z';

/**
 * An open line that starts at the top and winds downwards in narrowing curves; the caller puts two
 * dots below its end at y = 84.
 */
const UNALOME = 'M0 0C0 10 16 12 16 20S-18 26-18 18S14 30 14 42S-14 50-14 42S0 46 0 66V84';

/**
 * Petals go from back to front: leaves, gold petals, then mirrored pairs from the flattest (88
 * degrees) to the steepest (30), and last the upright centre.
 */
export function lotusHead(pen: Pen): Markup {
  const side = (turn: number, scale: number) =>
    mirror(
      place(
        { turn, scale },
        path(SIDE_PETAL, pen.shaded.main),
        stroke('M0 0C-16-40-16-80 4-116M0 0C4-36 0-66 6-90M0 0C18-26 24-52 20-76', pen.thin * 0.7),
      ),
    );
  return [
    stamp([{ turn: 122 }, { turn: -122 }, { turn: 180, scale: 0.5 }], petal(pen, 92, 24, 'leaf')),
    stamp(
      [-18, 18, -50, 50].map((turn) => ({ turn })),
      petal(pen, 158, 30, 'gold'),
    ),
    side(88, 1.04),
    side(60, 1.06),
    side(30, 1.04),
    petal(pen, 166, 44),
    path(pointed(84, 19), pen.paper, { 'stroke-width': pen.thin }),
    path(pointed(56, 9), pen.line),
  ];
}

/**
 * A failed chance passes `false` to `place` instead of the rays. The 25 rays from -72 to 72 stand
 * 6 degrees apart, the odd ones shortened to 0.94.
 */
export const lotus: Motif = (pen) => [
  sparkles(pen),
  place(
    { y: 44 },
    pen.random.chance(0.6) &&
      stamp(
        steps(25, -72, 72, (turn, index) => ({ turn, scale: index % 2 ? 0.94 : 1 })),
        stroke('M0-150V-192', pen.thin),
        dots([[0, -199]], 3),
      ),
    mirror(
      dotted('M0 50Q44 92 82 48Q128 64 150 0', 3, 7),
      pendant(pen, [82, 50], 48),
      pendant(pen, [44, 74], 40),
    ),
    place(
      { y: 46 },
      path(UNALOME),
      dots(
        [
          [0, 94],
          [0, 104],
        ],
        4.5,
      ),
    ),
    lotusHead(pen),
    circle([0, 0], 7, pen.flat.gold),
  ),
  place({ y: -180, turn: -90 }, path(crescent(19), pen.flat.gold)),
];
