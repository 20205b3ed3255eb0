/*
 * Draws a rose on a thorned stem with leaves and a branch. The head is four whorls of the same
 * petal, painted from large to small and closed by a spiral heart. It is centred on the origin and
 * exported for other motifs to reuse.
 */
import { branch, leaf, shading } from '../drawing/foliage';
import type { Motif, Pen } from '../drawing/pen';
import { backdrop } from '../drawing/ornaments';
import { circle, path, place, ring, stamp, stroke, type Markup } from '../drawing/svg';

/**
 * Left open at (62, -58), because both shapes below continue from that point; an edit has to keep
 * its two ends.
 */
const RIM = 'M-62-58C-72-80-48-96-26-94C-14-94-8-100 0-105C8-99 16-95 28-95C50-95 72-80 62-58';
const PETAL = `${RIM}C52-34 24-8 0 0C-24-8-52-34-62-58Z`;
const CURLED_LIP = `${RIM}C56-76 40-82 24-81C12-80 6-84 0-88C-8-83-14-80-26-81C-42-82-56-74-62-58Z`;
const HEART = 'M-2 2C-9-2-4-11 4-9C15-5 12 10 0 12C-14 13-20-2-13-13';

/** Seen from above, about 105 in radius. */
export function roseHead(pen: Pen): Markup {
  // Line widths are divided by the scale so that small whorls keep the same line weight. The shift
  // lifts inner whorls slightly, by 0.67 * 14 = 9.38 for the smallest, close to the heart at -10.
  // Shading is limited to the two largest.
  const whorl = (scale: number, count: number, turn: number) =>
    place(
      { scale, y: (scale - 1) * 14 },
      ring(
        count,
        turn,
        path(PETAL, pen.tucked, { 'stroke-width': pen.bold / scale }),
        scale > 0.6 && shading(pen, 108, 50),
        path(CURLED_LIP, pen.style === 'oldSchool' ? '#f7a58a' : pen.paper, {
          'stroke-width': pen.thin / scale,
        }),
      ),
    );
  return [
    whorl(1, 5, 0),
    whorl(0.72, 4, 40),
    whorl(0.5, 3, 4),
    whorl(0.33, 3, 64),
    place({ y: -10 }, circle([0, 0], 19, pen.shaded.main), path(HEART)),
  ];
}

export const rose: Motif = (pen) => {
  // Starts at y = 40, beneath the head, which is painted last and hides the join.
  const stem = 'M0 40C-12 100 14 140-6 200';
  return [
    backdrop(pen),
    stroke(stem, pen.bold + 4),
    path('M-2 104l-17-4 18 16zM2 168l16-2-18 13z', pen.line),
    branch(
      pen,
      [
        [20, -40],
        [90, -110],
        [128, -160],
      ],
      6,
      36,
    ),
    stamp(
      [
        { x: -50, y: -80, turn: -48 },
        { x: -60, y: -10, turn: -112 },
        { x: 60, y: -20, turn: 104 },
        { x: 2, y: 146, turn: 62, scale: 0.82 },
        { x: 0, y: 160, turn: -66, scale: 0.66 },
      ],
      leaf(pen, 112, 34),
    ),
    place({ y: -42, turn: pen.random.between(-20, 20), scale: 1.06 }, roseHead(pen)),
  ];
};
