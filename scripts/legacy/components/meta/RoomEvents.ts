/**
 * What the parts of a room tell and ask each other, on the stage's `globalEvents`. The comments also name the
 * arguments; their types are in `eventMap.ts`.
 */
export const RoomEvents = {
  /** Asks for the items manager: callback that gets it. */
  ITEMS_CONTEXT: 'itemsManager:context',
  /** Puts an item into the room: its record, or the meta item id of a new one; placement options. */
  PLACE_ITEM: 'itemsManager:placeItem',
  /** Takes an item out of the room: the item or its uid, removal options. Not sent yet. */
  REMOVE_ITEM: 'itemsManager:removeItem',
  /** The items manager must sort the items again, because their depth order may have changed. */
  SORT_ITEMS: 'itemsManager:sortItems',
  /** All items have got their place in the drawing order: the items manager. */
  ITEMS_SORTED: 'itemsManager:itemsSorted',
  /** The saved items are in the room, or one was bought, brought back or removed: the items manager. */
  ITEMS_UPDATED: 'itemsManager:itemsUpdated',
  /** An item is about to appear: the items manager. */
  BEFORE_UPDATE_ITEMS: 'itemsManager:beforeUpdateItems',
  /** An item has been put into the room, on trial or for good: the item. */
  FITTING_START: 'itemsManager:fittingStart',
  /** An item leaves the room, and not just because the player tries another one in its place: the item. */
  FITTING_CANCEL: 'itemsManager:fittingCancel',
  /** The player has bought an item, or kept one from the storage. Its animation follows: the item. */
  ITEM_APPLY: 'itemsManager:itemApply',
  /** Follows `ITEM_APPLY` as soon as the animation has begun: the item. */
  ITEM_APPLIED: 'itemsManager:itemApplied',
  /** An item on trial has been taken away again: the item. Nothing listens yet. */
  ITEM_CANCELED: 'itemsManager:itemCanceled',
  /** { item, state: false }: an item is removed, which may be part of a fountain. */
  CHECK_COMPOSITE: 'checkCompositeFurniture',

  /** Opens the control panel for an item, or closes it: item or false, whether to open, show options. */
  SHOW_PANEL: 'itemsControlPanel:show',
  /** Whether the control panel refuses to open and close from now on. Not sent yet. */
  BLOCK_PANEL: 'itemsControlPanel:block',
  /** A card of the mini shop has been selected: the configuration of its variant. */
  SELECT_ITEM: 'itemsControlPanel:selectItem',
  /** No card of the mini shop may look selected any more. */
  UNSELECT_ALL: 'itemsControlPanel:unselectAllItems',
  /** Shows or hides the hand on an item that can be dragged: whether to show it, item. Not sent yet. */
  SET_MOVE_ICON: 'itemsControlPanel:setMoveIcon',
  /** Does the same as the control panel's cancel button. Not sent yet. */
  CANCEL_PANEL: 'itemsControlPanel:cancel',
  /** The control panel has closed, or stays closed after a request. Not sent if it closes for a drag. */
  PANEL_CLOSED: 'itemsControlPanel:close',
  /** The player has dropped an item after dragging it: the item. */
  ITEM_MOVED: 'itemControl:itemMoved',
  /** The markers that point out tasks in the room may have to change. Nothing listens yet. */
  UPDATE_MARKERS: 'itemsMarkers:update',
  /** The row with the room's next task may have to appear, change or disappear: { animate, onEnd }. */
  UPDATE_TASKS_LIST: 'interfaceTasks:updateState',

  /** Shows or hides characters: whether to show them, options, callback. */
  SHOW_CHARACTERS: 'roomCharacters:show',
  /** True hides all characters for a while, false brings back those who were there. Also a callback. */
  HIDE_CHARACTERS: 'roomCharacters:hide',
  /** Each character must check whether it belongs in the room now: show options. */
  UPDATE_CHARACTERS: 'roomCharacters:update',
  /** The characters in the room cheer: callback. */
  ANIMATE_APPROVAL: 'roomCharacters:animateApproval',
  /** Robin and Doravi clean the room: { onEnd }. */
  START_CLEANING: 'roomCharacters:startCleaning',
  /** The characters turn towards an item: true (false does nothing), item. */
  LOOK_TO_ITEM: 'roomCharacters:lookToItem',
  /** The characters turn towards a point, or towards the middle of the room: true, point. */
  LOOK_TO_POINT: 'roomCharacters:lookToPoint',

  /** Plays a short effect over the room: an `EffectRequest`. */
  PLAY_PARTICLE: 'playParticle',
  /** A room has loaded or is being destroyed: the node that holds it, or null. Nothing listens yet. */
  SET_PERSIST_NODE: 'setPersistNode',
  /** The first cleaning of a room, or the removal of its old furniture, begins. Nothing listens yet. */
  FIRST_CLEAN_STARTED: 'room:firstCleanStarted',
  /** The first cleaning of a room has ended. Nothing listens yet. */
  FIRST_CLEAN_COMPLETE: 'room:firstCleanComplete',
  /** Whether the tasks button shows who lives in the next room, instead of the progress in this one. */
  OPEN_NEW_ROOM_ICON: 'tasksOpen:setOpenNewRoomTaskIcon',
} as const;

/**
 * Prefix of the events that let parts of a room act. For a task's action, its id follows, and the argument is
 * a `TaskActionRequest`. The story sends some of these events, too.
 */
export const ACTION_TASKS = 'actionTasks:';

export const ActionTasks = {
  /** Runs the story scene that the request names. */
  RUN: `${ACTION_TASKS}run`,
  /** Fixed parts of the room must show which tasks are done. With a request, those of its task fade. */
  CHECK_COMPLETION: `${ACTION_TASKS}checkTaskCompletion`,
  /** Takes the old furniture and the dirt out of the room. */
  FIRST_CLEANING: `${ACTION_TASKS}firstRoomCleaning`,
  /** Takes only the old furniture out of the room. */
  FURNITURE_CLEANING: `${ACTION_TASKS}furnitureRoomCleaning`,
  /** Asks for a fixed part of the room that belongs to a task: task id, callback that gets it or false. */
  ITEM_BY_TASK: `${ACTION_TASKS}getItemByTaskId`,
  /** Furniture whose parts come and go with tasks must show its current state. */
  COMPOSITE_ITEMS: `${ACTION_TASKS}checkCompositeItemsByTask`,
  /** Asks for the node of furniture whose parts come and go with tasks: callback that gets it. */
  ANIMATION_ITEM: `${ACTION_TASKS}getTaskAnimationItem`,
  LIGHT_FIREPLACE: `${ACTION_TASKS}lightFireplace`,
  SNUFF_FIREPLACE: `${ACTION_TASKS}snuffFireplace`,
  START_FOUNTAIN: `${ACTION_TASKS}startFountain`,
  START_GRAMOPHONE: `${ACTION_TASKS}startGramophone`,
  STOP_GRAMOPHONE: `${ACTION_TASKS}stopGramophone`,
} as const;
