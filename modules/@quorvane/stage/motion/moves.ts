import type { Color, Vec2 } from '../geometry';
import type { Action } from './Action';
import { Absolute, type Mover, moversFor, Relative } from './fields';
import { motion } from './steps';

type Place = Readonly<Vec2>;

const to = (seconds: number, values: object): Action =>
  motion(seconds, (target) => moversFor(target, values, false));

const by = (seconds: number, values: object): Action =>
  motion(seconds, (target) => moversFor(target, values, true));

export const moveTo = (seconds: number, { x, y }: Place): Action => to(seconds, { x, y });
export const moveBy = (seconds: number, { x, y }: Place): Action => by(seconds, { x, y });

export const scaleTo = (seconds: number, x: number, y = x): Action => to(seconds, { scaleX: x, scaleY: y });

/** Multiplies the scale. */
export function scaleBy(seconds: number, x: number, y = x): Action {
  const grow = (target: object, field: string, factor: number): Mover => {
    const growth = (Reflect.get(target, field) as number) * (factor - 1);
    return new Relative(target, field, (share) => growth * share);
  };
  return motion(seconds, (target) => [grow(target, 'scaleX', x), grow(target, 'scaleY', y)]);
}

/** Clockwise degrees; more than 360 make full turns. `0 -` instead of a minus sign avoids -0. */
export const rotateTo = (seconds: number, clockwise: number): Action => to(seconds, { angle: 0 - clockwise });
/** Clockwise degrees. */
export const rotateBy = (seconds: number, clockwise: number): Action => by(seconds, { angle: 0 - clockwise });

/** Skews the node: leans its y axis clockwise by `x` degrees, and its x axis by `y` degrees. */
export const tiltBy = (seconds: number, x: number, y: number): Action =>
  by(seconds, { rotationX: x, rotationY: y });

export const fadeTo = (seconds: number, opacity: number): Action => to(seconds, { opacity });
export const fadeIn = (seconds: number): Action => fadeTo(seconds, 255);
export const fadeOut = (seconds: number): Action => fadeTo(seconds, 0);
export const tintTo = (seconds: number, color: Readonly<Color>): Action =>
  to(seconds, { color: { r: color.r, g: color.g, b: color.b } });

/** Returns the height at a share of the way, in a row of equal jumps. */
function arc(share: number, height: number, jumps: number): number {
  const jumpShare = (share * jumps) % 1;
  return 4 * height * jumpShare * (1 - jumpShare);
}

export function jumpTo(seconds: number, end: Place, height: number, jumps: number): Action {
  const { x, y } = end;
  return motion(seconds, (target) => {
    const from = target as Vec2;
    const start = { x: from.x, y: from.y };
    return [
      new Absolute(target, 'x', (share) => (share === 1 ? x : start.x + (x - start.x) * share)),
      new Absolute(target, 'y', (share) =>
        share === 1 ? y : start.y + (y - start.y) * share + arc(share, height, jumps),
      ),
    ];
  });
}

export function jumpBy(seconds: number, offset: Place, height: number, jumps: number): Action {
  const { x, y } = offset;
  return motion(seconds, (target) => [
    new Relative(target, 'x', (share) => x * share),
    new Relative(target, 'y', (share) => (share === 1 ? y : y * share + arc(share, height, jumps))),
  ]);
}

/** Moves along a curve from the current position to the end, bent by two control points. */
export function bezierTo(seconds: number, control1: Place, control2: Place, end: Place): Action {
  const points = [{ ...control1 }, { ...control2 }, { ...end }];
  return motion(seconds, (target) =>
    (['x', 'y'] as const).map((axis) => {
      const start = (target as Vec2)[axis];
      const [a, b, last] = points.map((point) => point[axis]);
      return new Absolute(target, axis, (t) => {
        const rest = 1 - t;
        return rest ** 3 * start + 3 * rest * rest * t * a + 3 * rest * t * t * b + t ** 3 * last;
      });
    }),
  );
}
