import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

type Params = Pick<UserStorage, 'getParam'>;

/** The player has paid with real money at least once. */
export class IsPaidUserCondition extends MetaCondition {
  private readonly userStorage: Params;

  constructor({ userStorage }: { userStorage: Params }) {
    super();
    this.userStorage = userStorage;
  }

  override check(): boolean {
    return Boolean(this.userStorage.getParam('isPaidUser'));
  }
}
