import { type Purchase, type PurchaseLedger, purchaseKey } from '@quorvane/hostlink';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { GRANTED_PURCHASES } from '#scripts/user/paidParams';

/** Notes purchases in the player's record: whichever phone it is on, the store's list can't bring the goods again. */
export class RecordPurchaseLedger implements PurchaseLedger {
  constructor(private readonly userStorage: Pick<UserStorage, 'getParam' | 'setParam' | 'saved'>) {}

  isGranted(purchase: Purchase): boolean {
    return this.granted.includes(purchaseKey(purchase));
  }

  /** Called in the turn that brings the goods, both go out in one save. */
  async noteGranted(purchase: Purchase): Promise<void> {
    if (purchase.transactionId && !this.isGranted(purchase)) {
      this.userStorage.setParam(GRANTED_PURCHASES, [...this.granted, purchaseKey(purchase)], false);
    }
    await this.userStorage.saved();
  }

  forget(purchase: Purchase): void {
    if (!this.isGranted(purchase)) return;
    const others = this.granted.filter((id) => id !== purchaseKey(purchase));
    this.userStorage.setParam(GRANTED_PURCHASES, others);
  }

  private get granted(): string[] {
    return this.userStorage.getParam<string[]>(GRANTED_PURCHASES) ?? [];
  }
}
