/**
 * Events for the whole game, on the stage's `globalEvents`. The comments also name the arguments; their types
 * are in `eventMap.ts`.
 */
export const GameEvents = {
  /** The player has received a resource: the change. Not emitted when one is spent. */
  RESOURCE: 'game:resource',
  /** Something that daily tasks count has changed. */
  CHECK_DAILY_TASKS: 'game:checkDailyTasks',
  /** The player has received the reward for a new level. */
  LEVEL_UP: 'game:levelUp',
  /** Something has failed: the error, and whether it was thrown outside promises and never caught. */
  ERROR: 'game:error',
  /** The local reminders must be scheduled again. */
  PUSH_UPDATE: 'game:push:update',
  /** Something outside the merge board has changed, so the board must run its rules. */
  MERGE_UPDATE: 'game:merge:update',
  /** Another running copy of the game has changed the player's record. */
  CONFLICT: 'conflict',
  /** The player's game is gone, from this device and from the backend. */
  PLAYER_DELETED: 'playerDeleted',
  /** The device has no room for the player's record. */
  DEVICE_IS_FULL: 'deviceIsFull',
  /** A language's texts have loaded, or the player's choice has been saved: new locale, former locale. */
  CHANGE_LANGUAGE: 'changeLanguage',
  /** The server has sent its time, in seconds. */
  APP_TIME_UPDATED: 'appTimeUpdated',
  /** The room must check what is due. */
  ROOM_MANAGER_UPDATE_STATE: 'roomManager:updateState',
  /** A merge board or an event's scene must check what is due. */
  MERGE_MANAGER_UPDATE_STATE: 'mergeManager:updateState',
  /**
   * The board must take an item out of the inventory: the item and, if the player has dragged it to a cell,
   * `{ targetCell, slotIndex }`. An item that is in the cell goes into the slot.
   */
  GET_MERGE_ITEM_FROM_INVENTORY: 'getMergeItemFromInventory',
  /** Whether touches are blocked, and whether the spinner appears or disappears with that. */
  BLOCK_USER_INPUT: 'blockUserInput',
  /** A timed event has started: its `EventGame`. */
  START_GAME_EVENT: 'eventGameManager:startGameEvent',
  /** A timed event has ended: its `EventGame`. */
  END_GAME_EVENT: 'eventGameManager:endGameEvent',
  /** A timed event's time is up, but the player can still extend it: its `EventGame`. */
  START_AWAIT_EXTENSION: 'eventGameManager:startAwaitExtension',
  /** The player has extended a timed event, or can no longer do so: its `EventGame`. */
  END_AWAIT_EXTENSION: 'eventGameManager:endAwaitExtension',
  /** A scripted scene has been played: its `TaskGame`. Nothing listens yet. */
  GAME_TASK_EXECUTED: 'taskGameManager:gameTaskExecuted',
  /** The player may now spend several throws on one roll of the dice, for larger rewards. */
  BOARD_GAME_MULTIPLIER_UNLOCK: 'boardGame:multiplierUnlock',
} as const;

export type GameEvent = (typeof GameEvents)[keyof typeof GameEvents];
