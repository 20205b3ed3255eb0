/*
 * Draws avatars: a portrait with a tattooed neck or, for serials divisible by four, a single motif
 * on paper. In a portrait the serial settles backdrop and hairstyle, while the commission's random
 * source settles colours, eyes, mouth and glasses. Both painters return shapes in paint order, so
 * a later shape covers an earlier one.
 */
import { cycle } from '../../seed/lists';
import { blossom, branch } from '../drawing/foliage';
import { PAPER, SKIN } from '../drawing/grounds';
import { createPen, inked, mix } from '../drawing/pen';
import { circle, group, mirror, path, place, sheet, stroke, type Markup } from '../drawing/svg';
import { motifAt } from '../motifs/motifs';
import type { Commission, Kind } from './kind';

const BACKDROPS = ['#f6b85a', '#8fc1b5', '#f0978a', '#9db4e0', '#e8d9bd', '#c4a9dc', '#6fa8b8'] as const;
/**
 * The first colour is listed twice, so an even pick lands on it in two cases out of six.
 */
const HAIR_COLOURS = ['#23222b', '#23222b', '#4a2f26', '#8a4a2b', '#31426b', '#a9343f'] as const;
const SHIRTS = ['#20232c', '#f7f3ea', '#b8402f', '#2f5d55'] as const;
const FEATURES = '#2a2228';

/**
 * The back part is painted before the neck and face, the front part after them. Short styles have
 * no back part.
 */
type Hair = { back?: string; front: string };

const SHORT_HAIR: readonly [Hair, ...Hair[]] = [
  {
    front:
      'M-94-14C-122-90-84-128-60-134C-40-182 60-184 104-140C92-136 92-128 96-120C112-90 104-50 94-14L80-72C30-60-30-70-62-92C-80-70-84-44-94-14Z',
  },
  { front: 'M-93-16C-108-100-60-142 0-142S108-100 93-16L76-62Q74-88 52-88H-52Q-74-88-76-62Z' },
];

const LONG_HAIR: readonly [Hair, ...Hair[]] = [
  {
    back: 'M-118 84C-146-40-110-160 0-160S146-40 118 84Q0 112-118 84Z',
    front: 'M-98-10C-110-110-60-146 0-146S110-110 98-10L80-52H-20L-28-76-36-52H-80Z',
  },
  {
    back: 'M-44-160a44 40 0 1 1 88 0a44 40 0 1 1-88 0',
    front: 'M-94-10C-116-100-64-146 0-146S116-100 94-10C84-60 40-74 0-104C-40-74-84-60-94-10Z',
  },
  {
    back: 'M-134 200C-160 120-120 80-128 0C-134-100-80-158 0-158S134-100 128 0C120 80 160 120 134 200Z',
    front: 'M-98 6C-116-100-60-148 0-148S112-100 98 0C84-40 56-62 36-100C10-56-60-60-98 6Z',
  },
];

/** A key such as "avatar-man-3" draws a man, any other a woman. */
function portrait({ name, serial, frame, random }: Commission): Markup {
  // The leading hyphen matters: "avatar-woman-3" contains "man-" but not "-man-".
  const isMan = name.includes('-man-');
  const skin = random.pick(SKIN.grounds);
  const shade = mix(skin.paper, '#a8583a', 0.25);
  const { back, front } = cycle(isMan ? SHORT_HAIR : LONG_HAIR, serial);
  const hair = random.pick(HAIR_COLOURS);
  // This pen draws only the neck tattoo, so its ground is the chosen skin instead of paper.
  const pen = createPen('oldSchool', skin, random);
  // Chosen once and mirrored later, so both eyes are open or both are closed.
  const eye = random.chance(0.3) ? stroke('M26-8q13 12 26 0', 6, FEATURES) : circle([38, -6], 8.5, FEATURES);
  // Keep this order: the shirt must lie over the neck tattoo, the face over the inner edge of the
  // ears, and the front hair over the forehead. An optional part that is not wanted leaves false
  // in the list.
  return [
    sheet(frame, cycle(BACKDROPS, serial)),
    circle([0, 0], 190, '#ffffff', { opacity: 0.22 }),
    back !== undefined && path(back, hair),
    path('M-42 60V122C-60 150-180 140-196 260H196C180 140 60 150 42 122V60Z', skin.paper),
    path('M-42 70V104Q0 132 42 96V70Z', shade),
    inked(
      pen,
      branch(
        pen,
        [
          [120, 200],
          [40, 176],
          [14, 132],
        ],
        5,
        28,
      ),
      place({ x: -128, y: 196 }, blossom(pen, 34)),
    ),
    path('M-104 154-76 145Q-60 214 0 214T76 145L104 154 116 260H-116Z', random.pick(SHIRTS)),
    mirror(
      circle([92, 8], 19, shade),
      !isMan && circle([97, 38], 13, 'none', { stroke: '#fff1c7', 'stroke-width': 5 }),
    ),
    path('M-90-40C-90-150 90-150 90-40C94 50 56 100 0 100S-94 50-90-40Z', skin.paper),
    mirror(
      eye,
      stroke('M24-34q15-8 32-1', 6, hair),
      !isMan && circle([56, 32], 15, '#ee7560', { opacity: 0.3 }),
    ),
    stroke('M3 8-5 30h11', 4.5, mix(shade, '#a8583a', 0.4)),
    random.chance(0.5)
      ? stroke('M-20 54q20 17 40 0', 6, '#a9443c')
      : path('M-24 50h48q-4 24-24 24t-24-24z', '#ffffff', { stroke: '#a9443c', 'stroke-width': 4 }),
    path(front, hair),
    random.chance(0.3) &&
      group(
        { stroke: FEATURES, 'stroke-width': 5 },
        mirror(circle([40, -4], 30), path('M0-9 10-6M70-8l20-6')),
      ),
  ];
}

/**
 * Takes its motif from a random whole number instead of the serial, so neighbouring designs follow
 * no fixed sequence.
 */
function favouriteDesign({ frame, random }: Commission): Markup {
  const pen = createPen('oldSchool', random.pick(PAPER.grounds), random);
  return [
    sheet(frame, pen.paper),
    place({ scale: 1.15 }, inked(pen, motifAt(Math.floor(random.between(0, 100)))(pen))),
  ];
}

/**
 * Serials 1, 2 and 3 give portraits and 4 gives a design, as does 0.
 */
export const avatar: Kind = (commission) =>
  commission.serial % 4 === 0 ? favouriteDesign(commission) : portrait(commission);
