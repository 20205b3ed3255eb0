/*
 * Draws owl stickers with a caption. The key is searched for a known sticker name, which selects a
 * pair of eyes, a tilt and a prop from the mood table. The body, feet, wings and belly are the
 * same for every mood. Eyes and props are drawn about their own origin and moved into place
 * afterwards, so each can be changed without touching the owl.
 */
import { colors } from '@/assets/colors';
import { OWL_MEANINGS } from '@/components/emoji/emojiNames';

import { SPARKLE } from '../drawing/ornaments';
import {
  circle,
  group,
  mirror,
  NO_LINE,
  path,
  place,
  rect,
  SANS,
  stroke,
  text,
  type Markup,
} from '../drawing/svg';
import type { Kind } from './kind';

type Sticker = keyof typeof OWL_MEANINGS;

const { accent, cream, night, red, white, yellow } = colors;
const FEATHERS = '#565b78';
const WATER = '#7cc8f5';

// Each is the right eye, about the origin; the left one mirrors it.
const pupil = (radius: number): Markup => [
  circle([-4, 2], radius, night),
  circle([2, -6], radius * 0.32, white, NO_LINE),
];
/**
 * A half disc in the feather colour that hides the top of the pupil, so it must follow the pupil
 * in the list. On the right eye a positive tilt lowers the outer corner, which looks tired, and a
 * negative one lowers the inner corner, which looks angry.
 */
const lid = (tilt: number) => place({ turn: tilt }, path('M-46-2A46 46 0 0 1 46-2Z', FEATHERS));
/**
 * Keep eyes within the white of radius 48 unless they should spill over, as the tear does, ending
 * 123 below the centre. The star sets its own thin outline because its scale would turn the
 * inherited 7 into almost 24.
 */
const EYES = {
  open: pupil(22),
  shocked: pupil(7),
  shut: stroke('M-26 2Q0 26 26 2', 9),
  happy: stroke('M-26 12Q0-22 26 12', 9),
  wincing: stroke('M22-20-20 0 22 18', 9),
  weary: [pupil(18), lid(14)],
  angry: [pupil(18), lid(-24)],
  stern: [pupil(18), lid(0)],
  starry: place({ scale: 3.4 }, path(SPARKLE, yellow, { 'stroke-width': 1.4 })),
  inLove: path('M0 26C-44-2-22-38 0-14C22-38 44-2 0 26Z', red, NO_LINE),
  tearful: [pupil(27), path('M-4 44h26v66a13 13 0 0 1-26 0z', WATER, NO_LINE)],
};

const sign = (mark: string, color: string) =>
  text(mark, [0, 20], 110, color, { 'font-family': SANS, 'font-weight': 900 });
/**
 * Places a prop beside the top of the head; the next helper places one at the wing.
 */
const above = (...prop: Markup[]) => place({ x: 168, y: -140, turn: 14 }, prop);
const held = (...prop: Markup[]) => place({ x: 150, y: 40, turn: 12 }, prop);
const drop = path('M0-36C30 4 26 30 0 30S-30 4 0-36Z', WATER);

/**
 * Typed by sticker, so a new caption does not compile until it has a mood here. The tilt turns the
 * owl but not its prop.
 */
const MOODS: Record<Sticker, readonly [eyes: keyof typeof EYES, tilt: number, prop: Markup]> = {
  zuosmtu: ['open', -10, above(sign('?', accent))],
  zzz: [
    'shut',
    12,
    above(sign('z', colors.blue), place({ x: 22, y: -56, scale: 0.6 }, sign('z', colors.blue))),
  ],
  haolei: ['weary', 7, above(drop)],
  zuoduoda: [
    'open',
    5,
    held(
      rect([-22, -90], 44, 170, yellow, { rx: 5 }),
      stroke('M-22-60h22M-22-32h14M-22-4h22M-22 24h14M-22 52h22', 5),
    ),
  ],
  kendingteng: ['wincing', -6, above(path('M8-54-30 8H-4L-12 54 30-12H4Z', yellow))],
  wojujue: ['angry', 0, held(circle([0, 0], 54, red), stroke('M-22-22 22 22M22-22-22 22', 13, white))],
  adult: [
    'stern',
    -4,
    held(
      circle([0, 0], 54, white, { stroke: red, 'stroke-width': 12 }),
      text('18', [0, 20], 56, night, { 'font-family': SANS }),
    ),
  ],
  dinggao: [
    'happy',
    -6,
    held(rect([-46, -62], 92, 120, white, { rx: 8 }), stroke('M-24 0-6 20 26-24', 13, colors.green)),
  ],
  chidaola: [
    'shocked',
    9,
    held(mirror(circle([34, -46], 17, red)), circle([0, 0], 50, white), stroke('M0-28V0L22 12', 8)),
  ],
  qingjiaodingj: [
    'starry',
    -5,
    held(circle([0, 0], 54, yellow), text('¥', [0, 26], 72, night, { 'font-family': SANS })),
  ],
  kaizha: [
    'angry',
    -9,
    held(
      rect([-20, -96], 40, 110, accent, { rx: 10 }),
      path('M-20 14h40L6 60H-6ZM0 60v26', white),
      stroke('M36-80q12 16 0 32M54-88q16 24 0 48', 6),
    ),
  ],
  meinvnihao: [
    'inLove',
    8,
    held(
      stroke('M0-30V80', 9, colors.green),
      circle([0, -46], 36, red),
      stroke('M0-46c12-8 18 12 0 16s-24-28 2-32', 5),
    ),
  ],
  fangwogezi: [
    'tearful',
    -4,
    above(path('M-46 0C-30-22-10-10 0-4C4-30 22-46 44-48C44-26 38-10 28 2L52 14C20 40-26 32-34 8Z', white)),
  ],
};

const isSticker = (name: string): name is Sticker => name in MOODS;

export const owlSticker: Kind = ({ name }) => {
  // The first part that is a known name wins: "a_zzz_b" gives "zzz". With no match the owl with
  // the question mark is drawn.
  const sticker = name.split('_').find(isSticker) ?? 'zuosmtu';
  const [eyes, tilt, prop] = MOODS[sticker];
  // Feet and wings precede the body so that it hides their inner edges, and the prop follows the
  // owl to lie over the wing. The caption's white outline is painted beneath its fill, so 10 of
  // its 20 units show around the letters and none eats into them.
  return [
    group(
      { stroke: night, 'stroke-width': 7 },
      place(
        { x: -16, y: -24, turn: tilt },
        mirror(
          path('M24 140h44q0 22-22 22t-22-22z', accent),
          path('M110-10C160 10 170 70 140 104L100 70Z', FEATHERS),
        ),
        path(
          'M-110-176C-84-150-50-142 0-142S84-150 110-176C122-148 122-124 114-104C150-20 140 146 0 146S-150-20-114-104C-122-124-122-148-110-176Z',
          FEATHERS,
        ),
        path('M-74 112C-80 14 80 14 74 112Q0 166-74 112Z', cream, NO_LINE),
        stroke('M-42 76l12 12 12-12M18 76l12 12 12-12M-12 102l12 12 12-12', 6, accent),
        mirror(place({ x: 54, y: -52 }, circle([0, 0], 48, white), EYES[eyes])),
        path('M0 24C-14 6-19-4-19-12Q0-30 19-12C19-4 14 6 0 24Z', accent),
      ),
      prop,
    ),
    text(OWL_MEANINGS[sticker], [0, 208], 88, night, {
      'font-family': SANS,
      'font-weight': 900,
      stroke: white,
      'stroke-width': 20,
      'paint-order': 'stroke',
    }),
  ];
};
