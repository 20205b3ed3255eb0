/*
 * Turns a style, a ground and a source of random numbers into a pen: the line widths, fills and
 * gradients that drawing code shares. `rampsOf` chooses a dark and a light colour for each hue,
 * and `createPen` derives both the gradients and the flat colours from them. The shaded fills are
 * references by id, so they work only in a picture that also contains the pen's `gradients`;
 * `inked` puts them there.
 */
import { lerp } from './geometry';
import type { Random } from './random';
import { element, group, stop, type Markup } from './svg';

export type Style = 'fineLine' | 'dotwork' | 'blackwork' | 'oldSchool' | 'watercolour' | 'vermilion';
export type Hue = 'main' | 'leaf' | 'gold' | 'cool';
export type Ground = { paper: string; line: string };

export type Pen = Ground & {
  random: Random;
  style: Style;
  /** The width of outlines, and of the details within them. */
  bold: number;
  thin: number;
  /** Fills that fade from dark at the foot of a shape to light at its top. */
  shaded: Record<Hue, string>;
  flat: Record<Hue, string>;
  /** The main hue, darkening sooner: for petals of which only the top shows. */
  tucked: string;
  /** The colour of details drawn over the `leaf` and `cool` fills, which may be solid ink. */
  vein: string;
  gradients: Markup;
};

export type Motif = (pen: Pen) => Markup;

/**
 * Both colours must be written as `#rrggbb`, since `mix` reads them by position.
 */
type Ramp = readonly [deep: string, light: string];

/**
 * A share of 0 gives `from` and 1 gives `to`; halfway from `#000000` to `#ffffff` is `#808080`.
 * The padding keeps two digits for channels below 16, without which the colour would be malformed.
 */
export function mix(from: string, to: string, share: number): string {
  const channel = (at: number) =>
    Math.round(lerp(parseInt(from.slice(at, at + 2), 16), parseInt(to.slice(at, at + 2), 16), share))
      .toString(16)
      .padStart(2, '0');
  return `#${channel(1)}${channel(3)}${channel(5)}`;
}

const WEIGHTS: Record<Style, number> = {
  fineLine: 1.7,
  dotwork: 2.1,
  blackwork: 2.8,
  oldSchool: 3.8,
  watercolour: 1.7,
  vermilion: 2.6,
};

function rampsOf(style: Style, { paper, line }: Ground, random: Random): Record<Hue, Ramp> {
  // The numbers are shares of the line colour in the paper, so 0 is bare paper and 1 solid ink. On
  // a dark ground with light lines, the deep end is therefore the brighter one.
  const grey = (deep: number, light = 0): Ramp => [mix(paper, line, deep), mix(paper, line, light)];
  switch (style) {
    case 'fineLine':
      return { main: grey(0.3), leaf: grey(0.4, 0.06), gold: grey(0.1), cool: grey(0.4, 0.05) };
    case 'dotwork':
      return { main: grey(0.22), leaf: grey(0.55, 0.1), gold: grey(0.08), cool: grey(0.55, 0.1) };
    case 'blackwork':
      return { main: grey(0.9), leaf: grey(1, 0.92), gold: grey(0.2), cool: grey(1, 0.8) };
    case 'oldSchool':
      return {
        main: ['#5e0d12', '#e8432f'],
        leaf: ['#0f2b22', '#4a9a5e'],
        gold: ['#dd8420', '#f8d66d'],
        cool: ['#10283f', '#3c96a8'],
      };
    // This style takes one more random number than the others, which shifts what the drawing code
    // receives afterwards.
    case 'watercolour':
      return {
        main: random.pick<Ramp>([
          ['#d1416b', '#ffe6e1'],
          ['#6a4fb3', '#f0e2fa'],
          ['#e8643c', '#ffeccf'],
        ]),
        leaf: ['#3f7f73', '#d3e8cd'],
        gold: ['#eda545', '#fff1c9'],
        cool: ['#3a63b0', '#cdeaf3'],
      };
    case 'vermilion':
      return {
        main: ['#a81a17', '#f58a5a'],
        leaf: grey(1, 0.6),
        gold: ['#d0a04a', '#f7e7bd'],
        cool: grey(0.95, 0.5),
      };
  }
}

const mapHues = <T>(make: (hue: Hue) => T): Record<Hue, T> => ({
  main: make('main'),
  leaf: make('leaf'),
  gold: make('gold'),
  cool: make('cool'),
});

/** One pen serves a whole picture: its gradients have fixed names. */
export function createPen(style: Style, ground: Ground, random: Random): Pen {
  const ramps = rampsOf(style, ground, random);
  // The gradient runs from top to bottom of the shape it fills: light down to 0.12, then fading to
  // the deep colour at `end`. The `tucked` gradient ends at 0.55 instead of 0.95, so the darkness
  // starts higher up.
  const gradient = (id: string, [deep, light]: Ramp, end: number) =>
    element('linearGradient', { id, x2: 0, y2: 1 }, stop(0.12, light), stop(end, deep));
  // Details are drawn thinner than outlines, but less so in light styles: a weight of 3.8 gives
  // 1.55, and 1.7 gives 1.025. Flat colours lie 68% of the way from deep to light.
  return {
    ...ground,
    random,
    style,
    bold: WEIGHTS[style],
    thin: 0.6 + WEIGHTS[style] * 0.25,
    shaded: mapHues((hue) => `url(#${hue})`),
    flat: mapHues((hue) => mix(...ramps[hue], 0.68)),
    tucked: 'url(#tucked)',
    vein: style === 'blackwork' || style === 'vermilion' ? ground.paper : ground.line,
    gradients: [
      Object.values(mapHues((hue) => gradient(hue, ramps[hue], 0.95))),
      gradient('tucked', ramps.main, 0.55),
    ],
  };
}

/**
 * Shapes inside inherit this stroke and width unless they set their own. Use it once per picture,
 * or the gradient ids are repeated.
 */
export const inked = (pen: Pen, ...drawing: Markup[]) =>
  group({ stroke: pen.line, 'stroke-width': pen.bold }, pen.gradients, drawing);
