/** What the event manager tells on itself, each with the event. */
export const EventGameEvents = {
  START: 'onStartGameEvent',
  END: 'onEndGameEvent',
  UPDATE: 'onUpdate',
  AWAIT_EXTENSION_START: 'onStartAwaitExtensionEvent',
  AWAIT_EXTENSION_END: 'onEndAwaitExtensionEvent',
  PRESTIGE_START: 'onPrestigeStartEvent',
} as const;
