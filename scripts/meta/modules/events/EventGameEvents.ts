/** Events that `EventGameManager` emits to its own listeners, each with the `EventGame`. */
export const EventGameEvents = {
  START: 'onStartGameEvent',
  END: 'onEndGameEvent',
  UPDATE: 'onUpdate',
  AWAIT_EXTENSION_START: 'onStartAwaitExtensionEvent',
  AWAIT_EXTENSION_END: 'onEndAwaitExtensionEvent',
  PRESTIGE_START: 'onPrestigeStartEvent',
  /** A start or end is saved. `START` or `END` follows only when the player has closed the event's own windows. */
  SAVED: 'onRunSaved',
} as const;
