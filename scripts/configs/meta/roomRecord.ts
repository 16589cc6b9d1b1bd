import type { TextKey } from '#assets/locales/TextKey';
import type { ResourceId } from '../general/resourcesEnum';
import type { RewardRecord } from '../general/rewardRecord';
import type { TuneName } from '../general/sounds';
import type { ItemGroupId } from './itemGroups';

export type MergeGameKey = 'main' | 'newYear';

export interface MetaTask {
  /** Text key of the title. Task markers also identify the task by it. */
  name: TextKey;
  amount: number;
  tasksGroupId: number;
  icon: string;
  /** Empty for tasks that run an action. */
  itemsGroups: ItemGroupId[];
  rewards: RewardRecord[];
  actionId?: string;
  actionName?: string;
  price?: number;
  resource?: ResourceId;
  isAnimateApproval?: boolean;
  /** The price is a threshold to reach, not a payment. */
  notSpending?: true;
  spawnPoint?: string;
  /** The task's number, written when the configuration is built. */
  taskId?: number;
}

export interface OpenNewRoomTask extends Partial<MetaTask> {
  name: 'openNewRoomTask';
  icon: string;
  price: 0;
  actionId: 'openNewRoom';
}

export interface RoomTasks {
  /** Keyed 1 to N without a gap. */
  tasks: Record<number, MetaTask>;
  openNewRoomTask: OpenNewRoomTask | null;
}

export interface RoomItemDefinition {
  configId: number;
  component: 'default' | 'character';
  group: ItemGroupId;
  rooms: number[];
  features: number[];
  layer: number;
  places: number[];
  shopGroups: number[];
  isLocked: 0 | 1;
  unlockCost: number;
  canUnlockByAds: 0 | 1;
  unlockResource: ResourceId;
  points: number;
  cost: number;
  freeModeCost: number;
  availableInFreeMode: 0 | 1;
  /** If left out, the resource of the task that asks for the item. */
  resource?: ResourceId;
  notSpending?: true;
}

export interface RoomRecord {
  configId: number;
  name?: string;
  house: number;
  tasks: Record<number, MetaTask>;
  openNewRoom?: OpenNewRoomTask;
  itemsConfig?: Record<number, RoomItemDefinition>;
  available?: boolean;
  availableAfter?: string;
  needCompleteTasksInRoomsToOpen?: number[];
  rank?: number;
  chapter?: number;
  nextRoomId?: number;
  eventRoom?: boolean;
  tasksReward?: { percent50: RewardRecord[]; allTasks: RewardRecord[] };
  completionWindowReward?: RewardRecord[];
  disableReceiveRewardForTasks?: number[];
  mergeGame: MergeGameKey;
  mergeGameTasks: string;
  useOtherRoomConfigId?: number;
  relatedEventName?: string;
  needFlyToCenterAnimationForTasks?: boolean;
  sounds?: { roomMusic?: TuneName; mergeMusic?: TuneName };
}
