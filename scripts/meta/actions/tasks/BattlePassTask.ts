import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type {
  BattlePassConfig,
  BattlePassEventGame,
} from '../../modules/events/event-games/BattlePassEventGame';
import type { CountRange, TaskType } from './draw';
import type { TrackedTask } from './ProgressCounters';

export interface BattlePassTask extends TrackedTask {
  reward: readonly RewardRecord[];
  /** When it was drawn, in milliseconds since 1970. */
  startDate: number;
  isComplete: boolean;
  /** Can only be completed by players who have bought the pass. */
  isPremiumTask?: boolean;
}

export interface BattlePassTasks {
  /** Each is replaced when it is done. */
  permanent: BattlePassTask[];
  /** All are replaced when a new day begins. */
  daily: BattlePassTask[];
}

/** Merge items for players who have reached the room `openRoom`. The highest room comes first. */
export interface ItemVariants {
  openRoom: number;
  dataVariants: readonly string[];
}

export interface BattlePassTaskType extends TaskType {
  /**
   * The resource numbers or item names that count. A task to create items has a list of `ItemVariants` for
   * each entry of `count` instead, from which one item is drawn.
   */
  trackingData?: readonly (string | number)[] | readonly (readonly ItemVariants[])[];
  count: number | CountRange | readonly number[];
  /** If `count` is a list, there is one list of rewards for each count. */
  reward: readonly RewardRecord[] | readonly (readonly RewardRecord[])[];
}

/** A place for one task, which is drawn from these types. */
interface Slot {
  types: readonly string[];
}

/** A pass whose points come from tasks of its own. */
export interface TaskPassConfig extends BattlePassConfig {
  readonly tasksConfig?: { readonly permanent: readonly Slot[]; readonly daily: readonly Slot[] };
  readonly tasksTypes?: Readonly<Record<string, BattlePassTaskType | undefined>>;
  /** Returns when the current day of tasks began. */
  getDailyTasksStartDate(): Date;
}

/** Its params hold the "tasks". */
export type BattlePassEvent = BattlePassEventGame<TaskPassConfig>;

/**
 * The `trackingName` of tasks to create items. Unlike the counters of other tasks, that of an item runs only
 * while a task asks for the item.
 */
export const CREATE_COUNT = 'createCount';
