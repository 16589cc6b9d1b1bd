import { cashDashLevels } from '#scripts/configs/event-games/events/cashDash';
import { seasonPasses } from '#scripts/configs/event-games/events/seasonPasses';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import type { Gain } from './PassTasks';

interface Pass {
  levels: EventLevelTable;
  days: number;
  /** What it counts. */
  by: keyof Gain;
}

const [spring, , , , month] = seasonPasses;

export const passesFromLevel = spring.record.requiredUserLevel!;

export const passes = {
  season: { levels: spring.levels!, days: 18, by: 'points' },
  'turn of the month': { levels: month.levels!, days: 8, by: 'points' },
  'cash dash': { levels: cashDashLevels, days: 2, by: 'coins' },
} satisfies Record<string, Pass>;

/** The last one with a reward. */
export const lastLevel = ({ levels }: Pass): number => Object.keys(levels).length - 1;

function levelFor(pass: Pass, gained: number): number {
  let [level, rest] = [0, gained];
  for (; level < lastLevel(pass); level++) {
    rest -= pass.levels[level]!.pointsNeededForNextLevel!;
    if (rest < 0) break;
  }
  return level;
}

/** Where the pass ends for somebody, whenever in his story it begins: from the worst to the best time. */
export function levelsReached(pass: Pass, gains: readonly Gain[]): number[] {
  const begins = gains.slice(0, gains.length - pass.days);
  const levels = begins.map((_, day) => {
    const days = gains.slice(day, day + pass.days);
    return levelFor(
      pass,
      days.reduce((sum, gain) => sum + gain[pass.by], 0),
    );
  });
  return levels.sort((one, other) => one - other);
}
