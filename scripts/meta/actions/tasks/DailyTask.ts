import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { EventGame } from '../../modules/events/EventGame';
import type { CountRange, TaskType, TrackingName } from './draw';
import type { TrackedTask } from './ProgressCounters';

export interface DailyTask extends TrackedTask {
  /** Missing if there was no reward left that the player could use. */
  reward?: RewardRecord;
  isComplete: boolean;
  isRewarded: boolean;
}

/** Only battle passes ask for items to be created. */
export type DailyTrackingName = Exclude<TrackingName, 'createCount'>;

export interface DailyTaskType extends TaskType {
  trackingName: DailyTrackingName;
  /** Numbers of the resources that count, if the task is about resources. */
  trackingData?: readonly number[];
  count: number | CountRange;
}

export interface DailyTasksConfig extends BaseEventGameConfig {
  /** Each entry gives one task, whose type is drawn from `types`. */
  readonly tasksConfig: readonly { types: readonly string[]; reward: readonly RewardRecord[] }[];
  readonly tasksTypes: Readonly<Record<string, DailyTaskType | undefined>>;
  /** The reward for all tasks of a day, while the championship runs. */
  readonly championshipCompletionReward?: readonly RewardRecord[];
  /** The same reward at other times. */
  readonly defaultCompletionReward?: readonly RewardRecord[];
  /** Replaces a task's reward that is no longer of any use. */
  readonly defaultReward?: RewardRecord;
  /** What other events add for each task and for the whole day. So far, none does. */
  readonly extraReward?: {
    task?: ExtraReward | readonly ExtraReward[];
    completion?: ExtraReward | readonly ExtraReward[];
  };
}

/** Paid only while its event is active. */
export interface ExtraReward extends RewardRecord {
  event: string;
}

/** Its params hold the "tasks", and "isRewardsReceived" once the whole day is paid. */
export type DailyTasksEvent = EventGame<DailyTasksConfig>;
