import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';

/** The prize number for a finished room. */
export const ALL_TASKS = 2;

/** What an awards window celebrates. */
export interface AwardsContent {
  level?: number;
  rewardConfig: readonly ShownReward[];
  /** The room in which the player is. */
  roomId?: number;
  /** The room's prize: 1 for half of its tasks, 2 for all. */
  prizeNumber?: number;
  /** Whether the player can share a photo of the room. */
  isAvailable: boolean;
  /** Crystals for sharing. */
  rewardAmount: number;
}
