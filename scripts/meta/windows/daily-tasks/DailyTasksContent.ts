import type { TextKey } from '#assets/locales/TextKey';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';

/** The resource that the player has to earn or spend; an empty string for other tasks. */
export type DailyTaskIcon = 'crystal' | 'energy' | 'money' | 'cup' | '';

export interface DailyTaskRow {
  taskIndex: number;
  isRewarded: boolean;
  isComplete: boolean;
  currentCount: number;
  neededCount: number;
  description: TextKey | '';
  resource: DailyTaskIcon;
  reward?: ShownReward;
  /** What other events add. */
  extraReward: readonly ShownReward[];
}

export interface DailyTasksContent {
  tasks: readonly DailyTaskRow[];
  dailyTasksDateEnd?: Date;
  /** For finishing all tasks. */
  reward: readonly ShownReward[];
  extraReward: readonly ShownReward[];
}
