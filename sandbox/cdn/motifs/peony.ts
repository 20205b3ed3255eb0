/*
 * Draws a peony in full bloom over branches and leaves. The bloom is built from fans of ruffled
 * petals, painted from the longest to the shortest, then a tuft of anthers and a few low petals in
 * front. It is exported on its own, centred on the origin, so other motifs can place it at their
 * own scale.
 */
import { times } from '../../seed/lists';
import { branch, blossom, leaf, shading } from '../drawing/foliage';
import { polar, steps } from '../drawing/geometry';
import { backdrop } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { dots, path, place, stamp, stroke, type Markup } from '../drawing/svg';

function ruffledPetal(pen: Pen, length: number): Markup {
  const rim = steps(6, -31, 31, (angle, index) => {
    // Reach falls off towards the sides: 0.96 of the length at the middle, about 0.76 at 31
    // degrees, give or take 0.04.
    const reach = length * (0.96 - (angle / 70) ** 2 + pen.random.between(-0.04, 0.04));
    // The first curve rises from the petal's foot. Later ones put their control point beyond the
    // rim and about halfway back to the previous point, which makes the bulges.
    return index === 0
      ? `Q${polar(length * 0.55, -52).join()} ${polar(reach, angle).join()}`
      : `Q${polar(reach * pen.random.between(1.1, 1.2), angle - 6).join()} ${polar(reach, angle).join()}`;
  });
  return [
    path(`M0 0${rim.join('')}Q${polar(length * 0.55, 52).join()} 0 0Z`, pen.tucked),
    shading(pen, length * 1.1, length * 0.42),
  ];
}

/** A full bloom, about 125 in radius. */
export function peonyHead(pen: Pen): Markup {
  // One petal is generated for a fan and stamped repeatedly; alternate flips and small scale
  // changes hide the repetition. The back fan stops at 315 because 360 would land on its first
  // petal.
  const fan = (count: number, from: number, to: number, length: number, y: number) =>
    stamp(
      steps(count, from, to, (turn, index) => ({
        y,
        turn,
        flip: index % 2 === 0,
        scale: pen.random.between(0.92, 1.06),
      })),
      ruffledPetal(pen, length),
    );
  const anthers = times(22, (index) => polar(pen.random.between(14, 30), index * 9 - 95, [0, 0]));
  return [
    fan(8, 0, 315, 122, 0),
    fan(7, 22, 330, 96, 2),
    fan(5, -84, 84, 78, 6),
    fan(4, -58, 58, 56, 6),
    stroke(anthers.map((tip) => `M0 8L${tip.join()}`).join(''), pen.thin * 0.7),
    dots(anthers, 6.5),
    dots(anthers, 4, pen.flat.gold),
    stamp(
      [-62, 62, -24, 26].map((turn) => ({ y: 46, turn, flip: turn > 0 })),
      ruffledPetal(pen, 54),
    ),
  ];
}

export const peony: Motif = (pen) => [
  backdrop(pen),
  branch(
    pen,
    [
      [0, 40],
      [-60, 130],
      [-128, 168],
    ],
    7,
    40,
  ),
  branch(
    pen,
    [
      [10, -40],
      [70, -130],
      [128, -166],
    ],
    7,
    40,
  ),
  stamp(
    [-52, 92, 158, 250].map((angle) => {
      // Leaf clusters start 84 from the centre, inside the bloom, so their feet are hidden when it
      // is painted over them.
      const [x, y] = polar(84, angle);
      return { x, y, turn: angle + pen.random.between(-10, 10) };
    }),
    stamp([{ turn: -34, scale: 0.8 }, { turn: 34, scale: 0.8 }, {}], leaf(pen, 104, 22)),
  ),
  place({ turn: pen.random.between(-22, 10), scale: 1.08 }, peonyHead(pen)),
  stamp(
    [
      { x: 128, y: 112 },
      { x: -58, y: -158, scale: 0.75 },
    ],
    blossom(pen, 26),
  ),
];
