import type { EventLevel, EventLevelTable } from '#scripts/meta/modules/events/EventLevel';

interface LevelCurve {
  /** The number of the first level. */
  from?: 0 | 1;
  to: number;
  /** Points from each of the first levels to the next. */
  first: readonly number[];
  /** Points of the level before the top one. If left out, the points rise evenly up to `top`. */
  beforeTop?: number;
  /** Points of the top level, which is `to`; null or 0 if nobody goes beyond it. */
  top: number | null;
}

/** Points that aren't given are rounded to multiples of this. */
const STEP = 5;

/** Makes levels that pay nothing themselves. Between the given ones, the points rise evenly. */
export function rising({ from = 1, to, first, beforeTop, top }: LevelCurve): EventLevelTable {
  const begin = from + first.length - 1;
  // Between the levels `begin` and `end`, the points rise from `low` to `high`.
  const [low, end, high] = [first.at(-1) ?? 0, beforeTop === undefined ? to : to - 1, beforeTop ?? top ?? 0];
  const points = (level: number): number | null => {
    if (level === to) return top;
    if (level <= begin) return first[level - from];
    return Math.round((low + ((high - low) * (level - begin)) / (end - begin)) / STEP) * STEP;
  };
  const levels = Array.from({ length: to - from + 1 }, (_, index) => from + index);
  const row = (level: number): EventLevel => ({ pointsNeededForNextLevel: points(level), reward: [] });
  return Object.fromEntries(levels.map((level) => [level, row(level)]));
}

/** Makes levels from their points, starting at level 0. They pay nothing themselves. */
export const levelsOf = (points: readonly number[]): EventLevelTable =>
  Object.fromEntries(
    points.map((pointsNeededForNextLevel, level) => [level, { pointsNeededForNextLevel, reward: [] }]),
  );
