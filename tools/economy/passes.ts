import { cashDashLevels } from '#scripts/configs/event-games/events/cashDash';
import { officePartyNew } from '#scripts/configs/event-games/events/officePartyNew';
import { seasonPasses } from '#scripts/configs/event-games/events/seasonPasses';
import { swimDay } from '#scripts/configs/event-games/events/swimDay';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import type { Gain } from './PassTasks';

interface Pass {
  levels: EventLevelTable;
  days: number;
  /** What the pass counts. */
  by: keyof Gain;
}

const [spring, , , , midSeason] = seasonPasses;

/** The player's level from which on there are passes. */
export const passesFromLevel = spring.record.requiredUserLevel!;

/** The passes, and those timed events in which only orders bring points. */
export const passes = {
  season: { levels: spring.levels!, days: 18, by: 'points' },
  'turn of the month': { levels: midSeason.levels!, days: 8, by: 'points' },
  'cash dash': { levels: cashDashLevels, days: 2, by: 'coins' },
  'office party': { levels: officePartyNew.levels!, days: 7, by: 'officePartyNew' },
  'pool party': { levels: swimDay.levels!, days: 3, by: 'swimDay' },
} satisfies Record<string, Pass>;

const numbersOf = ({ levels }: Pass): number[] => Object.keys(levels).map(Number);

/** Returns the last level with a reward. */
export const lastLevel = (pass: Pass): number => Math.max(...numbersOf(pass));

function levelFor(pass: Pass, gained: number): number {
  let [level, rest] = [Math.min(...numbersOf(pass)), gained];
  for (; level < lastLevel(pass); level++) {
    rest -= pass.levels[level]!.pointsNeededForNextLevel!;
    if (rest < 0) break;
  }
  return level;
}

/** Returns the level reached for each possible first day, worst first. The last of `gains` is unfinished. */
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
