/*
 * Draws a tied bunch of leafy branches, buds, berries and flowers. The stems start at one knot and
 * run to slightly jittered tips, so the bunch holds together whatever the random offsets are. It
 * is painted from back to front, and the cut ends, bow and knot come last to cover the place where
 * the stems meet.
 */
import { blossom, branch, rounded } from '../drawing/foliage';
import { polar, spine, steps, type Point } from '../drawing/geometry';
import { backdrop } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, mirror, path, place, stamp, stroke, type Markup } from '../drawing/svg';

/**
 * The cut ends and the bow repeat 0 128 in their path text, so moving the knot means changing them
 * too.
 */
const KNOT: Point = [0, 128];

/** Every stem passes through the knot that ties the bunch. */
const stemTo = ([x, y]: Point): Point[] => [KNOT, [x * 0.34, (KNOT[1] + y) / 2], [x, y]];

function spike(pen: Pen, tip: Point): Markup {
  const stem = spine(stemTo(tip));
  // Pairs run from the tip down over the top 38 percent of the stem, growing from 0.6 to 0.6 + 8 *
  // 0.06 = 1.08.
  const buds = steps(9, 1, 0.62, (along, index) =>
    [-36, 36].map((turn) => ({ ...stem.at(along, turn), scale: 0.6 + index * 0.06 })),
  );
  return [
    path(stem.line()),
    stamp(buds.flat(), path(rounded(22, 6), pen.shaded.cool, { 'stroke-width': pen.thin * 1.3 })),
  ];
}

function berries(pen: Pen, tip: Point): Markup {
  // A third of the tip's x is added to the angle, so a cluster at x = 92 leans about 31 degrees
  // outwards.
  const fruit = steps(5, -70, 70, (angle) => polar(pen.random.between(20, 32), angle + tip[0] / 3, tip));
  return [
    stroke(
      spine(stemTo(tip)).line() + fruit.map((berry) => `M${tip.join()}L${berry.join()}`).join(''),
      pen.thin,
    ),
    fruit.map((berry) => circle(berry, 5.5, pen.flat.gold, { 'stroke-width': pen.thin })),
  ];
}

export const sprig: Motif = (pen) => {
  const near = (x: number, y: number): Point => [
    x + pen.random.between(-12, 12),
    y + pen.random.between(-12, 12),
  ];
  // The x position doubles as the turn in degrees, which tilts flowers away from the middle.
  const flower = ([x, y]: Point, radius: number, petals: number) => [
    path(spine(stemTo([x, y])).line()),
    place({ x, y, turn: x }, blossom(pen, radius, petals)),
  ];
  return [
    backdrop(pen),
    branch(pen, stemTo(near(-126, -34)), 9, 50),
    branch(pen, stemTo(near(124, -14)), 8, 50),
    spike(pen, near(-62, -170)),
    spike(pen, near(12, -186)),
    berries(pen, near(92, -124)),
    berries(pen, near(-108, -108)),
    flower(near(42, -78), 50, 13),
    flower(near(-44, -34), 44, pen.random.pick([5, 6, 12])),
    flower(near(30, 26), 30, 5),
    path('M0 128-20 196M0 128-4 204M0 128l12 72M0 128l26 60'),
    mirror(
      path('M0 128C20 104 48 112 40 130S12 134 0 128', pen.flat.main),
      stroke('M0 128C20 140 26 160 46 166', pen.thin),
    ),
    circle(KNOT, 5, pen.flat.main),
  ];
};
