/*
 * Draws a moth with mirrored wings, a striped abdomen and a crescent above its head. A wing is an
 * outline filled with a flat or shaded colour, with its markings clipped inside, so those can be
 * plain circles and long rays. The hind wing and its eyespot go before the forewing, and the body
 * comes last to cover the wing roots.
 */
import { times } from '../../seed/lists';
import { leaf } from '../drawing/foliage';
import { disc, polar, steps } from '../drawing/geometry';
import { backdrop, crescent, pendant } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, clip, dots, dotted, mirror, path, place, stroke, type Markup } from '../drawing/svg';

const FOREWING = 'M8-34C60-72 140-84 192-58C190-20 160 22 122 30C80 30 36 10 8-6Z';
const HINDWING =
  'M8-6C60 0 112 16 126 44C122 76 96 92 78 104C70 126 78 150 62 168C46 150 50 120 36 96C20 70 10 36 8-6Z';
const ABDOMEN = 'M-15-4C-20 30-10 72 0 88C10 72 20 30 15-4Z';

function wing(pen: Pen, outline: string, fill: string, rim: number): Markup {
  const veins = steps(20, 66, 176, (angle) => `M0-20L${polar(220, angle).join()}`);
  // Distances run from 20 to 90, and the power of 1.5 gathers the dust near the body.
  const dust = times(150, () =>
    polar(20 + 70 * pen.random.between(0, 1) ** 1.5, pen.random.between(50, 175), [0, -16]),
  );
  return [
    path(outline, fill),
    clip(
      outline,
      stroke(veins.join(''), pen.thin * 0.6),
      dots(dust, 1.5),
      stroke(disc(rim), 17),
      dotted(disc(rim), 5, 11, pen.paper),
      stroke(disc(rim - 15) + disc(rim + 15), pen.thin),
    ),
    path(outline),
  ];
}

const eyespot = (pen: Pen, x: number, y: number, scale: number) =>
  place(
    { x, y, scale },
    circle([0, 0], 21, pen.paper),
    circle([0, 0], 15, pen.line),
    place({ turn: -30 }, path(crescent(11), pen.flat.gold, { stroke: 'none' })),
  );

export const moth: Motif = (pen) => [
  backdrop(pen),
  place({ y: -136, turn: -90 }, path(crescent(34), pen.shaded.gold)),
  pendant(pen, [0, 96], 66),
  mirror(
    wing(pen, HINDWING, pen.shaded.main, 112),
    eyespot(pen, 58, 52, 0.7),
    wing(pen, FOREWING, pen.shaded.gold, 156),
    eyespot(pen, 96, -26, 1),
    place({ x: 4, y: -50, turn: 36 }, leaf(pen, 62, 10)),
  ),
  path(ABDOMEN, pen.flat.gold),
  clip(ABDOMEN, stroke(steps(6, 14, 74, (y) => `M-20 ${y - 4}Q0 ${y + 8} 20 ${y - 4}`).join(''), 5)),
  path('M0-46C22-44 24-12 16 4L8 0 0 10-8 0-16 4C-24-12-22-44 0-46Z', pen.shaded.main),
  circle([0, -48], 10, pen.line),
];
