/** Events for the whole game, on the stage's `globalEvents`. `eventMap.ts` lists what they carry. */
export const GameEvents = {
  /** The change, after the player has received a resource. */
  RESOURCE: 'game:resource',
  CHECK_DAILY_TASKS: 'game:checkDailyTasks',
  LEVEL_UP: 'game:levelUp',
  /** The error: an unhandled one, or from a board that could not be loaded or saved. */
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
  /** New locale, former locale. */
  CHANGE_LANGUAGE: 'changeLanguage',
  /** Server time in seconds. */
  APP_TIME_UPDATED: 'appTimeUpdated',
  /** The room must check what is due. */
  ROOM_MANAGER_UPDATE_STATE: 'roomManager:updateState',
  /** The same for merge boards and the scenes of events. */
  MERGE_MANAGER_UPDATE_STATE: 'mergeManager:updateState',
  /** Saved merge item, { targetCell, slotIndex }. */
  GET_MERGE_ITEM_FROM_INVENTORY: 'getMergeItemFromInventory',
  /** True blocks touches, false releases them. */
  BLOCK_USER_INPUT: 'blockUserInput',
  START_GAME_EVENT: 'eventGameManager:startGameEvent',
  END_GAME_EVENT: 'eventGameManager:endGameEvent',
  /** The event's time is up, but the player can still extend it. */
  START_AWAIT_EXTENSION: 'eventGameManager:startAwaitExtension',
  END_AWAIT_EXTENSION: 'eventGameManager:endAwaitExtension',
  GAME_TASK_EXECUTED: 'taskGameManager:gameTaskExecuted',
  /** The player may now choose how many throws to combine. */
  BOARD_GAME_MULTIPLIER_UNLOCK: 'boardGame:multiplierUnlock',
} as const;

export type GameEvent = (typeof GameEvents)[keyof typeof GameEvents];
