/**
 * What scenes, windows and widgets tell each other, on the stage's `globalEvents`. The comments also name the
 * arguments; their types are in `eventMap.ts`.
 */
export const InterfaceEvents = {
  /** Hides items of the interface: a `HideRequest`, or all without one. */
  HIDE: 'interface:hide',
  /** Shows items of the interface: a `ShowRequest`, or all without one. */
  SHOW: 'interface:show',
  /**
   * Draws items of the interface above windows, or ends that: true or false, the items' ids (by default all),
   * { evenLocked }. Locked items (`HudEvents.LOCK`) stay there until they are unlocked, unless `evenLocked`
   * is true.
   */
  HIGHLIGHT: 'interface:highlight',
  /** Pauses the counters: true while something flies to them, false when it has arrived. */
  PAUSE_COUNTERS: 'interface:resources:pauseUpdate',
  /** A counter shows a new amount, so the marks for what the player can afford may have to change. */
  RESOURCES_UPDATED: 'resources:updated',
  /** Switches hot keys off or on: whether the game ignores them from now on. */
  HOT_KEYS_DISABLED: 'hotKeys:setDisabled',
  /** Plays a sound effect: the name of its clip, and whether to repeat it until `SoundEvents.STOP_SOUND`. */
  PLAY_SOUND: 'playSound',
  /** The player has bought an offer: its id, its product at the store, and what it gives. */
  OFFER_PURCHASED: 'shop:offerPurchased',
  /** The marks for available tasks may have to change. */
  TASKS_LIST_NEW_MARK: 'tasksList:newMark',
  /** The player may now be able to open another room. */
  CHECK_NEW_ROOMS: 'journal:checkNewRooms',
  /** Brings an element of the event bar to the front: its id. */
  EVENT_BAR_ACCENT: 'eventBar:accentElement',
  /** Lets an element of the event bar go back to its place: its id. */
  EVENT_BAR_RESET: 'eventBar:resetElement',
  /** On the merge board, the button that leads to the room's tasks can be tapped. */
  META_TASK_INFO_SHOWN: 'metaTaskInfoComponent:animateComplete',
  /** The player has named the studio. */
  STUDIO_NAME: 'studioName:update',
  /** The texts of the first language are there. */
  LANGUAGES_READY: 'languageHelperInitialized',
} as const;
