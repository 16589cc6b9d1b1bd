import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { UAScenarioRecord } from './UAScenario';

/** Stores the records of the scenarios (UA: user acquisition) in the player's record. */
export class UAScenarioStorageAdapter {
  private readonly userStorage: Pick<UserStorage, 'getUAData' | 'setUAData'>;

  constructor({ userStorage }: { userStorage: Pick<UserStorage, 'getUAData' | 'setUAData'> }) {
    this.userStorage = userStorage;
  }

  load(id: number): UAScenarioRecord {
    return this.userStorage.getUAData<UAScenarioRecord>(String(id));
  }

  sync(id: number, record: UAScenarioRecord, save = true): void {
    this.userStorage.setUAData(String(id), record, save);
  }
}
