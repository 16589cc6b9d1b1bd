import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { type Bounds, isWithin } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds {
  userStorage: Pick<UserStorage, 'getNeededMoneyToCompleteTasks'>;
  withEventRooms?: boolean;
}

/** How much money the rooms still ask for. */
export class MoneyLeftToCompleteAllMetaTasksCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, withEventRooms = false } = this.options;
    return isWithin(userStorage.getNeededMoneyToCompleteTasks(withEventRooms), this.options);
  }
}
