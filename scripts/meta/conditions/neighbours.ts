import type { DI } from '@quorvane/corebits';

/** What the conditions ask of timed events and task games. Both are found by name. */

/** The stored record of a timed event. Points in time are ISO texts. */
export interface EventRecord {
  active?: boolean;
  completed?: boolean;
  ended?: boolean;
  awaitingExtension?: boolean;
  extended?: boolean;
  startedAt?: string | null;
  endedAt?: string | null;
  awaitExtensionStartedAt?: string | null;
  /** The schedule of the present run. */
  startDate?: string | null;
  endDate?: string | null;
  extensionCurrentCount?: number;
  eventStartCount?: number;
  params?: Readonly<Record<string, unknown>>;
}

export interface EventStorageAdapter {
  /** Empty for an event that has never stored anything. */
  load(eventName: string): EventRecord;
}

/** Flags are missing until they are stored for the first time. */
export interface LiveFlags {
  readonly isActive?: boolean;
  readonly isCompleted?: boolean;
  readonly isEnded?: boolean;
  readonly isAwaitingExtension?: boolean;
  readonly isExtended?: boolean;
}

export interface EventGame extends LiveFlags {
  readonly eventName: string;
  readonly enabled?: boolean;
  readonly eventType?: string;
  readonly eventGroup?: string;
  readonly isExtensionRejected?: boolean;
  /** Of the present run; invalid when it has none. */
  readonly endDate: Date;
  readonly data: EventRecord;
  getParam<T = unknown>(name: string): T | undefined;
  isPrestigeAvailable(): boolean;
}

export interface EventGameManager {
  readonly gameEvents: readonly EventGame[];
  getEventByName(name: string): EventGame | null | undefined;
  getExclusiveEvents(): readonly EventGame[];
  /** None of the group, or of the event's group, has ever ended. */
  eventGroupIsFirstStart(groupOrEvent: string | EventGame): boolean;
}

export const EVENT_GAME_MANAGER = 'EventGameManager';

export const createEventManager = (di: Pick<DI, 'create'>): EventGameManager =>
  di.create<EventGameManager>(EVENT_GAME_MANAGER);

/** For conditions that are themselves made while the events are being made. */
export function findLiveEvent(di: Pick<DI, 'getSingleton'>, name: string): EventGame | null {
  const manager = di.getSingleton(EVENT_GAME_MANAGER) as EventGameManager | undefined;
  return manager?.getEventByName(name) ?? null;
}

/** The stored record of a scripted scene that plays once. */
export interface TaskRecord {
  executed?: boolean;
  executedAt?: string;
  params?: Readonly<Record<string, unknown>>;
}

export interface TaskStorageAdapter {
  load(taskId: string): TaskRecord;
}

export interface TaskGame {
  readonly isExecuted?: boolean;
  /** Invalid before the first time. */
  readonly executedAt: Date;
  getParam<T = unknown>(name: string): T | undefined;
}

export const isEmpty = (record: object): boolean => Object.keys(record).length === 0;
