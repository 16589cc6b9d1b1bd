// Random choices for the tasks of a day or of a battle pass.

import type { MetaCondition } from '../../conditions/MetaCondition';

export interface CountRange {
  min: number;
  max: number;
  /** 1 if omitted or not positive. */
  step?: number;
}

/**
 * What the game counts of the player's actions: merges, items from generators, created items, filled orders,
 * and resources spent and earned.
 */
export type TrackingName =
  'mergeCount' | 'emitCount' | 'createCount' | 'tasksCompleteCount' | 'spendCount' | 'earnCount';

export interface TaskType {
  trackingName: TrackingName;
  conditions?: readonly Pick<MetaCondition, 'check'>[];
}

export const pickAny = <T>(list: readonly T[]): T | undefined =>
  list[Math.floor(Math.random() * list.length)];

export function pickCount(count: number | CountRange): number {
  if (typeof count === 'number') return count;
  const { min, max, step } = count;
  const width = step && step > 0 ? step : 1;
  const steps = Math.max(0, Math.floor((max - min) / width));
  return pickAny(Array.from({ length: steps + 1 }, (_, index) => min + index * width))!;
}

/** Returns the types with the given names that exist, aren't used up and fit the player now. */
export const usableTypes = <T extends TaskType>(
  names: readonly string[],
  types: Readonly<Record<string, T | undefined>>,
  used: ReadonlySet<T>,
): T[] =>
  names
    .map((name) => types[name])
    .filter((type): type is T => type !== undefined && !used.has(type))
    .filter(({ conditions = [] }) => conditions.every((condition) => condition.check()));
