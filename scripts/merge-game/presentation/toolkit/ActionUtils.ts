import {
  type Action,
  call,
  ease,
  fadeIn,
  jumpTo,
  moveTo,
  parallel,
  scaleTo,
  sequence,
  type Vec2,
  vec2,
} from '@quorvane/stage';

type Point = Readonly<Vec2>;

export interface BezierArcOptions {
  /** Whether the curve rises whatever the direction of the flight. */
  alwaysUp?: boolean;
  /** -1 makes the curve bulge to the other side. Ignored with `alwaysUp`. */
  side?: number;
}

export interface BounceOptions {
  /** Scale at the end. */
  scale?: number;
  minScale?: number;
  maxScale?: number;
  /** Seconds that the item takes to reach `scale`. The next two are for `minScale` and `maxScale`. */
  duration?: number;
  minDuration?: number;
  maxDuration?: number;
}

export interface SpitOutOptions {
  /** Seconds of the jump. */
  duration?: number;
  /** Scale at which the item comes to rest. */
  normalScale?: number;
  /** Largest scale during the jump, as a multiple of `normalScale`. */
  scaleCoef?: number;
  /** How far before its place the jump ends; the item slides the rest of the way. */
  shift?: number;
  uponLanding?: () => void;
  /**
   * Height of the jump. By default a quarter of its length, but at least 100. `spitOutAdaptive` ignores it.
   */
  arcHeight?: number;
}

const FLIGHT = { duration: 0.39, normalScale: 1, scaleCoef: 1.36, shift: 10, uponLanding: () => {} };
const SLIDE_SECONDS = 0.15;
/**
 * How far the second control point of a curved flight is from the straight line, as a share of that line's
 * length. The flight itself bends less than half as far.
 */
const BULGE = 0.3;

const distance = (from: Point, to: Point): number => Math.hypot(to.x - from.x, to.y - from.y);

/** Returns the two control points and the end of a curved flight. */
function bezierArc(from: Point, to: Point, { alwaysUp, side }: BezierArcOptions = {}): [Vec2, Vec2, Vec2] {
  const x = to.x - from.x;
  const y = to.y - from.y;
  // An arc to the left hangs down unless it is turned over.
  const isDown = x < 0;
  const turned = alwaysUp ? (isDown ? -1 : 1) : side || 1;
  const bulge = BULGE * turned;
  const middle = vec2(from.x + x / 2 - y * bulge, from.y + y / 2 + x * bulge);
  return [vec2(from.x, from.y), middle, vec2(to.x, to.y)];
}

/** Shrinks, swells and settles. */
function bounce(options: BounceOptions = {}): Action {
  const { scale, minScale, maxScale, duration, minDuration, maxDuration } = options;
  const steps = sequence(
    scaleTo(minDuration || 0.15, minScale || 0.8),
    scaleTo(maxDuration || 0.3, maxScale || 1.35),
    scaleTo(duration || 0.125, scale || 1),
  );
  return ease(steps, 'sineInOut');
}

/** Makes an item jump out of something and land in its place. */
function spitOut(from: Point, to: Point, options: SpitOutOptions = {}): Action {
  const { duration, normalScale, scaleCoef, shift, uponLanding, arcHeight } = { ...FLIGHT, ...options };
  const length = distance(from, to);
  const slideShare = length > 0 ? shift / length : 0;
  const landing = vec2(to.x - (to.x - from.x) * slideShare, to.y - (to.y - from.y) * slideShare);
  return sequence(
    parallel(
      jumpTo(duration, landing, arcHeight ?? Math.max(100, length / 4), 1),
      sequence(scaleTo(duration / 2, normalScale * scaleCoef), scaleTo(duration / 2, normalScale * 0.94)),
      fadeIn(0.1 * duration),
    ),
    call(uponLanding),
    parallel(scaleTo(0.01, normalScale), ease(moveTo(SLIDE_SECONDS, to), 'quadOut')),
  );
}

/** Like `spitOut`, with a jump that suits the distance: long ones are flatter and faster. */
function spitOutAdaptive(from: Point, to: Point, options: SpitOutOptions = {}): Action {
  const { duration, scaleCoef, shift, ...rest } = { ...FLIGHT, ...options };
  const length = distance(from, to);
  // 1 for jumps over up to 135 units, and less the longer they are.
  const arcShare = Math.min(1, Math.sqrt(135 / length));
  // The flatter the jump, the less the item grows on the way.
  const flattest = (1 + scaleCoef) / 2;
  // Jumps over more than 500 units are faster, but no more than 1.3 times.
  const speedFactor = Math.min(Math.max(Math.sqrt(length / 500), 1), 1.3);
  return spitOut(from, to, {
    ...rest,
    arcHeight: 40 + 80 * arcShare,
    scaleCoef: flattest + (scaleCoef - flattest) * arcShare,
    duration: duration / speedFactor,
    // The given `shift` is for a jump over 400 units.
    shift: (shift * length) / 400,
  });
}

/** Flights over the board. Scales are absolute, and points are in the coordinates of the node's parent. */
export const ActionUtils = { bezierArc, bounce, spitOut, spitOutAdaptive };
