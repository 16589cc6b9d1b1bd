import { type Purchase, type PurchaseLedger, purchaseKey } from '@quorvane/hostlink';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { GRANTED_PURCHASES } from '#scripts/user/paidParams';

/** Notes purchases in the player's record: whichever phone it is on, the store's list can't bring the goods again. */
export class RecordPurchaseLedger implements PurchaseLedger {
  constructor(private readonly userStorage: Pick<UserStorage, 'getParam' | 'setParam' | 'saved'>) {}

  isGranted(purchase: Purchase): boolean {
    return this.granted.includes(purchaseKey(purchase));
  }

  noteGranted(purchase: Purchase): void {
    if (!purchase.transactionId || this.isGranted(purchase)) return;
    this.userStorage.setParam(GRANTED_PURCHASES, [...this.granted, purchaseKey(purchase)]);
  }

  stored(): Promise<void> {
    return this.userStorage.saved();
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
