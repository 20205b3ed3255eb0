/*
 * Supplies small decorations and the backdrops that stand behind a free-standing design.
 * `backdrop` chooses by the pen's style and combines the helpers above it, taking positions from
 * the pen's random numbers. Its shapes stay within 230 units of the centre, half the shorter side
 * of a frame, so they are not cut off. Many strokes name no colour and inherit it from the
 * surrounding `inked` group.
 */
import { times } from '../../seed/lists';
import { disc, polar, polygon, type Point } from './geometry';
import { pointed } from './foliage';
import type { Pen } from './pen';
import { circle, dots, dotted, group, NO_LINE, path, place, ring, stamp, stroke, type Markup } from './svg';

export const SPARKLE = 'M0-10Q1.2-1.2 10 0Q1.2 1.2 0 10Q-1.2 1.2-10 0Q-1.2-1.2 0-10Z';

/** Opens to the right. */
export const crescent = (radius: number) =>
  `M${radius * 0.6} ${-radius * 0.8}A${radius} ${radius} 0 1 0 ${radius * 0.6} ${radius * 0.8}` +
  `A${radius * 0.83} ${radius * 0.83} 0 1 1 ${radius * 0.6} ${-radius * 0.8}Z`;

/** Stars and specks round the rim of a design. */
export function sparkles({ random, line }: Pen): Markup {
  // Each star has its own sector of 60 degrees and keeps to 15 to 50 degrees within it, so
  // neighbours are at least 25 degrees apart. The specks below may fall at any angle.
  const stars = times(6, (index) => {
    const [x, y] = polar(random.between(178, 200), index * 60 + random.between(15, 50));
    return { x, y, scale: random.between(0.5, 1.1) };
  });
  const specks = times(14, () => polar(random.between(165, 205), random.between(0, 360)));
  return [stamp(stars, path(SPARKLE, line, NO_LINE)), dots(specks, 2.6)];
}

/** A chain of beads that hangs from the point and ends in a drop. */
export const pendant = (pen: Pen, [x, y]: Point, length: number): Markup =>
  place(
    { x, y },
    dotted(`M0 0V${length}`, 3, 6.5),
    place({ y: length + 2, turn: 180 }, path(pointed(22, 6), pen.flat.cool, { 'stroke-width': pen.thin })),
  );

/**
 * Squaring one of the random factors keeps most dots close to the rim at 158, thinning inwards to
 * 112. A wedge of 190 dots is made once and repeated six times, which gives 1140 dots for the
 * markup of 190.
 */
function stippledHalo({ random, thin }: Pen): Markup {
  const speck = () =>
    polar(158 - 46 * random.between(0, 1) * random.between(0, 1) ** 2, random.between(0, 60));
  return [stroke(disc(160), thin), ring(6, 0, dots(times(190, speck), 1.4))];
}

function splashes({ random, flat }: Pen): Markup {
  const splash = (spread: number, radius: number) =>
    circle(
      polar(random.between(spread * 0.5, spread), random.between(0, 360)),
      radius,
      random.pick([flat.main, flat.cool, flat.gold]),
    );
  // The opacity applies to each circle and not to the group as a whole, so overlapping washes
  // deepen like paint.
  return group(
    { ...NO_LINE, 'fill-opacity': 0.3 },
    times(9, () => splash(105, random.between(45, 85))),
    times(16, () => splash(210, random.between(2, 9))),
  );
}

/**
 * The 24 rays are 15 degrees apart, and the turn of 7.5 puts a dotted ray midway between each
 * pair.
 */
const sunburst = ({ thin }: Pen): Markup => [
  stroke(disc(132), thin),
  ring(24, 0, stroke('M0-142V-186', thin), place({ turn: 7.5 }, dotted('M0-144V-172', 2, 6))),
];

const diamonds = ({ thin }: Pen): Markup => [
  stroke(polygon(4, 192) + polygon(4, 182), thin),
  dotted(disc(152), 2.4, 8),
];

/** Something to set a free-standing design against, in keeping with the style. */
export function backdrop(pen: Pen): Markup {
  switch (pen.style) {
    case 'watercolour':
      return splashes(pen);
    case 'dotwork':
      return [stippledHalo(pen), sparkles(pen)];
    case 'vermilion':
      return circle([24, -30], 132, '#c8372a', { ...NO_LINE, opacity: 0.9 });
    case 'oldSchool':
      return [
        circle([0, 0], 138, pen.flat.gold, { ...NO_LINE, opacity: 0.6 }),
        dotted(disc(150), 4, 12),
        sparkles(pen),
      ];
    // Reached by `fineLine` and `blackwork`, which get either ornament with equal odds.
    default:
      return pen.random.pick([sunburst, diamonds])(pen);
  }
}
