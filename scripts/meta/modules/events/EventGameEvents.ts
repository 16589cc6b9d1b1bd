/** The events that the event manager emits itself, each with the game event. */
export const EventGameEvents = {
  START: 'onStartGameEvent',
  END: 'onEndGameEvent',
  UPDATE: 'onUpdate',
  AWAIT_EXTENSION_START: 'onStartAwaitExtensionEvent',
  AWAIT_EXTENSION_END: 'onEndAwaitExtensionEvent',
  PRESTIGE_START: 'onPrestigeStartEvent',
} as const;
