/**
 * Events for the whole game, on the stage's `globalEvents`. After the colon, each comment lists the event's
 * arguments. `eventMap.ts` has their types.
 */
export const GameEvents = {
  /** The player has received a resource: the change. Not emitted when one is spent. */
  RESOURCE: 'game:resource',
  /** Something that daily tasks count has changed. */
  CHECK_DAILY_TASKS: 'game:checkDailyTasks',
  /** The player has received the reward for a new level. */
  LEVEL_UP: 'game:levelUp',
  /** Something has failed: the error, unhandled or from a board that could not be loaded or saved. */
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
  /** The language has been set, also at startup: new locale, former locale. */
  CHANGE_LANGUAGE: 'changeLanguage',
  /** The server has sent its time, in seconds. */
  APP_TIME_UPDATED: 'appTimeUpdated',
  /** The room must check what is due. */
  ROOM_MANAGER_UPDATE_STATE: 'roomManager:updateState',
  /** A merge board or an event's scene must check what is due. */
  MERGE_MANAGER_UPDATE_STATE: 'mergeManager:updateState',
  /**
   * The board must take this item out of the inventory: into `targetCell` if it was dragged there, otherwise
   * into a free cell.
   */
  GET_MERGE_ITEM_FROM_INVENTORY: 'getMergeItemFromInventory',
  /** True blocks touches, false releases them. */
  BLOCK_USER_INPUT: 'blockUserInput',
  /** A timed event has started: its `EventGame`. */
  START_GAME_EVENT: 'eventGameManager:startGameEvent',
  /** A timed event has ended: its `EventGame`. */
  END_GAME_EVENT: 'eventGameManager:endGameEvent',
  /** The event's time is up, but the player can still extend it. */
  START_AWAIT_EXTENSION: 'eventGameManager:startAwaitExtension',
  /** The player has extended the event, or can no longer do so. */
  END_AWAIT_EXTENSION: 'eventGameManager:endAwaitExtension',
  /** A scripted scene has been played: its `TaskGame`. Nothing listens yet. */
  GAME_TASK_EXECUTED: 'taskGameManager:gameTaskExecuted',
  /** The player may now choose how many throws to combine. */
  BOARD_GAME_MULTIPLIER_UNLOCK: 'boardGame:multiplierUnlock',
} as const;

export type GameEvent = (typeof GameEvents)[keyof typeof GameEvents];
