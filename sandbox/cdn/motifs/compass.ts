/*
 * Draws a compass rose on a round dial, over either a mirrored pair of branches or a sparkling
 * geometric ground. Dial, points and letters share one random tilt, while the ground behind them
 * stays level.
 */
import { branch } from '../drawing/foliage';
import { disc, polar, polygon } from '../drawing/geometry';
import { sparkles } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, dotted, mirror, path, place, ring, stroke, text, type Markup } from '../drawing/svg';

/**
 * Two triangles share the edge from the centre to the tip, one filled and one in line ink, which
 * makes the point look faceted.
 */
const point = (pen: Pen, length: number, width: number, fill: string): Markup => [
  path(`M0 0L${-width} ${-width}L0 ${-length}Z`, fill, { 'stroke-width': pen.thin * 1.4 }),
  path(`M0 0L${width} ${-width}L0 ${-length}Z`, pen.line, { 'stroke-width': pen.thin * 1.4 }),
];

/**
 * The 24 groups hold three ticks about 5 degrees apart, giving 72 even marks. Points go from short
 * to long, so the four main ones end on top.
 */
export const compass: Motif = (pen) => [
  pen.random.chance(0.5)
    ? mirror(
        branch(
          pen,
          [
            [30, 162],
            [100, 136],
            [152, 76],
          ],
          9,
          38,
        ),
      )
    : [sparkles(pen), stroke(polygon(4, 190, 45) + disc(150), pen.thin), dotted(disc(160), 2.4, 8)],
  place(
    { turn: pen.random.between(-14, 14) },
    circle([0, 0], 132, pen.shaded.gold),
    circle([0, 0], 120, pen.paper, { 'stroke-width': pen.thin }),
    ring(24, 0, stroke('M0-120v14M10.5-119.5l-.6 7M-10.5-119.5l.6 7', pen.thin)),
    circle([0, 0], 98, pen.shaded.cool),
    dotted(disc(89), 2.6, 8, pen.vein),
    stroke(disc(60), pen.thin, pen.vein),
    ring(8, 22.5, point(pen, 82, 11, pen.paper)),
    ring(4, 45, point(pen, 116, 17, pen.flat.gold)),
    ring(4, 0, point(pen, 170, 22, pen.flat.main)),
    circle([0, 0], 15, pen.flat.gold),
    circle([0, 0], 5, pen.line),
    ['N', 'E', 'S', 'W'].map((letter, index) => text(letter, polar(190, index * 90, [0, 9]), 25, pen.line)),
  ),
];
