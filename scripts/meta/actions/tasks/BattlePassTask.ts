import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { BattlePassEventGame } from '../../modules/events/event-games/BattlePassEventGame';
import type { CountRange, TaskType } from './draw';
import type { TrackedTask } from './ProgressCounters';

export interface BattlePassTask extends TrackedTask {
  reward: readonly RewardRecord[];
  /** When it was drawn, in milliseconds since 1970. */
  startDate: number;
  isComplete: boolean;
  /** Counts only for those who have bought the pass. */
  isPremiumTask?: boolean;
}

export interface BattlePassTasks {
  /** Each is replaced when it is done. */
  permanent: BattlePassTask[];
  /** All are replaced when a new day begins. */
  daily: BattlePassTask[];
}

/** Merge items for players who have come to the room. */
export interface ItemVariants {
  openRoom: number;
  dataVariants: readonly string[];
}

export interface BattlePassTaskType extends TaskType {
  /** With a list of counts and items to create, one entry for each count. */
  trackingData?: readonly (string | number)[] | readonly (readonly ItemVariants[])[];
  count: number | CountRange | readonly number[];
  /** With a list of counts, one list for each. */
  reward: readonly RewardRecord[] | readonly (readonly RewardRecord[])[];
}

interface Slot {
  types: readonly string[];
}

export interface BattlePassConfig extends BaseEventGameConfig {
  readonly tasksConfig?: { readonly permanent: readonly Slot[]; readonly daily: readonly Slot[] };
  readonly tasksTypes?: Readonly<Record<string, BattlePassTaskType | undefined>>;
  /** When the present day of tasks has begun. */
  getDailyTasksStartDate(): Date;
}

/** Its params hold the "tasks". */
export type BattlePassEvent = BattlePassEventGame<BattlePassConfig>;

/** Merges and productions are always counted; what is created, only while somebody asks. */
export const CREATE = 'createCount';
