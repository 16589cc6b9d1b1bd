/**
 * What the room scene and its surroundings tell each other, on `globalEvents`. The comments also name the
 * arguments; their types are in `eventMap.ts`. See also `RoomEvents`.
 */
export const RoomSceneEvents = {
  /** The room scene's `roomManagerMetaComponent` has loaded; it is the argument. */
  MANAGER_LOADED: 'roomManager:loaded',
  /** The checks of what is due in the room have ended, or were broken off. */
  STATE_UPDATED: 'roomManager:stateUpdated',
  /** Removes the room's node tree. Not sent yet. */
  CLEAN_UP_ROOM: 'cleanupCurrentRoomNode',
  /** A timed event has started or ended. For a journal that shows events: nothing listens yet. */
  CHECK_NEW_EVENTS: 'journal:checkNewEvents',
  /** Flies a task's rewards to the player: task with rewards, { startNode, isBottomLayerItem }, callback. */
  FLY_TASK_REWARDS: 'tasksOpen:flyTaskRewards',
  /** Asks whether there are new tasks: { cb }, which gets the answer. */
  CHECK_NEW_TASKS: 'tasksOpen:checkNewTasks',
  /** The room's tasks may have changed. */
  TASKS_LIST_UPDATE: 'tasksList:update',
  /** The player has the prize for half of the room's tasks ("first") or for all ("second"). */
  ROOM_REWARD_RECEIVED: 'tasksList:rewardReceived',
  /** Asks for a character in the room: meta item id, callback that gets it. */
  GET_CHARACTER: 'roomCharacters:getCharacter',
  /** Everybody in the room waves: callback. Not sent yet. */
  GREET: 'roomCharacters:tryGreetings',
  /** The story has gone on, so the player may now have the journal and the room's tasks. */
  TUTORIAL_UPDATED: 'tutorial:updated',
  /** Lifts the story's target with this id above the dialog, and points at it: { id, noPointer }. */
  HIGHLIGHT_NODE: 'tutorial:highlightNode',
  /** Starts a snowball fight in the winter courtyard: its name, callback. */
  START_SNOWBALL_FIGHT: 'tutorial:startSnowBallFight',
  /** Callback that gets the registry of task markers. Not sent yet. */
  MARKERS_CONTEXT: 'itemsMarkers:context',
  /** Shakes the icon of the button that leads to the merge board. */
  WIGGLE_PLAY_BUTTON: 'playMerge:wiggleIcon',
} as const;

/** A task is being carried out, so scenery may have to appear or disappear: { taskId, onEnd }. */
export const SCENERY_UPDATE = 'actionTasks:itemNeutralUpdateState';
