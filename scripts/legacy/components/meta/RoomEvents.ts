/** What the parts of a room tell and ask each other, on the stage's `globalEvents`. */
export const RoomEvents = {
  /** Callback that gets the items manager. */
  ITEMS_CONTEXT: 'itemsManager:context',
  /** Room item record or meta item id, placement options. */
  PLACE_ITEM: 'itemsManager:placeItem',
  /** Item or its uid, removal options. */
  REMOVE_ITEM: 'itemsManager:removeItem',
  /** The depth order may have changed. */
  SORT_ITEMS: 'itemsManager:sortItems',
  /** What stands in the room has changed for good. Carries the items manager. */
  ITEMS_UPDATED: 'itemsManager:itemsUpdated',
  /** An item is about to appear. Carries the items manager. */
  BEFORE_UPDATE_ITEMS: 'itemsManager:beforeUpdateItems',
  /** An item has been put into the room, on trial or for good. */
  FITTING_START: 'itemsManager:fittingStart',
  /** An item leaves the room, and no other takes its place. */
  FITTING_CANCEL: 'itemsManager:fittingCancel',
  /** An item is paid for; its animation follows. */
  ITEM_APPLY: 'itemsManager:itemApply',
  ITEM_APPLIED: 'itemsManager:itemApplied',
  ITEM_CANCELED: 'itemsManager:itemCanceled',
  /** { item, state: false }: an item is removed, which may be part of a fountain. */
  CHECK_COMPOSITE: 'checkCompositeFurniture',

  /** Item or false, state, show options. */
  SHOW_PANEL: 'itemsControlPanel:show',
  BLOCK_PANEL: 'itemsControlPanel:block',
  /** The configuration of the variant that the player has chosen. */
  SELECT_ITEM: 'itemsControlPanel:selectItem',
  UNSELECT_ALL: 'itemsControlPanel:unselectAllItems',
  SET_MOVE_ICON: 'itemsControlPanel:setMoveIcon',
  CANCEL_PANEL: 'itemsControlPanel:cancel',
  PANEL_CLOSED: 'itemsControlPanel:close',
  ITEM_MOVED: 'itemControl:itemMoved',
  UPDATE_MARKERS: 'itemsMarkers:update',
  UPDATE_TASKS_LIST: 'interfaceTasks:updateState',

  /** Whether to show them, options, callback. */
  SHOW_CHARACTERS: 'roomCharacters:show',
  /** Whether to hide them for a while, callback. */
  HIDE_CHARACTERS: 'roomCharacters:hide',
  UPDATE_CHARACTERS: 'roomCharacters:update',
  /** Callback. */
  ANIMATE_APPROVAL: 'roomCharacters:animateApproval',
  /** { onEnd } */
  START_CLEANING: 'roomCharacters:startCleaning',
  LOOK_TO_ITEM: 'roomCharacters:lookToItem',
  LOOK_TO_POINT: 'roomCharacters:lookToPoint',

  PLAY_PARTICLE: 'playParticle',
  /** The node that holds the room, or null when the room is destroyed. */
  SET_PERSIST_NODE: 'setPersistNode',
  FIRST_CLEAN_STARTED: 'room:firstCleanStarted',
  FIRST_CLEAN_COMPLETE: 'room:firstCleanComplete',
  /** Whether to show the icon of the next room; false when its work is done. */
  OPEN_NEW_ROOM_ICON: 'tasksOpen:setOpenNewRoomTaskIcon',
} as const;

/** Prefix of the events that run a task's action: its id follows. The argument is the task action request. */
export const ACTION_TASKS = 'actionTasks:';

export const ActionTasks = {
  /** Runs the story scene that the request names. */
  RUN: `${ACTION_TASKS}run`,
  CHECK_COMPLETION: `${ACTION_TASKS}checkTaskCompletion`,
  FIRST_CLEANING: `${ACTION_TASKS}firstRoomCleaning`,
  FURNITURE_CLEANING: `${ACTION_TASKS}furnitureRoomCleaning`,
  /** Task id, callback that gets the node or false. */
  ITEM_BY_TASK: `${ACTION_TASKS}getItemByTaskId`,
  COMPOSITE_ITEMS: `${ACTION_TASKS}checkCompositeItemsByTask`,
  /** Callback that gets the node. */
  ANIMATION_ITEM: `${ACTION_TASKS}getTaskAnimationItem`,
  LIGHT_FIREPLACE: `${ACTION_TASKS}lightFireplace`,
  SNUFF_FIREPLACE: `${ACTION_TASKS}snuffFireplace`,
  START_FOUNTAIN: `${ACTION_TASKS}startFountain`,
  START_GRAMOPHONE: `${ACTION_TASKS}startGramophone`,
  STOP_GRAMOPHONE: `${ACTION_TASKS}stopGramophone`,
} as const;
