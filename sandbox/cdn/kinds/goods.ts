/*
 * Draws shop goods on a pale disc over paper. The key may name the subject; otherwise the serial
 * chooses among three. Each subject is a function of the pen, and the two with printed labels also
 * use the serial to choose a motif. The exported subjects need the pen alone, which lets the
 * banners use them as motifs.
 */
import { cycle } from '../../seed/lists';
import { steps } from '../drawing/geometry';
import { PAPER, vignette } from '../drawing/grounds';
import { createPen, inked, type Pen } from '../drawing/pen';
import { circle, path, place, rect, SANS, sheet, stamp, stroke, text, type Markup } from '../drawing/svg';
import { motifAt } from '../motifs/motifs';
import type { Kind } from './kind';

const STEEL = '#c9ced6';

/**
 * Built upright and then tilted as a whole, so coordinates here run along the machine. The steel
 * band from 0 to 12 is painted late to hide the joint between body and grip at 8.
 */
export const machine = (pen: Pen): Markup =>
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

/**
 * Bottles 100 wide stand 118 apart, leaving gaps of 18. Adding the index to the serial gives
 * neighbouring labels successive motifs.
 */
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

/**
 * One cartridge is stamped at -129, -43, 43 and 129. The centre line is painted after the
 * translucent housing so that it stays clear.
 */
export const cartridges = (pen: Pen): Markup =>
  stamp(
    steps(4, -129, 129, (x) => ({ x, turn: 14 })),
    path('M-7 150V90H7v60zM0-130v-36', STEEL),
    path('M-24 30V-50L-6-130H6L24-50V30z', '#ffffffb0'),
    stroke('M0 30V-130', 2),
    rect([-27, 26], 54, 68, pen.flat.cool, { rx: 7 }),
    stroke('M-27 46h54M-27 58h54', 2),
  );

/**
 * The cable comes first: it starts at 96, just inside the case that ends at 100, so the case hides
 * its end.
 */
export const powerSupply = (pen: Pen): Markup => [
  stroke('M70 96c0 70 70 76 104 44', 9, '#3a3d46'),
  rect([-140, -104], 280, 204, '#3a3d46', { rx: 28 }),
  rect([-116, -80], 232, 96, pen.flat.cool, { rx: 12 }),
  text('8.5V', [0, -10], 62, '#ffffff', { 'font-family': SANS }),
  circle([-78, 58], 22, pen.flat.main),
  circle([0, 58], 14, STEEL),
  circle([78, 58], 14, STEEL),
];

/**
 * The jar and its wider lid share the centre 80, where the lettering also sits; move all three
 * together.
 */
const ointment = (pen: Pen, serial: number): Markup => [
  place(
    { x: -78, turn: -6 },
    path('M-60-160H60L36 108H-36z', '#ffffff'),
    stroke('M-58-142H58', 3),
    rect([-32, 108], 64, 46, pen.flat.cool, { rx: 7 }),
    place({ y: -40, scale: 0.2 }, motifAt(serial)(pen)),
    text('CARE', [0, 50], 22, pen.line),
  ),
  rect([0, 62], 160, 94, pen.paper, { rx: 16 }),
  rect([-6, 24], 172, 42, pen.flat.main, { rx: 10 }),
  text('BALM', [80, 120], 26, pen.line),
];

/** A key such as "goods-inks-3" names its subject. */
const SUBJECTS: Record<string, typeof inks | undefined> = {
  machine,
  inks,
  needles: cartridges,
  power: powerSupply,
  care: ointment,
};

export const goods: Kind = ({ name, serial, frame, random }) => {
  const pen = createPen('oldSchool', random.pick(PAPER.grounds), random);
  // "goods-3" names no subject, so its serial decides. The power supply and the ointment are
  // missing from that fallback and appear only when named.
  const subject =
    SUBJECTS[name.split('-')[1] ?? ''] ?? cycle<typeof inks>([cartridges, machine, inks], serial);
  return [
    sheet(frame, pen.paper),
    circle([0, 0], 186, '#ffffff', { opacity: 0.6 }),
    inked(pen, subject(pen, serial)),
    vignette(frame, '#000000', 0.1),
  ];
};
