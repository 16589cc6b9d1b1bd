import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

type Needs = Pick<UserStorage, 'getNeededMoneyToCompleteTasks'>;

/** The player has all the money that the story's rooms will ask for. */
export class EnoughMoneyForCompleteAllMetaTasksCondition extends MetaCondition {
  private readonly userStorage: Needs;

  constructor({ userStorage }: { userStorage: Needs }) {
    super();
    this.userStorage = userStorage;
  }

  override check(): boolean {
    return this.userStorage.getNeededMoneyToCompleteTasks() === 0;
  }
}
