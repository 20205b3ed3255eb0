/*
 * Draws a butterfly as a right half that `mirror` repeats on the left, with body and head laid
 * over the seam. Both wings come from `wing`, which takes an outline, a hue, a fan of cells and a
 * row of spots. The hind wing is drawn first so that the forewing overlaps it.
 */
import { rounded, shading } from '../drawing/foliage';
import { steps } from '../drawing/geometry';
import { backdrop } from '../drawing/ornaments';
import type { Hue, Motif, Pen } from '../drawing/pen';
import { circle, clip, dots, dotted, mirror, path, place, stroke, type Markup } from '../drawing/svg';

const FOREWING = 'M4-10C30-80 110-140 168-132C190-124 176-88 162-62C154-40 152-14 130-2C90 10 40 6 4 0Z';
const HINDWING =
  'M4 0C50-6 110-4 132 22C144 44 132 60 124 70C124 88 110 96 100 104C104 126 116 144 108 156C92 156 90 128 78 116C30 124 10 60 4 0Z';

/**
 * The turn is in degrees about the wing root, where 86 points almost straight out to the right.
 */
type Cell = readonly [turn: number, length: number];

/**
 * The outline is first filled with line ink, so gaps between the cells read as dark veins. Cells
 * may overrun the edge because they are clipped, and the last pass redraws the edge over them.
 */
function wing(pen: Pen, outline: string, hue: Hue, cells: readonly Cell[], spots: string): Markup {
  // Width follows length: the cell [164, 88] is 88 * 0.125 = 11 wide.
  const cell = ([turn, length]: Cell) =>
    place(
      { x: 4, y: -2, turn },
      path(rounded(length, length * 0.125), pen.shaded[hue], { 'stroke-width': pen.thin * 1.5 }),
      shading(pen, length * 0.8, 8),
    );
  return [
    path(outline, pen.line),
    clip(outline, cells.map(cell)),
    dotted(spots, 5, 11, pen.paper),
    path(outline),
  ];
}

export const butterfly: Motif = (pen) => {
  // Main fills two of the three entries. Blackwork takes gold without a random draw.
  const hue = pen.style === 'blackwork' ? 'gold' : pen.random.pick<Hue>(['main', 'main', 'cool']);
  return [
    backdrop(pen),
    place(
      { turn: pen.random.between(-16, 16), scale: 1.04 },
      mirror(
        wing(
          pen,
          HINDWING,
          'gold',
          [
            [164, 88],
            [149, 116],
            [133, 122],
            [117, 120],
            [101, 110],
          ],
          'M124 26C130 50 112 84 88 104L103 148',
        ),
        wing(
          pen,
          FOREWING,
          hue,
          [
            [86, 126],
            [74, 138],
            [62, 156],
            [50, 172],
          ],
          'M150-123C182-126 160-84 152-62S144-22 130-12',
        ),
        path('M2-40C8-76 22-104 44-114'),
        dots([[46, -115]], 7),
      ),
      path('M0-32C14-28 12 0 7 10C11 40 6 70 0 80C-6 70-11 40-7 10C-12 0-14-28 0-32Z', pen.line, {
        stroke: pen.paper,
        'stroke-width': 1,
      }),
      stroke(steps(6, 14, 60, (y) => `M-5 ${y}q5 3 10 0`).join(''), pen.thin, pen.paper),
      circle([0, -38], 8, pen.line),
    ),
  ];
};
