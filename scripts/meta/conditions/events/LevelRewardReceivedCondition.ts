import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventRecord } from '../../modules/events/EventRecord';
import { MetaCondition } from '../MetaCondition';

interface Options {
  eventName: string;
  maxLevel: number;
  userStorage: Pick<UserStorage, 'getEventGameData'>;
}

/** All levels below the given one have paid. */
export class LevelRewardReceivedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, maxLevel, userStorage } = this.options;
    const { params } = userStorage.getEventGameData<EventRecord>(eventName);
    const received = (params?.['levelUpRewardReceived'] ?? {}) as Readonly<Record<number, boolean>>;
    for (let level = 1; level < maxLevel; level++) if (received[level] !== true) return false;
    return true;
  }
}
