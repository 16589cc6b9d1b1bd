/**
 * What the parts of a scene's interface tell each other, on `globalEvents`. The comments also name the
 * arguments; their types are in `eventMap.ts`. See also `InterfaceEvents`.
 */
export const HudEvents = {
  /** Makes the whole interface half transparent, or opaque again: true or false. Not sent yet. */
  BLUR: 'interface:blur',
  /** { state }: while it is true, requests to hide or show items wait. Not sent yet. */
  BLOCK: 'interface:block',
  /** Ids of buttons and counters that stay visible when others are hidden. */
  LOCK: 'interface:lock',
  /** Ids of buttons and counters that can be hidden again. */
  UNLOCK: 'interface:unlock',
  /**
   * { name, state, withoutAnimation }: a button or counter has finished sliding in (`state` true) or out.
   * Nothing listens yet.
   */
  ITEM_MOVED: 'interface:items:showed',
  /** Callback that gets the layer in which effects fly. Not sent yet. */
  EFFECTS_LAYER: 'interface:getEffectsLayer',

  /** The counters must show the current amounts. */
  UPDATE_COUNTERS: 'interface:resources:forceUpdate',
  /**
   * A price is about to be paid: resource number, and the amount that its counter leaves out from now on. 0
   * ends this.
   */
  SPENDING: 'interface:resources:spending',
  /** Shakes the icon of a counter: resource number, callback. */
  WIGGLE_COUNTER: 'interface:resources:wiggleIcon',
  /** Callback that is called with each counter. */
  COUNTERS_CONTEXT: 'interface:resources:context',

  /** Callback that gets the tasks button. Not sent yet. */
  TASKS_BUTTON_CONTEXT: 'openTasksBtn:context',
  /** Shakes the icon of the tasks button. Not sent yet. */
  WIGGLE_TASKS_BUTTON: 'tasksOpen:wiggleIcon',
  /** Flies a star to the tasks button: node from which it starts, callback. Not sent yet. */
  FLY_STAR: 'tasksOpen:flyStar',

  /** The player has the reward for doing all of today's daily tasks, so their button fades out. */
  HIDE_DAILY_TASKS: 'interface:dailyTasks:hide',
  /** The one big order of a timed event is done (`longOrders.ts`). */
  LONG_ORDER_COMPLETE: 'longOrder:complete',
  /** The tutorial begins to show something; `hideOnTutorial` hides its target meanwhile. Not sent yet. */
  SHOW_TUTORIAL_STEP: 'showTutorialStep',
  /** The tutorial no longer shows anything. Not sent yet. */
  HIDE_TUTORIAL_STEP: 'hideTutorialStep',
} as const;
