import { steps } from '../drawing/geometry';
import { PAPER, vignette } from '../drawing/grounds';
import { createPen, inked, type Pen } from '../drawing/pen';
import { cycle } from '../drawing/random';
import { circle, path, place, rect, sheet, stamp, stroke, text, type Markup } from '../drawing/svg';
import { motifAt } from '../motifs/motifs';
import type { Kind } from './kind';

const STEEL = '#c9ced6';

const machine = (pen: Pen): Markup =>
  place(
    { turn: 38 },
    path('M-13 110h26L5 178H-5zM0 178v20', STEEL),
    rect([-26, -186], 52, 60, pen.line, { rx: 10 }),
    rect([-32, -132], 64, 140, pen.random.pick([pen.flat.main, pen.flat.cool, pen.flat.gold]), { rx: 6 }),
    path('M-32 8h64c8 40 4 76-12 106h-40c-16-30-20-66-12-106z', '#3a3d46'),
    stroke(steps(6, 26, 92, (y) => `M-24 ${y}h48`).join(''), 2, STEEL),
    rect([-34, 0], 68, 12, STEEL, { rx: 4 }),
    circle([0, -156], 8, STEEL),
    stroke('M-18-114V-22', 5, '#ffffff80'),
  );

const inks = (pen: Pen, serial: number): Markup =>
  [pen.flat.cool, pen.flat.main, pen.flat.gold].map((colour, index) =>
    place(
      { x: (index - 1) * 118, y: 20 },
      path('M-20-96h40v-26H10L4-166H-4L-10-122H-20z', pen.line),
      rect([-50, -96], 100, 220, colour, { rx: 22 }),
      rect([-50, -46], 100, 132, pen.paper),
      place({ y: 4, scale: 0.21 }, motifAt(serial + index)(pen)),
      text('INK', [0, 74], 20, pen.line),
    ),
  );

const cartridges = (pen: Pen): Markup =>
  stamp(
    steps(4, -129, 129, (x) => ({ x, turn: 14 })),
    path('M-7 150V90H7v60zM0-130v-36', STEEL),
    path('M-24 30V-50L-6-130H6L24-50V30z', '#ffffffb0'),
    stroke('M0 30V-130', 2),
    rect([-27, 26], 54, 68, pen.flat.cool, { rx: 7 }),
    stroke('M-27 46h54M-27 58h54', 2),
  );

export const goods: Kind = ({ serial, frame, random }) => {
  const pen = createPen('oldSchool', random.pick(PAPER.grounds), random);
  return [
    sheet(frame, pen.paper),
    circle([0, 0], 186, '#ffffff', { opacity: 0.6 }),
    inked(pen, cycle<typeof inks>([cartridges, machine, inks], serial)(pen, serial)),
    vignette(frame, '#000000', 0.1),
  ];
};
