import { type Paint, paints } from '#assets/rooms/art/paints';
import type { Point, Spot } from '#assets/rooms/art/space';
import { drawLayer } from '../compose';
import { ball, block, card, drum, type Solid } from '../rooms/kit/solids';
import { mix } from '../shapes/pen';
import { group, type Ink, oval, path, polygon } from '../ui/draw';
import { ROUND } from './isometric';

// What buildings of the board are made of. x runs to the lower right, z to the lower left, y up.

/**
 * A roof with two visible sides. `sidesOf` returns the left one, which is lit, and then the right one. Its
 * `corner` takes -1 to 1 for x and z, from one edge of the roof to the other, and 0 to 1 for the height.
 */
function shell(
  at: Point,
  size: Point,
  sidesOf: (corner: (x: number, y: number, z: number) => Point) => [Point[], Point[]],
  paint: Paint,
): Solid {
  const [w, h, d] = size;
  return {
    at,
    size,
    draw({ ink, to }) {
      const corner = (x: number, y: number, z: number): Point => [
        at[0] + (x * w) / 2,
        at[1] + y * h,
        at[2] + (z * d) / 2,
      ];
      const [light, base, deep] = paint;
      const [left, right] = sidesOf(corner).map((side) => polygon(side.map((point) => to(...point))));
      return (
        path(right!, { fill: ink.down(mix(base, deep, 0.35), deep), stroke: deep, thick: 3 }) +
        path(left!, { fill: ink.down(light, base), stroke: base, thick: 3 })
      );
    },
  };
}

/** A ridge roof; "x" lets the ridge run to the lower right. */
export const gable = (at: Point, size: Point, paint: Paint, ridge: 'x' | 'z' = 'x'): Solid =>
  shell(
    at,
    size,
    (c) =>
      ridge === 'x'
        ? [
            [c(-1, 0, 1), c(1, 0, 1), c(1, 1, 0), c(-1, 1, 0)],
            [c(1, 0, 1), c(1, 0, -1), c(1, 1, 0)],
          ]
        : [
            [c(-1, 0, 1), c(1, 0, 1), c(0, 1, 1)],
            [c(1, 0, 1), c(1, 0, -1), c(0, 1, -1), c(0, 1, 1)],
          ],
    paint,
  );

/** A roof with four sides that meet in a point. */
export const hip = (at: Point, size: Point, paint: Paint): Solid =>
  shell(
    at,
    size,
    (c) => [
      [c(-1, 0, 1), c(1, 0, 1), c(0, 1, 0)],
      [c(1, 0, 1), c(1, 0, -1), c(0, 1, 0)],
    ],
    paint,
  );

/** A sloping striped cloth over a door on the left or the right wall. */
export function awning(at: Point, width: number, paint: Paint, wall: 'left' | 'right' = 'left'): Solid {
  const [drop, reach] = [12, 14];
  const size: Point = wall === 'left' ? [width, drop, reach] : [reach, drop, width];
  return {
    at: wall === 'left' ? [at[0], at[1], at[2] + reach / 2] : [at[0] + reach / 2, at[1], at[2]],
    size,
    draw({ to }) {
      const count = Math.max(4, Math.round(width / 8));
      return Array.from({ length: count }, (_, i) => {
        const [from, end] = [i, i + 1].map((part) => (part / count - 0.5) * width) as [number, number];
        const place = (along: number, y: number, out: number): Spot =>
          wall === 'left'
            ? to(at[0] + along, at[1] + y, at[2] + out)
            : to(at[0] + out, at[1] + y, at[2] - along);
        const d = polygon([
          place(from, drop, 0),
          place(end, drop, 0),
          place(end, 0, reach),
          place((from + end) / 2, -3, reach),
          place(from, 0, reach),
        ]);
        return path(d, { fill: i % 2 ? '#fffaf0' : paint[wall === 'left' ? 1 : 2] });
      }).join('');
    },
  };
}

/** Something flat on the left wall of a body, such as a door. The wall stands at `z`. */
export const onLeft = (x: number, y: number, z: number, w: number, h: number, paint: Paint): Solid =>
  block([x, y, z + 1], [w, h, 2], paint, 0.8);
/** Something flat on the right wall of a body. The wall stands at `x`. */
export const onRight = (x: number, y: number, z: number, w: number, h: number, paint: Paint): Solid =>
  block([x + 1, y, z], [2, h, w], paint, 0.8);

const glass: Paint = ['#e9fbff', '#a9def2', '#6fb2d2'];
export const lamplight: Paint = ['#fff6c4', '#ffe08a', '#f5b54a'];

interface House {
  at?: readonly [x: number, z: number];
  size: Point;
  wall: Paint;
  roof: Paint;
  /** Height of the roof, unless it is flat. */
  rise?: number;
  /** A roof without a ridge: "hip" ends in a point, and "none" is flat. */
  ridge?: 'hip' | 'none';
  doorPaint?: Paint;
  panes?: Paint;
  /** Rows of windows. */
  floors?: number;
}

/** A body with a door on the left wall, windows on both and a roof over it. */
export function house({
  at: [x, z] = [0, 0],
  size: [w, h, d],
  wall,
  roof,
  rise = 26,
  ridge,
  doorPaint = paints.walnut,
  panes = glass,
  floors = 1,
}: House): Solid[] {
  const body = block([x, 0, z], [w, h, d], wall, 1);
  const [leftWall, rightWall] = [z + d / 2, x + w / 2];
  const storey = h / floors;
  const windows = Array.from({ length: floors }, (_, floor) => {
    const y = floor * storey + storey * 0.36;
    const tall = storey * 0.42;
    const spots = (length: number) => (length > 34 ? [-length * 0.25, length * 0.25] : [0]);
    const besideDoor = [w * 0.28];
    return [
      ...(floor === 0 ? besideDoor : spots(w)).map((dx) =>
        onLeft(x + dx, y, leftWall, Math.min(12, w * 0.26), tall, panes),
      ),
      ...spots(d).map((dz) => onRight(rightWall, y, z - dz, Math.min(12, d * 0.26), tall, panes)),
    ];
  }).flat();
  const door = onLeft(x - w * 0.18, 0, leftWall, 13, Math.min(24, storey * 0.72), doorPaint);
  const cover: Point = [w + 9, rise, d + 9];
  const top =
    ridge === 'none'
      ? block([x, h, z], [w + 5, 4, d + 5], roof, 1)
      : (ridge === 'hip' ? hip : gable)([x, h, z], cover, roof);
  return [body, ...windows, door, top];
}

export const pillar = (x: number, z: number, radius: number, height: number, paint: Paint, y = 0): Solid =>
  drum([x, y, z], radius * ROUND, height, paint);
export const cone = (x: number, y: number, z: number, radius: number, height: number, paint: Paint): Solid =>
  drum([x, y, z], radius * ROUND, height, paint, 0.5);
export const dome = (x: number, y: number, z: number, radius: number, paint: Paint, squash = 1): Solid =>
  ball([x, y, z], radius, paint, squash);

export const tree = (x: number, z: number, size = 1, crown: Paint = paints.green): Solid[] => [
  drum([x, 0, z], 3 * size, 16 * size, paints.walnut),
  ball([x, 12 * size, z], 13 * size, crown),
  ball([x + 3 * size, 26 * size, z - 1], 9 * size, crown),
];

export const fir = (x: number, z: number, size = 1): Solid[] => [
  drum([x, 0, z], 3 * size, 8 * size, paints.walnut),
  ...[0, 1, 2].map((i) =>
    cone(x, (7 + i * 12) * size, z, (12 - i * 3) * size, 20 * size, i === 2 ? paints.snow : paints.teal),
  ),
];

/** A fence along the two near edges of the plot, with a gap. */
export const fence = (paint: Paint = paints.white, edge = 46): Solid[] => [
  ...[-44, -30, 18, 32, 44].map((x) => block([x, 0, edge], [4, 13, 3], paint, 1)),
  ...[44, 30, 16, 2, -12, -26, -40].map((z) => block([edge, 0, z], [3, 13, 4], paint, 1)),
  block([-37, 6, edge], [16, 3, 2], paint, 0.5),
  block([31, 6, edge], [28, 3, 2], paint, 0.5),
  block([edge, 6, 2], [2, 3, 88], paint, 0.5),
];

/** Counts the calls of `thing`, as each needs ids of its own. */
let things = 0;
/** An emoji that stands on the ground, or at the height `y`; `size` is its own height. */
export const thing = (name: string, x: number, z: number, size: number, y = 0): Solid =>
  card([x, y, z], size, size, () =>
    group(
      { move: `translate(${-size / 2} ${-size}) scale(${size / 32})` },
      drawLayer(name, `board${things++}-`),
    ),
  );

/** A drawing that faces the viewer. 0/0 is the middle of its lower edge. */
export const sketch = (
  x: number,
  z: number,
  width: number,
  height: number,
  draw: (ink: Ink) => string[],
  y = 0,
) => card([x, y, z], width, height, (ink) => draw(ink).join(''));

export const pennant = (x: number, y: number, z: number, paint: Paint = paints.coral): Solid =>
  sketch(
    x,
    z,
    26,
    34,
    () => [
      path('M0 0V-32', { stroke: '#8a5a34', thick: 2.6 }),
      path('M1 -32L24 -25L1 -17Z', { fill: paint[1], stroke: paint[2], thick: 1.4 }),
    ],
    y,
  );

export const pumpkin = (x: number, z: number, size: number): Solid =>
  sketch(x, z, size, size, (ink) => [
    group(
      { move: `scale(${size / 24})` },
      path('M0 -17Q-1 -22 4 -23', { stroke: '#5b8f3a', thick: 4 }),
      ...[-7, 7, -3.5, 3.5, 0].map((dx, i) =>
        oval(dx, -8, i < 2 ? 6 : 5, 8.6, { fill: ink.down('#ffb85a', '#ef8226', '#c85f17') }),
      ),
    ),
  ]);
