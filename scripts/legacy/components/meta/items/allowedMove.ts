import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import type { RotatedBox } from '../../services/collisionDetector';
import type { Point } from '../roomGlobals';

export const ZERO: Point = { x: 0, y: 0 };

export const plus = (a: Point, b: Point, times = 1): Point => ({
  x: a.x + b.x * times,
  y: a.y + b.y * times,
});

/** Returns a tenth of the way, within limits, so that nothing jumps after a quick finger. */
export function stepTowards(pending: Point): Point {
  const [x, y] = [Math.abs(pending.x), Math.abs(pending.y)];
  const longest = Math.max(x, y);
  const longestStep = Math.min(50, Math.max(0.1, longest / 10));
  const share = (distance: number): number => {
    // The shorter way takes smaller steps, so that the direction stays the same.
    const slowed = Math.min(x, y) > 0.1 ? (longestStep * distance) / longest : longestStep;
    return Math.min(distance, slowed);
  };
  return { x: Math.sign(pending.x) * share(x), y: Math.sign(pending.y) * share(y) };
}

interface Attempt {
  /** Of the item, relative to its position. */
  box: RotatedBox;
  position: Point;
  step: Point;
  /** Where the item may stand. */
  places: readonly number[];
  /** Returns the one kind of place that the box lies on, or false. */
  find(box: RotatedBox): number | false;
}

export interface AllowedMove {
  isAllowed: boolean;
  /** As much of the step as is allowed. */
  move: Point;
  /**
   * The kind of place to which the step leads, even if the item may not stand there. If the whole step leads
   * to none, that of a part of the step along one axis.
   */
  place: number | false;
  /** The item's area after the move. For items that can stand anywhere, the one before it. */
  box: RotatedBox;
}

/** Returns the whole step, or the part of it that leads along the edge. */
export function findAllowedMove({ box, position, step, places, find }: Attempt): AllowedMove {
  const standing = { ...box, x: box.x + position.x, y: box.y + position.y };
  const moves = [step, { x: step.x, y: 0 }, { x: 0, y: step.y }];
  const tries = moves.map((move) => {
    const { x, y, width, height } = standing;
    const moved = { x: x + move.x, y: y + move.y, width, height };
    return { move, box: moved, place: find(moved) };
  });
  const place = tries.find((one) => one.place !== false)?.place ?? false;
  if (places.includes(itemPlaces.all)) return { isAllowed: true, move: step, place, box: standing };
  // A part that is zero doesn't count: the item wouldn't move.
  const found = tries.find(
    (one, i) =>
      one.place !== false && places.includes(one.place) && (i === 0 || one.move.x !== 0 || one.move.y !== 0),
  );
  if (found) return { isAllowed: true, move: found.move, place, box: found.box };
  return { isAllowed: false, move: ZERO, place, box: standing };
}
