/*
 * Draws a snake winding through branches and flowers. The body is a spine from head to tail whose
 * breadth comes from `halfWidth`, and the skin is laid out in shares of that breadth, so the
 * pattern follows the curves and the taper. The skin is clipped to the body, and the outline is
 * stroked again over it. The head is added afterwards to cover the open front end.
 */
import { blossom, branch } from '../drawing/foliage';
import { spine, steps } from '../drawing/geometry';
import { backdrop } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { clip, dots, mirror, path, place, stamp, stroke, type Markup } from '../drawing/svg';
import { peonyHead } from './peony';

const BODY = spine([
  [-16, -138],
  [34, -134],
  [70, -104],
  [54, -64],
  [0, -50],
  [-58, -36],
  [-84, 4],
  [-56, 42],
  [4, 50],
  [56, 64],
  [68, 102],
  [34, 130],
  [-14, 138],
  [-40, 166],
  [-22, 200],
]);

/**
 * Drawn pointing up. The neck is 13 wide to either side, equal to `halfWidth(0)`, so head and body
 * join without a step.
 */
const HEAD = 'M-13 8C-27-4-25-22-17-36C-13-48-8-56 0-56S13-48 17-36C25-22 27-4 13 8Q0 14-13 8Z';

/**
 * Swells from 13 to 22 at the middle and tapers to zero from along = 0.6875, where (1 - along) *
 * 3.2 drops below 1. Past 1 the fractional power would give NaN; the lattice ends at 0.97 + 0.022
 * = 0.992.
 */
const halfWidth = (along: number) =>
  (13 + 9 * Math.sin(along * Math.PI)) * Math.min(1, (1 - along) * 3.2) ** 0.8;

function skin(pen: Pen): Markup {
  // A share of -1 is one edge of the body and 1 the other. The lattice covers -1 to 0.45, and the
  // belly plates take the rest.
  const across = (along: number, share: number) => BODY.beside(along, halfWidth(along) * share).join();
  const lattice = steps(
    84,
    0,
    0.97,
    (along) =>
      `M${across(along, -1)}L${across(along + 0.022, 0.45)}M${across(along + 0.022, -1)}L${across(along, 0.45)}`,
  );
  const plates = steps(96, 0, 0.98, (along) => `M${across(along, 0.45)}L${across(along, 1)}`);
  return [
    stroke(lattice.join(''), pen.thin * 0.8, pen.vein),
    path(BODY.band(halfWidth, 0.45, 1), pen.flat.gold, { 'stroke-width': pen.thin }),
    stroke(plates.join(''), pen.thin * 0.8),
  ];
}

export const snake: Motif = (pen) => {
  const outline = BODY.band(halfWidth);
  // The tongue is stroked before the head so that its root disappears under the snout. The peony's
  // bold line is widened because it is drawn at 0.54 scale.
  return [
    backdrop(pen),
    branch(
      pen,
      [
        [40, 0],
        [112, -30],
        [150, -92],
      ],
      6,
      46,
    ),
    branch(
      pen,
      [
        [-30, 90],
        [-106, 96],
        [-152, 52],
      ],
      6,
      44,
    ),
    place({ x: 72, y: -2, scale: 0.54, turn: 30 }, peonyHead({ ...pen, bold: pen.bold * 1.5 })),
    path(outline, pen.flat.leaf),
    clip(outline, skin(pen)),
    path(outline),
    place(
      BODY.at(0, 180),
      stroke(
        'M0-54C-4-66 4-70 0-80M0-80-7-94M0-80 7-93',
        pen.bold,
        pen.style === 'oldSchool' ? pen.flat.main : undefined,
      ),
      path(HEAD, pen.flat.leaf),
      stroke('M0-44 7-30 0-14-7-30ZM0-14 10-4 0 6-10-4Z', pen.thin, pen.vein),
      mirror(
        path('M11-37Q21-32 19-20Q10-25 11-37Z', pen.flat.gold, { 'stroke-width': pen.thin }),
        stroke('M14.5-32l1 7', 1.6),
        dots([[4, -49]], 2, pen.vein),
      ),
    ),
    stamp(
      [
        { x: -52, y: 96 },
        { x: -98, y: -66, scale: 0.7, turn: 30 },
      ],
      blossom(pen, 36),
    ),
  ];
};
