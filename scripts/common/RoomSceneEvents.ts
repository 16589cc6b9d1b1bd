/** What the room scene and its surroundings tell each other, on `globalEvents`. See also `RoomEvents`. */
export const RoomSceneEvents = {
  /** The room manager. */
  MANAGER_LOADED: 'roomManager:loaded',
  /** The checks have ended, or were broken off. */
  STATE_UPDATED: 'roomManager:stateUpdated',
  /** Removes the room's node tree. */
  CLEAN_UP_ROOM: 'cleanupCurrentRoomNode',
  CHECK_NEW_EVENTS: 'journal:checkNewEvents',
  /** Task with its rewards, { startNode, isBottomLayerItem }, callback. */
  FLY_TASK_REWARDS: 'tasksOpen:flyTaskRewards',
  /** { cb }, which gets whether there are new tasks. */
  CHECK_NEW_TASKS: 'tasksOpen:checkNewTasks',
  TASKS_LIST_UPDATE: 'tasksList:update',
  /** "first" for half of the room's tasks, "second" for all. */
  ROOM_REWARD_RECEIVED: 'tasksList:rewardReceived',
  /** Meta item id, callback. */
  GET_CHARACTER: 'roomCharacters:getCharacter',
  GREET: 'roomCharacters:tryGreetings',
  TUTORIAL_UPDATED: 'tutorial:updated',
  /** { id, noPointer } */
  HIGHLIGHT_NODE: 'tutorial:highlightNode',
  /** Name of the fight, callback. */
  START_SNOWBALL_FIGHT: 'tutorial:startSnowBallFight',
  /** Callback that gets the registry of task markers. */
  MARKERS_CONTEXT: 'itemsMarkers:context',
  WIGGLE_PLAY_BUTTON: 'playMerge:wiggleIcon',
} as const;

/** { taskId, onEnd }: scenery that appears or disappears with a task that is being carried out. */
export const SCENERY_UPDATE = 'actionTasks:itemNeutralUpdateState';
