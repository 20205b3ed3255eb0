/*
 * Draws a feather with split vanes and a flight of birds beside it. Positions on the feather are
 * given as a fraction along the quill, 0 at the foot and 1 at the tip, plus an offset to one side.
 * Barbs are built from those positions, tufts from barbs, and a vane from four tufts. The quill is
 * painted after both vanes to cover the barb roots.
 */
import { cycle } from '../../seed/lists';
import { lerp, polyline, spine, steps } from '../drawing/geometry';
import { backdrop } from '../drawing/ornaments';
import type { Hue, Motif, Pen } from '../drawing/pen';
import { NO_LINE, path, stamp, stroke, type Markup } from '../drawing/svg';

const QUILL = spine([
  [-92, 192],
  [-62, 92],
  [-24, -10],
  [20, -104],
  [66, -186],
]);
const BIRD = 'M0 0C-6-10-16-13-26-10C-16-8-9-2-4 6L-8 13 2 8C8 0 16-8 26-16C14-16 5-9 0 0Z';
const VANE_START = 0.2;
const SWEEP = 0.11;

/**
 * Widest, at 66, near along = 0.47. Below 0.08 the fractional power of a negative number gives
 * NaN; callers stay clear because the smallest reach is 0.2 + 0.11 = 0.31.
 */
const halfWidth = (along: number) =>
  66 * Math.sin(Math.min(1, (along - 0.08) / 0.92) ** 0.8 * Math.PI) ** 0.95;

/** Barbs leave the quill at `along` and sweep towards its tip. */
const barb = (along: number, side: number) =>
  steps(6, 0, 1, (out) => {
    // The last tuft ends at 0.93 - 0.026 = 0.904, so its reach is capped at 1, where the width is
    // practically zero and the vane closes on the tip.
    const reach = Math.min(1, along + SWEEP);
    return QUILL.beside(lerp(along, reach, out ** 1.5), side * halfWidth(reach) * out);
  });

/**
 * The outline runs out along the lower barb, up the barb tips, back in along the upper barb and
 * down to the quill. The extra 0.02 stays inside the 0.026 gap left before the next tuft.
 */
function tuft(pen: Pen, from: number, to: number, side: number, hue: Hue): Markup {
  const rim = steps(8, from, to, (along) => barb(along, side).slice(-1)).flat();
  const outline = [...barb(from, side), ...rim, ...barb(to, side).reverse(), QUILL.beside(to + 0.02, 0)];
  const barbs = steps(9, from, to, (along) => polyline(barb(along, side)));
  return [
    path(`${polyline(outline)}Z`, pen.shaded[hue]),
    stroke(barbs.join(''), pen.thin * 0.6, hue === 'cool' ? pen.vein : undefined),
  ];
}

export const feather: Motif = (pen) => {
  const vane = (side: number) => {
    // The random ranges do not overlap, so the splits stay in rising order. They are drawn anew
    // for the other side, which keeps the two vanes from matching.
    const splits = [
      VANE_START,
      pen.random.between(0.33, 0.42),
      pen.random.between(0.5, 0.58),
      pen.random.between(0.66, 0.74),
    ];
    return splits.map((from, index) =>
      tuft(
        pen,
        from,
        (splits[index + 1] ?? 0.93) - 0.026,
        side,
        cycle<Hue>(['gold', 'main', 'main', 'cool'], index),
      ),
    );
  };
  const birds = steps(5, 0, 1, (far) => ({
    x: lerp(90, 146, far) + pen.random.between(-20, 20),
    y: lerp(50, -150, far),
    turn: pen.random.between(-30, 10),
    scale: lerp(1.1, 0.55, far),
  }));
  return [
    backdrop(pen),
    vane(-1),
    vane(1),
    stroke(
      'M-70 120C-92 112-100 96-116 98M-72 128C-92 126-98 116-108 120M-68 122C-48 120-36 108-22 114M-71 132C-56 134-48 126-38 132',
      pen.thin,
    ),
    path(
      QUILL.band((along) => 4.5 * (1 - along)),
      pen.paper,
      { 'stroke-width': pen.thin * 1.3 },
    ),
    stamp(birds, path(BIRD, pen.line, NO_LINE)),
  ];
};
