import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventRecord, EventStorage } from './EventRecord';

interface Options {
  userStorage: Pick<UserStorage, 'getEventGameData' | 'setEventGameData'>;
}

/** Keeps the records of events within the player's. What is loaded is the stored record itself, not a copy. */
export class EventGameStorageAdapter implements EventStorage {
  constructor(private readonly options: Options) {}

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
