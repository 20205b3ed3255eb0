/*
 * Draws a breaking wave inside a round frame, with a sun and a hill behind it and rows of ringed
 * circles in front. Two curves carry the picture: flow gives the wave's body and the lines on it,
 * and CREST carries the foam along its top. The pieces are painted from back to front, and what
 * lies in the clip is cut off at the frame's circle.
 */
import { times } from '../../seed/lists';
import { disc, lerp, polar, spine, steps } from '../drawing/geometry';
import { sparkles } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import { circle, clip, dots, dotted, path, place, ring, stamp, stroke, type Markup } from '../drawing/svg';

/**
 * Runs from the wave's back to its lip. The foam band on it is 4 + 11 * sin(along * 2.8) wide: 4
 * at the back, 15 a little past the middle and 7.7 at the lip. As 2.8 is less than pi, the sine
 * never turns negative.
 */
const CREST = spine([
  [-150, 26],
  [-98, -58],
  [-30, -104],
  [40, -98],
  [78, -58],
  [80, -26],
]);
const FOAM_CLAW = 'M-9 8C-14-8-6-24 10-24C18-24 24-18 24-11C18-17 10-14 10-7C16-9 21-4 20 2C15-3 9 0 8 8';

/** A line of flow up to the lip: 0 runs along the wave's back and 1 along its hollow face. */
function flow(share: number): string {
  const at = (backX: number, backY: number, faceX: number, faceY: number) =>
    `${lerp(backX, faceX, share)} ${lerp(backY, faceY, share)}`;
  // The end point 80-22 does not depend on the share, so the lines all meet at the lip. At share
  // 0.5 the line starts at -20 120, midway between back and face. The wave's outline in the motif
  // is flow(0) followed by the numbers of flow(1) written backwards, so a change to the face
  // values here has to be made there too.
  return (
    `M${at(-230, 110, 190, 130)}C${at(-130, 40, 10, 130)} ${at(-120, -106, -36, 30)} ${at(4, -108, 0, -26)}` +
    `C${at(60, -106, 22, -58)} ${at(94, -62, 66, -56)} 80-22`
  );
}

function swell(pen: Pen): Markup {
  // The odd row is shifted by 30, half of the 60 between columns, so its circles sit in the gaps
  // of the others. Rows are 22 apart and the paper circle has a radius of 34, so each lower row
  // covers part of the one above and leaves scales.
  const rows = times(3, (row) =>
    times(7, (column) => ({ x: column * 60 - 195 + (row % 2) * 30, y: 136 + row * 22 })),
  );
  return stamp(
    rows.flat(),
    circle([0, 0], 34, pen.paper),
    circle([0, 0], 25, pen.flat.cool, { 'stroke-width': pen.thin }),
    stroke(disc(16) + disc(8), pen.thin, pen.vein),
  );
}

export const wave: Motif = (pen) => {
  // Serves both as the clip and as the outline. The outline is stroked after the clip and outside
  // it, because the clip would cut away the outer half of its width.
  const frame = disc(172);
  // The 26 drops are scattered about (96, -20), just beyond the lip. Their random numbers are
  // taken before sparkles(pen) runs.
  const spray = times(26, () => polar(pen.random.between(10, 46), pen.random.between(20, 220), [96, -20]));
  return [
    sparkles(pen),
    clip(
      frame,
      circle([0, 0], 172, pen.shaded.gold),
      place(
        { x: 84, y: -84 },
        ring(36, 0, stroke('M0-60V-220', pen.thin * 0.6)),
        circle([0, 0], 50, pen.flat.main),
      ),
      path('M40 110 112 38h14l70 72z', pen.paper),
      stroke('M92 58l12 8 8-9 9 11 9-10 16 2', pen.thin),
      path(`${flow(0)}C66-56 22-58 0-26C-36 30 10 130 190 130V190H-230Z`, pen.shaded.cool),
      stroke(
        steps(11, 0.08, 0.92, flow).join(''),
        pen.thin * 1.2,
        pen.style === 'oldSchool' ? pen.paper : pen.vein,
      ),
      path(
        CREST.band((along) => 4 + 11 * Math.sin(along * 2.8)),
        pen.paper,
        { stroke: 'none' },
      ),
      stamp(
        steps(14, 1, 0.08, (along) => ({ ...CREST.at(along, -62, -4), scale: 0.65 + along * 0.5 })),
        path(FOAM_CLAW, pen.paper),
      ),
      stamp(
        steps(8, 0.92, 0.3, (along) => ({ ...CREST.at(along, 20, 14), scale: 0.72 })),
        path(FOAM_CLAW, pen.paper),
      ),
      dots(spray, 3.4),
      swell(pen),
    ),
    stroke(frame, pen.bold * 1.4),
    dotted(disc(182), 2.6, 8),
  ];
};
