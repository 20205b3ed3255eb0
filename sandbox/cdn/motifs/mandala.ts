/*
 * Draws a mandala as five rings of petals around a small flower. Rings are painted from the
 * largest radius inwards, so a smaller ring covers the petal feet of the one before it. Shape,
 * core colour and beading are drawn once for a ring, not for a petal, which keeps the figure
 * symmetrical.
 */
import { cycle } from '../../seed/lists';
import { pointed, rounded, shading } from '../drawing/foliage';
import { disc } from '../drawing/geometry';
import type { Hue, Motif, Pen } from '../drawing/pen';
import { circle, dots, dotted, path, place, ring, stroke, type Markup } from '../drawing/svg';

const RADII = [196, 158, 118, 84, 54];

/**
 * The shift by `length - radius` puts the petal tips on the radius: for 196 the length is 109.76,
 * the foot lies at 86.24 and the tip at 196. Width shrinks as the count grows.
 */
function layer(pen: Pen, radius: number, hue: Hue, count: number, turn: number): Markup {
  const length = radius * 0.56;
  const width = (radius * 2.5) / count;
  const shape = pen.random.chance(0.7) ? pointed : rounded;
  const core = pen.random.pick([pen.line, pen.paper, pen.flat.gold]);
  const petal = place(
    { y: length - radius },
    path(shape(length, width), pen.paper),
    path(shape(length * 0.87, width * 0.76), pen.shaded[hue], { 'stroke-width': pen.thin }),
    shading(pen, length * 0.87, width * 0.7),
    place({ y: -length * 0.3 }, path(shape(length * 0.34, width * 0.24), core, { 'stroke-width': pen.thin })),
  );
  const beaded = pen.random.chance(0.5);
  return [
    beaded && [
      circle([0, 0], radius * 0.9, pen.paper, { 'stroke-width': pen.thin }),
      dotted(disc(radius * 0.86), 3, 7),
    ],
    ring(count, turn, petal),
  ];
}

export const mandala: Motif = (pen) => {
  const count = pen.random.pick([12, 16, 10]);
  // Half the angle between petals: with 12 petals they are 30 degrees apart and this is 15, so the
  // second ring and the outer rays point into the gaps of the first.
  const half = 180 / count;
  return [
    ring(count, half, stroke('M0-150V-186', pen.thin), dots([[0, -193]], 5), dots([[0, -202]], 2.6)),
    RADII.map((radius, index) =>
      layer(
        pen,
        radius,
        cycle<Hue>(['main', 'cool', 'gold', 'main', 'leaf'], index),
        index < 3 ? count : 8,
        index % 2 ? half : 0,
      ),
    ),
    circle([0, 0], 22, pen.paper),
    ring(8, 0, path(rounded(19, 6), pen.flat.main, { 'stroke-width': pen.thin })),
    circle([0, 0], 4, pen.line),
  ];
};
