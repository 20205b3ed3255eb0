/*
 * Draws three peaks above a lake inside a geometric frame. The scene is painted from far to near
 * within one clip: sun, peaks, water, ripples, pines. `SHORE` ties it together as the foot of the
 * peaks and the top of the water. The frame outline fills the sky, clips the scene and is stroked
 * once more at the end to cover the cut edges.
 */
import { times } from '../../seed/lists';
import { disc, lerp, polygon, polyline, steps, type Point } from '../drawing/geometry';
import { SPARKLE, sparkles } from '../drawing/ornaments';
import type { Motif, Pen } from '../drawing/pen';
import {
  circle,
  clip,
  dots,
  dotted,
  NO_LINE,
  path,
  place,
  rect,
  ring,
  stamp,
  stroke,
  type Markup,
} from '../drawing/svg';

const SHORE = 62;
/**
 * The foot of the trunk is at the origin, so scaling a pine keeps it standing on its spot.
 */
const PINE = 'M0-52 6-36 3-37 10-22 5-24 14-7 2-10V0H-2V-10L-14-7-5-24-10-22-3-37-6-36Z';

function peak(pen: Pen, [x, top]: Point, spread: number): Markup {
  // `down &&` gives no jitter at the first step, so the three slopes start at exactly the same
  // summit. Further down the jitter moves x alone, and the last point always lands on `SHORE`.
  const slope = (side: number, roughness: number) =>
    steps(8, 0, 1, (down): Point => [
      x + side * spread * down + (down && pen.random.between(-roughness, roughness)),
      lerp(top, SHORE, down),
    ]);
  const [left, ridge, right] = [slope(-1, 7), slope(0.1, 15), slope(1, 7)];
  // Runs down the right slope and back up the ridge. `reverse` works in place, so it is applied to
  // copies.
  const shadow = `${polyline([...right, ...[...ridge].reverse()])}Z`;
  const crags = left.slice(1, 6).map(([cragX, cragY]) => `M${cragX} ${cragY}l14 8-3 12`);
  return [
    path(`${polyline([...[...left].reverse(), ...right])}Z`, pen.paper),
    path(shadow, pen.flat.cool, { 'stroke-width': pen.thin }),
    clip(
      shadow,
      stroke(
        steps(26, top - 90, SHORE, (y) => `M${x - 20} ${y}l${spread + 30} ${spread}`).join(''),
        pen.thin * 0.7,
        pen.vein,
      ),
    ),
    stroke(crags.join(''), pen.thin),
  ];
}

export const mountain: Motif = (pen) => {
  const { random } = pen;
  // The echo is painted before the filled frame, so it shows just where it sticks out. With the
  // first pair, the circle of 162 appears beyond the sides of the square, which lie about 139 from
  // the centre.
  const [frame, echo] = random.pick([
    [polygon(4, 196), disc(162)],
    [disc(164), polygon(4, 204)],
    [polygon(6, 178), polygon(6, 190, 30)],
  ]);
  const pines = [-128, -106, -84, -62, 70, 94, 118].map((x) => ({
    x,
    y: SHORE + 4,
    scale: random.between(0.75, 1.3),
  }));
  // Two dashes share a row with a gap of 12 between them.
  const ripples = steps(
    9,
    SHORE + 12,
    176,
    (y) => `M${random.between(-90, -30)} ${y}h${random.between(24, 50)}m12 0h${random.between(30, 70)}`,
  );
  return [
    sparkles(pen),
    stroke(echo, pen.thin),
    dotted('M0-222V222', 3, 8),
    path(frame, pen.shaded.gold),
    clip(
      frame,
      dots(
        times(40, () => [random.between(-150, 150), random.between(-180, -20)]),
        1.8,
      ),
      place({ x: 46, y: -78 }, ring(28, 0, stroke('M0-44V-58', pen.thin)), circle([0, 0], 36, pen.flat.main)),
      place({ x: -40, y: -122 }, path(SPARKLE, pen.line, NO_LINE)),
      peak(pen, [86, random.between(-44, -20)], 100),
      peak(pen, [-98, random.between(-36, -14)], 90),
      peak(pen, [-14, random.between(-96, -76)], 122),
      rect([-200, SHORE], 400, 150, pen.shaded.cool),
      stroke(ripples.join(''), pen.thin * 1.2, pen.vein),
      stamp(pines, path(PINE, pen.line, { stroke: pen.paper, 'stroke-width': 0.8 })),
    ),
    stroke(frame, pen.bold * 1.3),
  ];
};
