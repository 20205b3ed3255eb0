/*
 * Draws a large crescent hung with pendants and flowers, under an arc of seven small moon phases.
 * The phases are placed by angle but stay upright, and their `age` sets both the position and the
 * lit shape. Rose or peony heads from the sibling motifs are reused at half size.
 */
import { times } from '../../seed/lists';
import { blossom, branch } from '../drawing/foliage';
import { disc, polar, steps } from '../drawing/geometry';
import { crescent, pendant, SPARKLE } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, clip, dots, dotted, path, place, ring, stamp, stroke, type Markup } from '../drawing/svg';
import { peonyHead } from './peony';
import { roseHead } from './rose';

/** `age` runs from -1 (a thin waxing moon) through 0 (full) to 1. */
function phase(pen: Pen, age: number): Markup {
  // Width of the inner edge of the lit part: 17 at age 0 closes the full disc, and at age 1 it is
  // 17 * (1 - 1.7) = -11.9. The sign picks the sweep, so a positive value adds to the lit half and
  // a negative one cuts a crescent out of it.
  const bulge = 17 * (1 - 1.7 * Math.abs(age));
  const lit = `M0-17A17 17 0 0 1 0 17A${Math.abs(bulge)} 17 0 0 ${bulge > 0 ? 1 : 0} 0-17Z`;
  return [
    circle([0, 0], 17, pen.line),
    place({ flip: age > 0 }, path(lit, pen.flat.gold, { 'stroke-width': pen.thin })),
  ];
}

export const moon: Motif = (pen) => {
  const { random } = pen;
  // Squaring the random value crowds the craters towards the outer radius of 118. The angles leave
  // out 40 to 150 degrees, roughly the open side, and the clip drops what still falls outside the
  // crescent.
  const craters = times(420, () => polar(118 - 62 * random.between(0, 1) ** 2, random.between(150, 400)));
  return [
    dotted(disc(172), 2.4, 7),
    steps(7, -1, 1, (age) => {
      const [x, y] = polar(172, age * 66);
      return place({ x, y }, phase(pen, age));
    }),
    stroke(disc(136), pen.thin * 0.8),
    [-56, 0, 56].map((x) => pendant(pen, [x, 110], x ? 52 : 76)),
    place(
      { turn: -24 },
      path(crescent(120), pen.shaded.gold),
      clip(crescent(120), dots(craters, 1.6), dotted(disc(110), 3.4, 9)),
    ),
    place(
      { x: 28, y: -26 },
      ring(16, 0, stroke('M0-34V-50', pen.thin)),
      place({ scale: 2.8 }, path(SPARKLE, pen.flat.gold, { 'stroke-width': pen.thin / 2 })),
    ),
    branch(
      pen,
      [
        [0, 90],
        [76, 76],
        [128, 16],
      ],
      7,
      40,
    ),
    branch(
      pen,
      [
        [-30, 86],
        [-96, 70],
        [-140, 22],
      ],
      6,
      38,
    ),
    stamp(
      [
        { x: 44, y: 94 },
        { x: -86, y: 62, scale: 0.8, turn: 20 },
      ],
      blossom(pen, 28),
    ),
    place(
      { x: -24, y: 82, scale: 0.5 },
      random.pick([roseHead, peonyHead])({ ...pen, bold: pen.bold * 1.6, thin: pen.thin * 1.4 }),
    ),
  ];
};
