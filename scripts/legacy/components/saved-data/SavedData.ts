/** The player's record in memory; `UserRecordValues` explains the stored fields. Old saves lack some. */
export interface SavedData {
  id?: string;
  _appPlatform?: string;
  _updateCount?: number;
  createdAt?: number;
  auth?: AuthEntry[];
  mergedIds?: string[];
  params?: Record<string, unknown>;
  resources?: Amounts;
  houses?: Record<string, HouseState>;
  rooms?: Record<string, RoomState>;
  mergeGames?: Record<string, MergeGameData>;
  /** The only board of very old saves. */
  merge?: MergeGameData;
  events?: Record<string, StoredRecord>;
  /** Scripted scenes, by id. The tasks of a room are in `rooms`. */
  tasks?: Record<string, StoredRecord>;
  /** How far the sequences have come that `UAManager` reports to advertisers. */
  ua?: Record<string, StoredRecord>;
  /** The campaign that brought the player. */
  utm?: StoredRecord;
  /** JSON text; very old saves hold the map itself. */
  remoteConfig?: string | StoredRecord;
  /** Never stored: it only lives while the game runs. */
  errors?: Record<string, ErrorRecord>;
  [key: string]: unknown;
}

/** What another part of the game keeps in the record; only that part knows its fields. */
export type StoredRecord = Record<string, unknown>;

/** Resource number to amount. */
export type Amounts = Record<number, number>;

export interface AuthEntry {
  type: string;
  /** As listed in `AuthConfig`. */
  status: number;
  id?: string;
}

export interface ErrorRecord {
  hash: string;
  message: string;
  source: unknown;
  lineNo: unknown;
  count: number;
  lastTime: Date;
}

export interface HouseState {
  uid: string;
  configId: number;
  opened: boolean;
}

export interface RoomState {
  uid: string;
  configId: number;
  houseUid?: string;
  houseConfigId?: number;
  opened?: boolean;
  tasks?: Record<number, RoomTaskState>;
  items?: Record<string, RoomItemState>;
  /** Locked furniture that the player has unlocked, by `configId`. */
  unlockedItems?: Record<number, StoredRecord>;
  /** The highest group of tasks that was ever open. */
  maxAchievedTasksGroupId?: number;
  /** The last group that was announced as new. */
  lastShowedTasksGroupId?: number;
  /** The group that the task window showed last. */
  currentTasksGroupId?: number;
  /** Tasks that the task window has already ticked off. */
  completedTasksInTasksWindow?: number[];
  /** Keeps the prize for half of the tasks due, even if more are done before the player takes it. */
  halfTasksCompleted?: boolean;
  /** Only set together with `tasksAwardReceived`: until then, the room isn't finished. */
  tasksComplete?: boolean;
  openNewRoomTaskCompleted?: boolean;
  tasksHalfAwardReceived?: boolean;
  tasksAwardReceived?: boolean;
  /** Thanks that the player hasn't heard yet: for half of the tasks, or for all of them. */
  dueThanks?: 'first' | 'second';
  /** The player has got the prize that comes with the photo of the Christmas courtyard. */
  isPhotoPaid?: boolean;
  sharingAwardReceived?: boolean;
  /** Never read. The flag of that name in `globals` hides them. */
  hideRoomCharacters?: boolean;
  firstCleanComplete?: boolean;
  oldFurnitureRemoved?: boolean;
  /** One entry for each old piece. */
  oldFurnitureItemsRemoved?: boolean[];
  /** How far the room's story has come. */
  roomTutorialStep?: number;
  [key: string]: unknown;
}

export interface RoomTaskState {
  completed?: boolean;
  rewarded?: boolean;
}

/** A piece of furniture or a character in a room. */
export interface RoomItemState {
  uid: string;
  configId: number;
  roomConfigId?: number;
  roomUid?: string;
  /** Placed for good. */
  applied?: boolean;
  inStorage?: boolean;
  /** Taken from the storage, but only tried out so far. */
  fromStorage?: boolean;
  /** Part of the room's prefab. */
  preInstalled?: boolean;
  /** What it displaces while it is tried out. That comes back if the player decides against it. */
  returnItems?: Record<string, RoomItemState>;
  [key: string]: unknown;
}

/** One merge board. */
export interface MergeGameData {
  /** Until the board is first saved, it begins with its start items. */
  inited?: boolean;
  items: Record<string, SavedMergeItem>;
  tasks: MergeTasks;
  /** Slot number from 1 to the uid in it, or an empty text. */
  inventory: Record<number, string>;
  availableInventorySlotsCount?: number;
  tutorial: MergeTutorial;
  completedTutorials: string[];
  /** Items that the player has discovered. */
  openedItems: number[];
  /** Those for whose discovery the reward was taken. */
  awardedOpenedItems: number[];
  /** How many fixed tables of outputs are used up, by item number; see `EntityProbabilityPresetComponent`. */
  itemsPreset: Record<number, number>;
  /** When the generators' daily counts are reset. */
  refreshEmitCountTimer: StoredRecord;
  /** How many bubbles that open with an ad have appeared today: their number per day is limited. */
  dailyEntityEmitCounter: StoredRecord;
}

/** The orders of a board. Each room and event has a collection of its own. */
export interface MergeTasks {
  /** The key of the collection that is played now. */
  current?: string;
  collections?: Record<string, MergeTaskCollection>;
}

export interface MergeTaskCollection {
  /** Index of the group that is open now. */
  group?: number;
  /** Types of the completed orders of this group. */
  completed?: string[];
  /** How many orders are completed, in all groups. */
  completedCount?: number;
}

/** The latest lesson on a board, even if it is over. */
export interface MergeTutorial {
  key?: string;
  currentStepIndex?: number;
  isComplete?: boolean;
}

export interface SavedMergeItem {
  uid: string;
  /** The number of the merge item. */
  id: number;
  /** 1 on the board, 2 in the inventory, 3 in the storage queue. */
  place?: number;
  state?: { x?: number; y?: number; components?: Record<string, StoredRecord> };
  updatedAt?: number;
  /** Whether it leaves the storage before the others. */
  isPrioritized?: boolean;
  /** Only in the storage queue. */
  sortIndex?: number;
}
