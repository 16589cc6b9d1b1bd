import type { TextKey } from '#assets/locales/TextKey';
import type { ResourceId } from '../general/resourcesEnum';
import type { RewardRecord } from '../general/rewardRecord';
import type { TuneName } from '../general/sounds';
import type { ItemGroupId } from './itemGroups';

export type MergeGameKey = 'main' | 'newYear';

export interface MetaTask {
  /** Text key of the title. */
  name: TextKey;
  /** How many pieces of furniture it asks for. 1 also for tasks that run an action. */
  amount: number;
  /** Tasks with the same number are offered together; the next ones follow when all of them are done. */
  tasksGroupId: number;
  /** The picture's name, such as "cleaning_icon". */
  icon: string;
  /** The furniture that it asks for. Empty for tasks that run an action. */
  itemsGroups: ItemGroupId[];
  rewards: RewardRecord[];
  /** The action of the room that the task runs. */
  actionId?: string;
  /** The scene in `storyScenes` that the task plays instead of an action. */
  actionName?: string;
  /** Left out if the furniture has its own price. */
  price?: number;
  /** The resource in which the price is given; money if left out. */
  resource?: ResourceId;
  /** The characters cheer when the room has changed. */
  isAnimateApproval?: boolean;
  /** The price is a threshold to reach, not a payment. */
  notSpending?: true;
  /** `pointId` of the place where the furniture appears, as several tasks can ask for the same group. */
  spawnPoint?: string;
  /** The task's number, written when the configuration is built. */
  taskId?: number;
}

const CLEANINGS: readonly (string | undefined)[] = ['firstRoomCleaning', 'secondClean'];

/** Whether the task cleans the whole room at once. Most rooms have no such task. */
export const cleansWholeRoom = (task?: MetaTask): boolean => CLEANINGS.includes(task?.actionId);

export interface OpenNewRoomTask extends Partial<MetaTask> {
  name: 'openNewRoomTask';
  icon: string;
  price: 0;
  actionId: 'openNewRoom';
}

export interface RoomTasks {
  /** Keyed 1 to N without a gap. `assets/locales/meta/en.json` says what a name such as `metaTask4` means. */
  tasks: Record<number, MetaTask>;
  /** Comes after all others and opens the next room. Null for rooms outside the story. */
  openNewRoomTask: OpenNewRoomTask | null;
}

export interface RoomItemDefinition {
  configId: number;
  component: 'default' | 'character';
  group: ItemGroupId;
  rooms: number[];
  /** Numbers from `itemFeatures`. */
  features: number[];
  /** A number from `itemLayers`. */
  layer: number;
  /** Numbers from `itemPlaces`. */
  places: number[];
  /** Numbers from `shopGroups`. */
  shopGroups: number[];
  isLocked: 0 | 1;
  unlockCost: number;
  canUnlockByAds: 0 | 1;
  unlockResource: ResourceId;
  /** New year points for buying it. Only toys have any. */
  points: number;
  cost: number;
  /** The price in a finished room, and for replacing what the player has chosen before. */
  freeModeCost: number;
  /** 1 if the item is only offered in a finished room. */
  availableInFreeMode: 0 | 1;
  /** If left out, the resource of the task that asks for the item. */
  resource?: ResourceId;
  /** `cost` is a threshold to reach, not a payment. */
  notSpending?: true;
}

export interface RoomRecord {
  configId: number;
  name?: string;
  /** A number from `houses`. */
  house: number;
  tasks: Record<number, MetaTask>;
  openNewRoom?: OpenNewRoomTask;
  itemsConfig?: Record<number, RoomItemDefinition>;
  available?: boolean;
  /** A date before which the room stays closed. */
  availableAfter?: string;
  needCompleteTasksInRoomsToOpen?: number[];
  /** The place in the story, from 1. Rooms outside it have none. */
  rank?: number;
  chapter?: number;
  nextRoomId?: number;
  eventRoom?: boolean;
  tasksReward?: { percent50: RewardRecord[]; allTasks: RewardRecord[] };
  /** Paid in a window of its own if the room is the last of a chapter. */
  completionWindowReward?: RewardRecord[];
  /** Numbers of the tasks whose rewards an event pays. */
  disableReceiveRewardForTasks?: number[];
  mergeGame: MergeGameKey;
  /** The order list while this is the last open room of the story, or at the room's own board. */
  mergeGameTasks: string;
  /** The room whose furniture is shown instead of its own. */
  useOtherRoomConfigId?: number;
  /** The event whose window lists the rewards of the room's tasks. */
  relatedEventName?: string;
  /** Rewards fly to the middle of the screen first, and from there to the counters. */
  needFlyToCenterAnimationForTasks?: boolean;
  sounds?: { roomMusic?: TuneName; mergeMusic?: TuneName };
}
