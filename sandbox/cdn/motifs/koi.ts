/*
 * Draws a koi curving over a round pool, with blossoms on top. The body is a spine from head to
 * tail, and `halfWidth` gives its breadth for both the outline and the scales, so the two change
 * together. Fins are painted before the body, which hides their roots; the scales are clipped to
 * the outline, and the head goes on last to cover the front end.
 */
import { blossom } from '../drawing/foliage';
import { disc, polar, spine, steps } from '../drawing/geometry';
import type { Motif, Pen } from '../drawing/pen';
import { circle, clip, dotted, mirror, path, place, stamp, stroke, type Markup } from '../drawing/svg';

const BODY = spine([
  [-28, -96],
  [26, -54],
  [44, 4],
  [22, 62],
  [-22, 96],
]);

/**
 * Drawn nose up with the neck near y = 6. Its half width of 37 there has to agree with
 * `halfWidth(0.03)`, about 36.4, where the head is placed.
 */
const HEAD = 'M-37 6C-40-24-28-58-13-70Q0-78 13-70C28-58 40-24 37 6Q20-2 0 10Q-20-2-37 6Z';
const FIN = 'M0 0C-22-20-26-56-6-88C0-74 10-76 14-62C24-60 22-48 28-40C28-24 14-8 0 0Z';
const FIN_RAYS = 'M0 0Q-14-40-6-72M0 0Q0-36 8-60M0 0Q12-22 19-42';

/**
 * Peaks at 9 + 28 = 37 for along = 0.14 and narrows to about 9 at the tail, staying positive all
 * the way.
 */
const halfWidth = (along: number) => 9 + 28 * Math.cos((along - 0.14) * 1.83);

const fin = (pen: Pen): Markup => [path(FIN, pen.shaded.gold), stroke(FIN_RAYS, pen.thin)];

/**
 * Rows run from tail to head, so a later row overlaps the one nearer the tail. Alternate rows
 * shift by a quarter of the half width, half the spacing between scales, which staggers them like
 * bricks. The outermost scales pass the body edge and rely on the caller's clip.
 */
function scales(pen: Pen): Markup {
  const rows = steps(15, 1, 0, (along, row) =>
    steps(5, -1, 1, (across) => ({
      ...BODY.at(along, 180, (across + (row % 2 ? 0.125 : -0.125)) * halfWidth(along)),
      scale: 0.5 + halfWidth(along) / 50,
    })),
  );
  return stamp(rows.flat(), path('M-8 8V2C-8-11 8-11 8 2V8', pen.shaded.main, { 'stroke-width': pen.thin }));
}

function water(pen: Pen): Markup {
  // The starts lie 130, 120 and 110 degrees apart and an arc spans at most 110, so arcs on one
  // radius do not overlap. Spans below 180 are also what the zero large-arc flag needs.
  const ripple = (radius: number, from: number) =>
    `M${polar(radius, from).join()}A${radius} ${radius} 0 0 1 ${polar(radius, from + pen.random.between(50, 110)).join()}`;
  return [
    circle([0, 0], 158, pen.shaded.cool, { 'stroke-width': pen.thin }),
    stroke(
      steps(9, 52, 148, (radius) =>
        [0, 130, 250].map((from) => ripple(radius, from + radius * 2)).join(''),
      ).join(''),
      pen.thin,
      pen.vein,
    ),
    dotted(disc(168), 2.6, 8),
  ];
}

export const koi: Motif = (pen) => {
  // The same outline is filled, used as the clip and stroked again, since the scales paint over
  // the inner part of its line. The gold back fin has width only between along = 0.18 and about
  // 0.78, because the negative part of the sine is cut to zero.
  const outline = BODY.band(halfWidth);
  return [
    water(pen),
    place(
      { x: 12, turn: pen.random.between(-6, 24), scale: 1.08 },
      stamp(
        [
          { ...BODY.at(0.04, 58, 30) },
          { ...BODY.at(0.04, -58, -30), flip: true },
          { ...BODY.at(0.55, 36, 22), scale: 0.55 },
          { ...BODY.at(0.55, -40, -22), scale: 0.6, flip: true },
          { ...BODY.at(0.96, 36), scale: 1.3 },
          { ...BODY.at(0.96, -14), scale: 1.2, flip: true },
        ],
        fin(pen),
      ),
      path(outline, pen.flat.main),
      clip(outline, scales(pen)),
      path(outline),
      path(
        BODY.band((along) => Math.max(0, 5 * Math.sin((along - 0.18) * 5.2)) * Number(along > 0.18)),
        pen.flat.gold,
        { 'stroke-width': pen.thin },
      ),
      place(
        BODY.at(0.03, 180),
        path(HEAD, pen.paper),
        path('M-14-16C-24-36-6-58 8-50S22-26 12-14S-8-6-14-16Z', pen.flat.main, { 'stroke-width': pen.thin }),
        mirror(
          circle([27, -36], 6.5, pen.flat.gold),
          circle([28, -37], 2, pen.line),
          stroke('M13-68C30-84 36-58 54-70M34-12Q22-10 18-2M0-68Q6-68 10-64', pen.thin * 1.3),
        ),
      ),
    ),
    stamp(
      [
        { x: -128, y: 24 },
        { x: -152, y: -28, scale: 0.62, turn: 30 },
        { x: 124, y: 122, turn: 20, scale: 0.9 },
        { x: 112, y: -138, scale: 0.7 },
      ],
      blossom(pen, 30),
    ),
  ];
};
