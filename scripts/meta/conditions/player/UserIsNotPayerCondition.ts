import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  userStorage: Pick<UserStorage, 'getParam'>;
  /** Milliseconds after a payment. Without it, who has paid once is a payer for ever. */
  lastPaymentTimeout?: number | null;
}

export class UserIsNotPayerCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, lastPaymentTimeout } = this.options;
    if (!userStorage.getParam('isPaidUser')) return true;
    if (lastPaymentTimeout == null) return false;
    const paidAt = userStorage.getParam<number>('lastPaymentDate') ?? Number.NaN;
    return Date.now() - paidAt > lastPaymentTimeout;
  }
}
