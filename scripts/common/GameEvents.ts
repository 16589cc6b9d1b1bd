/** Events that the whole game can hear, on the stage's `globalEvents`. What they carry stands in `eventMap.ts`. */
export const GameEvents = {
  /** The resource change, on every gain. */
  RESOURCE: 'game:resource',
  CHECK_DAILY_TASKS: 'game:checkDailyTasks',
  LEVEL_UP: 'game:levelUp',
  /** The error: a board could not be loaded or saved. */
  ERROR: 'game:error',
  /** The local reminders should be planned anew. */
  PUSH_UPDATE: 'game:push:update',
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
  ROOM_MANAGER_UPDATE_STATE: 'roomManager:updateState',
  MERGE_MANAGER_UPDATE_STATE: 'mergeManager:updateState',
  /** Saved merge item, { targetCell, slotIndex }. */
  GET_MERGE_ITEM_FROM_INVENTORY: 'getMergeItemFromInventory',
  /** True blocks touches, false releases them. */
  BLOCK_USER_INPUT: 'blockUserInput',
  START_GAME_EVENT: 'eventGameManager:startGameEvent',
  END_GAME_EVENT: 'eventGameManager:endGameEvent',
  START_AWAIT_EXTENSION: 'eventGameManager:startAwaitExtension',
  END_AWAIT_EXTENSION: 'eventGameManager:endAwaitExtension',
  GAME_TASK_EXECUTED: 'taskGameManager:gameTaskExecuted',
  /** The player may choose how many throws he puts together. */
  BOARD_GAME_MULTIPLIER_UNLOCK: 'boardGame:multiplierUnlock',
} as const;

export type GameEvent = (typeof GameEvents)[keyof typeof GameEvents];
