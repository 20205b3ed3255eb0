import { times } from '../../seed/lists';

export type Point = readonly [x: number, y: number];

export const lerp = (from: number, to: number, share: number) => from + (to - from) * share;

/** Angles are in degrees, clockwise from straight up, as in a `rotate` transform. */
export function polar(radius: number, angle: number, [x, y]: Point = [0, 0]): Point {
  const radians = (angle * Math.PI) / 180;
  return [x + radius * Math.sin(radians), y - radius * Math.cos(radians)];
}

/** Calls `make` with `count` even steps from `from` to `to`, both included. */
export const steps = <T>(
  count: number,
  from: number,
  to: number,
  make: (value: number, index: number) => T,
): T[] => times(count, (index) => make(lerp(from, to, index / (count - 1)), index));

export const polyline = (points: readonly Point[]) => `M${points.join(' ')}`;

export const polygon = (sides: number, radius: number, turn = 0) =>
  `${polyline(times(sides, (index) => polar(radius, turn + (index * 360) / sides)))}Z`;

export const disc = (radius: number) =>
  `M0 ${-radius}a${radius} ${radius} 0 0 1 0 ${2 * radius}a${radius} ${radius} 0 0 1 0 ${-2 * radius}Z`;

/** A smooth curve through the points, along which stems, bodies and quills are laid out. */
export function spine(points: readonly Point[]) {
  const knot = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))] ?? [0, 0];
  const point = (along: number): Point => {
    const position = along * (points.length - 1);
    const index = Math.floor(position);
    const t = position - index;
    const blend = (axis: 0 | 1) => {
      const [a, b, c, d] = [
        knot(index - 1)[axis],
        knot(index)[axis],
        knot(index + 1)[axis],
        knot(index + 2)[axis],
      ];
      return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    };
    return [blend(0), blend(1)];
  };
  const heading = (along: number) => {
    const [[x1, y1], [x2, y2]] = [point(Math.max(0, along - 0.012)), point(Math.min(1, along + 0.012))];
    return (Math.atan2(x2 - x1, y1 - y2) * 180) / Math.PI;
  };
  const beside = (along: number, distance: number) => polar(distance, heading(along) + 90, point(along));
  const samples = points.length * 12;
  const edge = (distance: (along: number) => number) =>
    steps(samples, 0, 1, (along) => beside(along, distance(along)));

  return {
    beside,
    line: () => polyline(edge(() => 0)),
    /** The placement that points a drawing along the curve. */
    at(along: number, turn = 0, distance = 0) {
      const [x, y] = beside(along, distance);
      return { x, y, turn: heading(along) + turn };
    },
    /** The strip between two shares of the half width, -1 being the left edge and 1 the right. */
    band: (halfWidth: (along: number) => number, left = -1, right = 1) =>
      `${polyline([...edge((along) => halfWidth(along) * left), ...edge((along) => halfWidth(along) * right).reverse()])}Z`,
  };
}
