/*
 * Draws a tattoo shop seen from the street or from inside. The serial picks both the wall colour
 * and one of four scenes, and the scene is drawn over a shared wall and floor. Scenes are composed
 * from common helpers for framed pictures, lamps and plants. Two plants are added after the scene,
 * so they stand in front of it.
 */
import { cycle, times } from '../../seed/lists';
import { branch } from '../drawing/foliage';
import { steps } from '../drawing/geometry';
import { vignette } from '../drawing/grounds';
import { createPen, inked, mix, type Pen } from '../drawing/pen';
import { circle, NO_LINE, path, place, rect, sheet, stamp, stroke, text, type Markup } from '../drawing/svg';
import { motifAt } from '../motifs/motifs';
import type { Kind } from './kind';

const WALLS = ['#2c4a45', '#7d3b30', '#2b3347', '#c9b79c', '#3b3a3f'] as const;
const DARK = '#1b1c22';
const LAMPLIGHT = '#ffd98f';
/**
 * The shopfront, its door and the workstation's cabinet have coordinates that end exactly at 170,
 * so changing this value means moving them too.
 */
const FLOOR = 170;

/**
 * One signature for all scenes lets them be swapped by serial. Only the shopfront uses the wall
 * colour.
 */
type Scene = (pen: Pen, wall: string, serial: number) => Markup;

/**
 * The motif is drawn at its usual size and shrunk with its frame: at 0.25 the frame measures 115
 * by 140 and its border of 26 becomes 6.5.
 */
const framed = (pen: Pen, x: number, y: number, scale: number, serial: number) =>
  place(
    { x, y, scale },
    rect([-230, -280], 460, 560, pen.paper, { 'stroke-width': 26 }),
    motifAt(serial)(pen),
  );

/**
 * The tips reach -176, -216 and -172, so the middle branch is tallest. The pot comes last to hide
 * where the stems begin.
 */
const plant = (pen: Pen, x: number) =>
  place(
    { x, y: FLOOR + 14, scale: 0.62 },
    [-44, 4, 48].map((lean) =>
      branch(
        pen,
        [
          [0, -50],
          [lean * 0.3, -120],
          [lean, Math.abs(lean) - 220],
        ],
        6,
        44,
      ),
    ),
    path('M-36-62h72L26 0h-52z', '#c9744a'),
  );

/**
 * The cord runs up 600 units so that it leaves the picture, and the shade covers the upper half of
 * the bulb.
 */
const lamp = (x: number, y: number): Markup =>
  place(
    { x, y },
    path('M-20 0h40l70 190H-90z', LAMPLIGHT, { ...NO_LINE, opacity: 0.13 }),
    stroke('M0-20V-600', 2),
    circle([0, 1], 7, LAMPLIGHT, NO_LINE),
    path('M-24 0a24 22 0 0 1 48 0z', DARK),
  );

const front: Scene = (pen, wall, serial) => [
  stamp(
    times(30, (row) => ({ x: (row % 2) * 28, y: FLOOR - row * 20 })),
    path('M-700 0H700', 'none', {
      stroke: mix(wall, DARK, 0.25),
      'stroke-width': 17,
      'stroke-dasharray': '53 3',
      'stroke-linecap': 'butt',
    }),
  ),
  rect([-226, -176], 452, 346, DARK),
  rect([-210, -162], 420, 78, 'none', { stroke: LAMPLIGHT, 'stroke-width': 1.5 }),
  text('TATTOO', [6, -103], 56, LAMPLIGHT, {
    'letter-spacing': 14,
    stroke: '#ff7700',
    'stroke-width': 9,
    'stroke-opacity': 0.35,
    'paint-order': 'stroke',
  }),
  rect([-208, -60], 290, 180, '#f3c77e'),
  framed(pen, -134, 42, 0.23, serial),
  framed(pen, 8, 42, 0.23, serial + 5),
  rect([102, -60], 106, 230, wall),
  rect([116, -30], 78, 124, '#f3c77e'),
  rect([126, 2], 58, 28, DARK, { rx: 4 }),
  text('营业中', [155, 22], 16, LAMPLIGHT),
  stroke('M114 108v24', 5, LAMPLIGHT),
  steps(13, -216, 216, (x, index) =>
    path(`M${x - 18}-74h36v22a18 14 0 0 1-36 0z`, index % 2 ? pen.paper : pen.flat.main, {
      'stroke-width': 1.5,
    }),
  ),
  stroke('M-200 134H74v24H-200z', 1.5, wall),
];

const gallery: Scene = (pen, _wall, serial) => [
  [-150, 0, 150].map((x, index) => [framed(pen, x, -46, 0.25, serial + index * 3), lamp(x, -160)]),
  path('M-130 172v-14M130 172v-14', 'none', { 'stroke-width': 8 }),
  rect([-140, 64], 280, 70, '#a85f38', { rx: 16 }),
  stroke('M-46 66v56M46 66v56', 2),
  rect([-146, 120], 292, 40, '#b96e42', { rx: 10 }),
  [-168, 134].map((x) => rect([x, 96], 34, 64, '#a85f38', { rx: 14 })),
];

/**
 * The bench is stroked twice along the same line, 38 wide and then 30, which leaves an outline of
 * 4 on each side.
 */
const workstation: Scene = (pen, _wall, serial) => [
  framed(pen, -110, -74, 0.3, serial),
  rect([20, -52], 190, 8, '#b98a5a'),
  steps(8, 34, 184, (x, index) =>
    path(
      `M${x}-52v-26l5-6v-9h4v9l5 6v26z`,
      cycle([pen.flat.main, pen.flat.gold, pen.flat.cool, pen.flat.leaf, pen.paper], index),
      { 'stroke-width': 1.5 },
    ),
  ),
  lamp(110, -150),
  path('M-40 110h30v56h50v14H-90v-14h50z', '#9aa0a8'),
  stroke('M-168 30-110 102H30L104 132', 38),
  stroke('M-168 30-110 102H30L104 132', 30, '#a85f38'),
  stroke('M-96 66h74v24', 8),
  rect([136, 60], 80, 110, pen.flat.main, { rx: 5 }),
  stroke('M136 96h80M136 132h80M166 78h20M166 114h20M166 150h20', 3),
];

const showpiece: Scene = (pen, _wall, serial) => [
  framed(pen, 0, -10, 0.46, serial),
  [-172, 172].map((x, index) => [framed(pen, x, -20, 0.19, serial + 4 + index), lamp(x, -140)]),
];

export const shop: Kind = ({ serial, frame, random }) => {
  const pen = createPen('oldSchool', { paper: '#f5eddc', line: DARK }, random);
  // Four pictures in a row are one shop: its front, then its rooms.
  const wall = cycle(WALLS, Math.ceil(serial / 4));
  // Serials 1 to 4 share a wall because the division rounds up; rounding down would give serial 4,
  // the showpiece, the next shop's colour.
  const scene = cycle([showpiece, front, workstation, gallery], serial);
  return [
    sheet(frame, wall),
    rect([-frame.width / 2, FLOOR], frame.width, frame.height, mix(wall, '#5a4636', 0.75)),
    inked(
      pen,
      stroke(`M${-frame.width} ${FLOOR}H${frame.width}`, 3),
      scene(pen, wall, serial),
      plant(pen, -268),
      plant(pen, 272),
    ),
    vignette(frame, '#000000', 0.4),
  ];
};
