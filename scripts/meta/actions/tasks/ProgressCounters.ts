import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

export type Counter = number | Readonly<Record<string, number>>;

/** What the player has done in all, by kind. Some kinds are counted for each resource or item. */
export type ProgressCounters = Readonly<Record<string, Counter | undefined>>;

export interface TrackedTask {
  trackingName: string;
  /** Resource numbers or item names that count; none for a plain counter. */
  trackingData?: readonly (string | number)[];
  /** The counter when the task was drawn. */
  startCount: Counter;
  /** How far the counter has to rise above `startCount`. */
  count: number;
}

/** Returns the counter from which the task measures its progress. */
export function startCountOf(
  counters: ProgressCounters,
  { trackingName, trackingData }: Pick<TrackedTask, 'trackingName' | 'trackingData'>,
): Counter {
  const counter = counters[trackingName];
  if (!trackingData) return typeof counter === 'number' ? counter : 0;
  const counts = typeof counter === 'object' ? counter : {};
  return Object.fromEntries(trackingData.map((key) => [key, counts[key] ?? 0]));
}

/** What the player has done since he got the task. */
export function countSince(counters: ProgressCounters, task: TrackedTask): number {
  const counter = counters[task.trackingName];
  const { startCount, trackingData = [] } = task;
  if (!counter) return 0;
  if (typeof counter === 'number') return counter - Number(startCount);
  const start = typeof startCount === 'object' ? startCount : {};
  const keys = new Set(trackingData.map(String).filter((key) => key in counter));
  return [...keys].reduce((sum, key) => sum + counter[key]! - (start[key] ?? 0), 0);
}

/** A counter that has never moved completes nothing. */
export const isReached = (counters: ProgressCounters, task: TrackedTask): boolean =>
  Boolean(counters[task.trackingName]) && countSince(counters, task) >= task.count;

/**
 * Whether selling an item may have completed the task, given the resources for which items are sold. The
 * caller then closes the item panel, which offers to undo the sale: the task would stay complete.
 */
export const isReachedBySelling = (
  { trackingName, trackingData = [] }: TrackedTask,
  ...resources: readonly number[]
): boolean => trackingName === 'earnCount' && trackingData.some((key) => resources.includes(Number(key)));

// For the actions that draw and check tasks.
export const { money, cup } = resourcesEnum;
