import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { EventGame } from './EventGame';

export interface EventLevel {
  /** Nothing in the last level. */
  pointsNeededForNextLevel?: number | null;
  reward?: readonly RewardRecord[];
}

/** By level number; some tables begin with 0, others with 1. */
export type EventLevelTable = Readonly<Record<number, EventLevel | undefined>>;

export type PaidLevels = Record<number, boolean>;

export const getPaidLevels = (eventGame: EventGame): PaidLevels =>
  eventGame.getParam<PaidLevels>('levelUpRewardReceived') ?? {};

/** Levels that owe the player something: entry k of the table is for who reaches level k + 1. */
export function getDueLevels(eventGame: EventGame, levels: EventLevelTable, reached: number): number[] {
  const paid = getPaidLevels(eventGame);
  const all = Array.from({ length: reached }, (_, index) => index + 1);
  return all.filter((level) => !paid[level] && levels[level - 1]?.reward);
}

declare module '#scripts/common/services' {
  interface Services {
    /** By event. */
    EventLevels: Readonly<Record<string, EventLevelTable | undefined>>;
  }
}
