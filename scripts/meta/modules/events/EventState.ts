// The stored state of an event.

import { EventEmitter } from '@quorvane/corebits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** An ISO string in UTC; null for an invalid date. */
export type StoredTime = string | null;

export interface RunDates {
  startedAt?: StoredTime;
  /** Never cleared: if missing, no run has ended yet. */
  endedAt?: StoredTime;
  /** The schedule of the latest run: `startDate` and `endDate`. */
  startDate?: StoredTime;
  endDate?: StoredTime;
}

/** What the player's record keeps of one event, under its name. Everything is missing until it is set. */
export interface EventRecord extends RunDates {
  active?: boolean;
  /** False during a run, then whether that has reached its goal. Missing after a run without one. */
  completed?: boolean;
  ended?: boolean;
  /** The dates before `correctRunDates` changed them, in case the clock was wrong at that moment. */
  uncorrected?: RunDates;
  /** The time is over, and the player may buy more. */
  awaitingExtension?: boolean;
  awaitExtensionStartedAt?: StoredTime;
  /** The player has bought more time since the event last began to wait for that. */
  extended?: boolean;
  extensionRejected?: boolean;
  /** How often the player has extended the current run. */
  extensionCurrentCount?: number;
  /** How often the current run was restarted with better rewards. */
  eventPrestigeCounter?: number;
  eventStartCount?: number;
  /** The player wants a restart with better rewards, which has not begun. */
  prestigeAccepted?: boolean;
  prestigeStartAwardReceived?: boolean;
  isRelatedRoomOpened?: boolean;
  /** Values that this kind of event stores for itself. */
  params?: Record<string, unknown>;
}

export interface EventStorage {
  load(eventName: string): EventRecord;
  sync(eventName: string, record: EventRecord, save?: boolean): void;
}

interface StorageOptions {
  userStorage: Pick<UserStorage, 'getEventGameData' | 'setEventGameData'>;
}

/** Keeps the records of events in the player's record. `load` returns a stored record itself, not a copy. */
export class EventGameStorageAdapter implements EventStorage {
  constructor(private readonly options: StorageOptions) {}

  load(eventName: string): EventRecord {
    return this.options.userStorage.getEventGameData<EventRecord>(eventName);
  }

  sync(eventName: string, record: EventRecord, save = true): void {
    this.options.userStorage.setEventGameData(eventName, record, save);
  }
}

declare module '#scripts/common/services' {
  interface Services {
    EventGameStorageAdapter: EventGameStorageAdapter;
  }
}

/** A missing time gives an invalid date, but `null` gives 1970: a run with such an end is over. */
const toDate = (time: StoredTime | undefined): Date =>
  new Date(time === undefined ? Number.NaN : (time ?? 0));

const toTime = (date: Date): StoredTime => (Number.isNaN(date.getTime()) ? null : date.toISOString());

/** The stored record of an event as dates and flags. Setting them changes the record without saving it. */
export class EventState extends EventEmitter {
  data: EventRecord = {};

  get isActive(): boolean | undefined {
    return this.data.active;
  }
  set isActive(flag: boolean) {
    this.data.active = flag;
  }

  get isCompleted(): boolean | undefined {
    return this.data.completed;
  }
  set isCompleted(flag: boolean | undefined) {
    this.data.completed = flag;
  }

  get isEnded(): boolean | undefined {
    return this.data.ended;
  }
  set isEnded(flag: boolean) {
    this.data.ended = flag;
  }

  get isAwaitingExtension(): boolean {
    return this.data.awaitingExtension ?? false;
  }
  set isAwaitingExtension(flag: boolean) {
    this.data.awaitingExtension = flag;
  }

  get isExtended(): boolean | undefined {
    return this.data.extended;
  }
  set isExtended(flag: boolean) {
    this.data.extended = flag;
  }

  get isExtensionRejected(): boolean | undefined {
    return this.data.extensionRejected;
  }
  set isExtensionRejected(flag: boolean) {
    this.data.extensionRejected = flag;
  }

  get isPrestigeAccepted(): boolean | undefined {
    return this.data.prestigeAccepted;
  }
  set isPrestigeAccepted(flag: boolean) {
    this.data.prestigeAccepted = flag;
  }

  get isPrestigeStartAwardReceived(): boolean | undefined {
    return this.data.prestigeStartAwardReceived;
  }
  set isPrestigeStartAwardReceived(flag: boolean) {
    this.data.prestigeStartAwardReceived = flag;
  }

  /** `NaN` before the first run. */
  get eventStartCount(): number {
    return Number(this.data.eventStartCount);
  }
  set eventStartCount(count: number) {
    this.data.eventStartCount = count;
  }

  /** `NaN` if nothing is stored. */
  get extensionCurrentCount(): number {
    return Number(this.data.extensionCurrentCount);
  }
  set extensionCurrentCount(count: number) {
    this.data.extensionCurrentCount = count;
  }

  get eventPrestigeCounter(): number {
    return Number(this.data.eventPrestigeCounter) || 0;
  }
  set eventPrestigeCounter(count: number) {
    this.data.eventPrestigeCounter = count;
  }

  /** Dates that were never set are invalid. */
  get startedAt(): Date {
    return toDate(this.data.startedAt);
  }
  set startedAt(date: Date) {
    this.data.startedAt = toTime(date);
  }

  get endedAt(): Date {
    return toDate(this.data.endedAt);
  }
  set endedAt(date: Date) {
    this.data.endedAt = toTime(date);
  }

  get startDate(): Date {
    return toDate(this.data.startDate);
  }
  set startDate(date: Date) {
    this.data.startDate = toTime(date);
  }

  get endDate(): Date {
    return toDate(this.data.endDate);
  }
  set endDate(date: Date) {
    this.data.endDate = toTime(date);
  }

  get awaitExtensionStartedAt(): Date {
    return toDate(this.data.awaitExtensionStartedAt);
  }
  set awaitExtensionStartedAt(date: Date) {
    this.data.awaitExtensionStartedAt = toTime(date);
  }
}
