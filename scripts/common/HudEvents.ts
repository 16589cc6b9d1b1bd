/** What the parts of a scene's interface tell each other, on `globalEvents`. See also `InterfaceEvents`. */
export const HudEvents = {
  /** Whether the whole interface becomes half transparent. */
  BLUR: 'interface:blur',
  /** { state }: while it is true, requests to hide or show items wait. */
  BLOCK: 'interface:block',
  /** Ids of items that stay in sight, whatever is hidden. */
  LOCK: 'interface:lock',
  UNLOCK: 'interface:unlock',
  /** { name, state, withoutAnimation }: an item has come to rest. */
  ITEM_MOVED: 'interface:items:showed',
  /** Callback that gets the layer in which effects fly. */
  EFFECTS_LAYER: 'interface:getEffectsLayer',

  UPDATE_COUNTERS: 'interface:resources:forceUpdate',
  /** Resource number, and the amount that its counter already leaves out; 0 once it has been paid. */
  SPENDING: 'interface:resources:spending',
  /** Resource number, callback. */
  WIGGLE_COUNTER: 'interface:resources:wiggleIcon',
  /** Callback that gets every counter. */
  COUNTERS_CONTEXT: 'interface:resources:context',

  /** Callback that gets the tasks button. */
  TASKS_BUTTON_CONTEXT: 'openTasksBtn:context',
  WIGGLE_TASKS_BUTTON: 'tasksOpen:wiggleIcon',
  /** Node from which the star flies, callback. */
  FLY_STAR: 'tasksOpen:flyStar',

  HIDE_DAILY_TASKS: 'interface:dailyTasks:hide',
  LONG_ORDER_COMPLETE: 'longOrder:complete',
  SHOW_TUTORIAL_STEP: 'showTutorialStep',
  HIDE_TUTORIAL_STEP: 'hideTutorialStep',
} as const;
