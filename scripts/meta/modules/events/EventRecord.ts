/** ISO text in UTC; null for a date that was none. */
export type StoredTime = string | null;

/** What the player's record keeps of one event, under its name. Everything is missing until it is set. */
export interface EventRecord {
  active?: boolean;
  /** The latest run has reached its goal. Stays missing for events without one. */
  completed?: boolean;
  ended?: boolean;
  startedAt?: StoredTime;
  /** Never taken back: without it no run has ended yet. */
  endedAt?: StoredTime;
  /** The schedule of the present run. */
  startDate?: StoredTime;
  endDate?: StoredTime;
  /** The time is over, and the player may buy more. */
  awaitingExtension?: boolean;
  awaitExtensionStartedAt?: StoredTime;
  extended?: boolean;
  extensionRejected?: boolean;
  /** Of the present run, as is the next counter. */
  extensionCurrentCount?: number;
  eventPrestigeCounter?: number;
  eventStartCount?: number;
  /** The player wants a restart at a higher grade, which has not begun. */
  prestigeAccepted?: boolean;
  prestigeStartAwardReceived?: boolean;
  isRelatedRoomOpened?: boolean;
  /** What each kind of event keeps for itself. */
  params?: Record<string, unknown>;
}

export interface EventStorage {
  load(eventName: string): EventRecord;
  sync(eventName: string, record: EventRecord, save?: boolean): void;
}
