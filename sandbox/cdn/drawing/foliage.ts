/*
 * Builds petals, leaves, blossoms and leafy stems as SVG markup. Outline functions return bare
 * path data, which the drawing functions fill with the pen's gradients and then cover with shading
 * or veins. Outlines carry no stroke colour of their own and inherit it from the group around
 * them, so the results belong inside `inked`.
 */
import { times } from '../../seed/lists';
import { lerp, polar, spine, steps, type Point } from './geometry';
import type { Hue, Pen } from './pen';
import { circle, dots, path, ring, stamp, stroke, type Markup } from './svg';

// Petals and leaves stand on the origin and point up.

export const pointed = (length: number, width: number) =>
  `M0 0C${-width * 1.5} ${-length * 0.3} ${-width * 1.1} ${-length * 0.66} ${-width * 0.4} ${-length * 0.85}` +
  `Q${-width * 0.1} ${-length * 0.93} 0 ${-length}Q${width * 0.1} ${-length * 0.93} ${width * 0.4} ${-length * 0.85}` +
  `C${width * 1.1} ${-length * 0.66} ${width * 1.5} ${-length * 0.3} 0 0Z`;

export const rounded = (length: number, width: number) =>
  `M0 0C${-width * 1.3} ${-length * 0.5} ${-width * 1.3} ${-length} 0 ${-length}C${width * 1.3} ${-length} ${width * 1.3} ${-length * 0.5} 0 0Z`;

/** Shading inside a petal, from its foot outwards: stipple in dotwork, else a few fine lines. */
export function shading({ style, random, thin }: Pen, length: number, width: number): Markup {
  if (style === 'oldSchool') return false;
  if (style === 'dotwork') {
    // Specks lie between 0.2 and 0.9 of the length. The product of two random numbers crowds them
    // towards the foot, and the sine narrows their spread near both ends of the petal.
    const speck = (): Point => {
      const along = 0.2 + random.between(0, 0.7) * random.between(0.3, 1);
      return [random.between(-1, 1) * width * Math.sin(along * Math.PI) * 0.75, -along * length];
    };
    return dots(times(Math.round(length * 1.1), speck), 1.3);
  }
  const lines = steps(5, -0.5, 0.5, (side, index) => {
    // Odd lines are shorter, and even ones shrink away from the middle: the centre line reaches
    // 0.72 of the length, the outermost two 0.62 and those between them 0.58.
    const reach = length * (index % 2 ? 0.58 : 0.72 - Math.abs(side) * 0.2);
    return `M0 0Q${side * width * 1.2} ${-reach * 0.5} ${side * width * 1.1} ${-reach}`;
  });
  return stroke(lines.join(''), thin * 0.6);
}

export const petal = (pen: Pen, length: number, width: number, hue: Hue = 'main'): Markup => [
  path(pointed(length, width), pen.shaded[hue]),
  shading(pen, length, width),
];

export function leaf(pen: Pen, length: number, width = length * 0.27): Markup {
  // Each vein is a V whose arms end 0.14 of the length above its point. The arms shorten towards
  // the tip, and leaves of 50 units or less get just the midrib.
  const veins = steps(4, 0.2, 0.65, (along) => {
    const [reach, top] = [width * (0.95 - along * 0.8), -(along + 0.14) * length];
    return `M${-reach} ${top}L0 ${-along * length}L${reach} ${top}`;
  });
  return [
    path(pointed(length, width), pen.shaded.leaf),
    stroke(`M0 0V${-length * 0.88}${length > 50 ? veins.join('') : ''}`, pen.thin, pen.vein),
  ];
}

/**
 * More petals make each one narrower: with a radius of 20, five petals are given a width of 10 and
 * ten a width of 5.
 */
export const blossom = (pen: Pen, radius: number, petals = 5): Markup => [
  ring(petals, 0, path(rounded(radius, (radius * 2.5) / petals), pen.shaded.main)),
  circle([0, 0], radius * 0.2, pen.flat.gold),
  dots(
    times(10, (index) => polar(radius * 0.42, index * 36)),
    radius * 0.07,
  ),
];

/** A stem through the points, with leaves on alternate sides that shrink towards its tip. */
export function branch(pen: Pen, points: readonly Point[], leaves: number, length: number): Markup {
  const stem = spine(points);
  // There must be more than one side leaf, because `steps` divides by `count - 1` and a single
  // leaf would be placed at NaN. The leaf at the very tip is added separately below.
  const sideLeaves = steps(leaves, 0.2, 0.93, (along, index) => ({
    ...stem.at(along, (index % 2 ? 1 : -1) * pen.random.between(36, 52)),
    scale: lerp(1.1, 0.7, along),
  }));
  return [
    path(stem.line()),
    stamp([...sideLeaves, { ...stem.at(1), scale: 0.75 }], leaf(pen, length, length * 0.22)),
  ];
}
