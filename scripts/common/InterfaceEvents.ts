/** What scenes, windows and widgets tell each other, on the stage's `globalEvents`. */
export const InterfaceEvents = {
  /** Which items of the interface to hide or show, and how. Without a request, all. */
  HIDE: 'interface:hide',
  SHOW: 'interface:show',
  /** Whether items of the interface are drawn above the backdrop. */
  HIGHLIGHT: 'interface:highlight',
  /** True while something flies to the counters, false when it has arrived. */
  PAUSE_COUNTERS: 'interface:resources:pauseUpdate',
  /** Counters and indicators may need to refresh. */
  RESOURCES_UPDATED: 'resources:updated',
  HOT_KEYS_DISABLED: 'hotKeys:setDisabled',
  PLAY_SOUND: 'playSound',
  /** The offer's id. */
  OFFER_PURCHASED: 'shop:offerPurchased',
  /** The marks for available tasks may have to change. */
  TASKS_LIST_NEW_MARK: 'tasksList:newMark',
  CHECK_NEW_ROOMS: 'journal:checkNewRooms',
  /** The id of an element in the event bar. */
  EVENT_BAR_ACCENT: 'eventBar:accentElement',
  EVENT_BAR_RESET: 'eventBar:resetElement',
  META_TASK_INFO_SHOWN: 'metaTaskInfoComponent:animateComplete',
  STUDIO_NAME: 'studioName:update',
  LANGUAGES_READY: 'languageHelperInitialized',
} as const;
