/*
 * Defines the surfaces a design can be drawn on, each with its colour pairs, its permitted styles
 * and a finish. `penFor` picks a style and a ground to make the pen; the same pen later goes to
 * `finish`, whose markup belongs after the design. Frames are centred on the origin, so edges are
 * found at half the width and height.
 */
import { createPen, mix, type Ground, type Pen, type Style } from './pen';
import type { Random } from './random';
import { element, group, NO_LINE, path, place, rect, sheet, stop, text, type Markup, type Size } from './svg';

/**
 * At least one entry is required by the type, which is what `random.pick` accepts.
 */
type Choices<T> = readonly [T, ...T[]];

export type Surface = {
  grounds: Choices<Ground>;
  styles: Choices<Style>;
  /** Drawn over the design, so that light and shade fall on the ink too. */
  finish: (frame: Size, pen: Pen) => Markup;
};

/**
 * `oldSchool` is listed twice to double its odds: two in seven, against one in seven for each
 * other style.
 */
const ALL_STYLES: Choices<Style> = [
  'fineLine',
  'dotwork',
  'blackwork',
  'oldSchool',
  'oldSchool',
  'watercolour',
  'vermilion',
];

/**
 * Clear up to half the gradient's radius, then rising to `strength`. The middle of a side gets a
 * third of it and a corner nearly nine tenths. The fixed id allows one vignette per picture.
 */
export const vignette = (frame: Size, color: string, strength: number): Markup => [
  element('radialGradient', { id: 'vignette', r: 0.75 }, stop(0.5, color, 0), stop(1, color, strength)),
  sheet(frame, 'url(#vignette)'),
];

const border = ({ width, height }: Size, { line }: Pen) =>
  rect([14 - width / 2, 14 - height / 2], width - 28, height - 28, 'none', {
    stroke: line,
    'stroke-width': 0.8,
    opacity: 0.45,
  });

const seal = ({ width, height }: Size, { paper, random }: Pen) =>
  place(
    { x: width / 2 - 42, y: height / 2 - 42 },
    rect([-13, -13], 26, 26, '#b8322a', { rx: 3 }),
    text(random.pick(['墨', '刺', '青', '纹', '山', '禾']), [0, 7], 19, paper),
  );

/** The edges of an arm or a calf against a dark studio, and the roundness between them. */
function limb({ width, height }: Size, { paper, random }: Pen): Markup {
  const shade = mix(paper, '#3a170c', 0.85);
  // The side runs 40 units past the top and bottom, so that the small random turn does not bring
  // its ends into view.
  const [edge, end] = [width / 2, height / 2 + 40];
  // The right-hand background, from the edge of the limb outwards. In a 460 by 613 frame the edge
  // goes from x = 218 at the top to 168 at the bottom, so the limb tapers. The left side is the
  // same shape flipped, and frames that are not upright get the shading alone.
  const side = `M${edge - 12} ${-end}C${edge + 16} ${-end * 0.3} ${edge - 8} ${end * 0.3} ${edge - 62} ${end}H${edge + 80}V${-end}Z`;
  return [
    element(
      'linearGradient',
      { id: 'round' },
      stop(0, shade, 0.55),
      stop(0.2, shade, 0.1),
      stop(0.34, shade, 0),
      stop(0.6, shade, 0),
      stop(0.8, shade, 0.14),
      stop(1, shade, 0.65),
    ),
    sheet({ width, height }, 'url(#round)'),
    height > width &&
      group(
        NO_LINE,
        [false, true].map((flip) => place({ flip, turn: random.between(-2, 2) }, path(side, '#1d1f24'))),
      ),
  ];
}

export const PAPER: Surface = {
  grounds: [
    { paper: '#f5eddc', line: '#1f1b1a' },
    { paper: '#faf7f1', line: '#202027' },
    { paper: '#ecdcb9', line: '#231a15' },
    { paper: '#e3e9df', line: '#17261f' },
    { paper: '#f7e4de', line: '#3a1a1e' },
    { paper: '#e2e9f0', line: '#16264a' },
  ],
  styles: ALL_STYLES,
  finish: (frame, pen) => [border(frame, pen), seal(frame, pen), vignette(frame, '#7a5a30', 0.2)],
};

export const SKIN: Surface = {
  grounds: [
    { paper: '#f2d2b8', line: '#22232b' },
    { paper: '#e8bf9d', line: '#1e2027' },
    { paper: '#f6dcc9', line: '#262630' },
    { paper: '#d6a47e', line: '#1a1a20' },
  ],
  styles: ALL_STYLES,
  finish: limb,
};

/**
 * Light lines on dark paper. Both styles mix their fills from the paper and line colours, so the
 * fills suit the dark ground too.
 */
export const NIGHT: Surface = {
  grounds: [
    { paper: '#16181f', line: '#e6c687' },
    { paper: '#12232e', line: '#e9e4d4' },
    { paper: '#14271f', line: '#e3cd96' },
    { paper: '#34141a', line: '#f0d3b0' },
  ],
  styles: ['fineLine', 'dotwork'],
  finish: (frame, pen) => [border(frame, pen), vignette(frame, '#000000', 0.45)],
};

/**
 * The style is drawn before the ground. Swapping the two would change the pictures that existing
 * keys produce.
 */
export const penFor = ({ styles, grounds }: Surface, random: Random) =>
  createPen(random.pick(styles), random.pick(grounds), random);
