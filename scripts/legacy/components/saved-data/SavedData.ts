/** The player's record as the game reads and changes it. Old saves may lack anything. */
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
  tasks?: Record<string, StoredRecord>;
  ua?: Record<string, StoredRecord>;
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
  /** By meta item id. */
  unlockedItems?: Record<number, StoredRecord>;
  maxAchievedTasksGroupId?: number;
  lastShowedTasksGroupId?: number;
  currentTasksGroupId?: number;
  completedTasksInTasksWindow?: number[];
  halfTasksCompleted?: boolean;
  tasksComplete?: boolean;
  openNewRoomTaskCompleted?: boolean;
  tasksHalfAwardReceived?: boolean;
  tasksAwardReceived?: boolean;
  /** For half of the tasks, or for all of them. */
  dueThanks?: 'first' | 'second';
  sharingAwardReceived?: boolean;
  hideRoomCharacters?: boolean;
  firstCleanComplete?: boolean;
  oldFurnitureRemoved?: boolean;
  oldFurnitureItemsRemoved?: boolean[];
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
  fromStorage?: boolean;
  preInstalled?: boolean;
  /** What it has replaced, and what comes back when it goes. */
  returnItems?: Record<string, RoomItemState>;
  [key: string]: unknown;
}

/** One merge board. */
export interface MergeGameData {
  inited?: boolean;
  items: Record<string, SavedMergeItem>;
  tasks: MergeTasks;
  /** Slot number from 1 to the uid in it, or an empty text. */
  inventory: Record<number, string>;
  availableInventorySlotsCount?: number;
  tutorial: MergeTutorial;
  completedTutorials: string[];
  openedItems: number[];
  awardedOpenedItems: number[];
  itemsPreset: Record<number, number>;
  refreshEmitCountTimer: StoredRecord;
  dailyEntityEmitCounter: StoredRecord;
}

export interface MergeTasks {
  current?: string;
  collections?: Record<string, MergeTaskCollection>;
}

export interface MergeTaskCollection {
  group?: number;
  completed?: string[];
  completedCount?: number;
}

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
