import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  userStorage: Pick<UserStorage, 'getResource'>;
  resourceType: number;
  resourceAmount?: number;
}

export class GreaterOrEqualThanResourceCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, resourceType, resourceAmount = Number.NaN } = this.options;
    return userStorage.getResource(resourceType) >= resourceAmount;
  }
}
