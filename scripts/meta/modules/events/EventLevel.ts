import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

export interface EventLevel {
  /** Nothing in the last level. */
  pointsNeededForNextLevel?: number | null;
  reward?: readonly RewardRecord[];
}

/** By level number; some tables begin with 0, others with 1. */
export type EventLevelTable = Readonly<Record<number, EventLevel | undefined>>;

declare module '#scripts/common/services' {
  interface Services {
    /** By event. */
    EventLevels: Readonly<Record<string, EventLevelTable | undefined>>;
  }
}
