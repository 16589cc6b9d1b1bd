import { experienceLevelsRewards, lastExperienceLevel } from './experienceLevelsRewards';
import type { RewardRecord } from './rewardRecord';

export interface ExperienceLevel {
  /** Points from this level to the next; 0 at the last one. */
  needExperiencePointsForNextLevel: number;
  /**
   * Paid on reaching the next level. Every level but the last needs one, as the payout would stop at the
   * first without.
   */
  reward: RewardRecord[];
}

const firstLevelPoints = [10, 25, 50, 90, 140, 200, 280, 380, 500, 650];

function pointsToNext(level: number): number {
  if (level >= lastExperienceLevel) return 0;
  if (level <= firstLevelPoints.length) return firstLevelPoints[level - 1];
  // Goes on from level 10, the last in `firstLevelPoints`, with its 650 points. Each room pays more
  // experience than the one before, so the steps grow as well.
  return Math.round((650 + 14 * (level - 10) ** 1.7) / 50) * 50;
}

/** Keyed from level 1; the reward of level L is the one for reaching L + 1. */
export const experienceLevels: Readonly<Record<number, ExperienceLevel>> = Object.fromEntries(
  Array.from({ length: lastExperienceLevel }, (_, index) => [
    index + 1,
    {
      needExperiencePointsForNextLevel: pointsToNext(index + 1),
      reward: experienceLevelsRewards[index + 2] ?? [],
    },
  ]),
);
