// Turns payments into the goods that were paid for.

import {
  NativePaymentProvider,
  type Product,
  Purchase,
  PurchaseHandler,
  type PurchaseLedger,
  purchaseKey,
} from '@quorvane/hostlink';
import { requester } from '#scripts/backend/requester';
import { findShop } from '#scripts/common/findShop';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { GRANTED_PURCHASES, MAX_GRANTED, MOVED_PURCHASES } from '#scripts/user/paidParams';
import { unique } from '#scripts/utils/values';
import type { PaymentHelper } from './PaymentHelper';

/** Confirms that a purchase was really paid for. This base class accepts every purchase. */
export class AppPaymentVerifier {
  async verify(_purchase: Purchase, _product: Product): Promise<unknown> {
    return undefined;
  }
}

/** Has the backend confirm purchases. */
export class ServerAppPaymentVerifier extends AppPaymentVerifier {
  override verify(purchase: Purchase, product: Product): Promise<unknown> {
    const path = `/payments/${encodeURIComponent(purchase.type)}/confirm`;
    return new Promise((resolve, reject) => {
      const done = (payment: unknown, failure: unknown): void => {
        console.log('ServerAppPaymentVerifier', 'verify', purchase.type, Boolean(failure));
        // A game that began without the backend gets its id at the next start. Until then, a refusal is no answer.
        if (failure) reject(service('userStorage').getId() ? failure : { status: 0 });
        // A network's login page, for example, is no answer of the backend.
        else if (payment === undefined) reject({ response: 'no confirmation', status: 0, state: 4 });
        else resolve(payment);
      };
      requester.post(path, this._getPaymentData(purchase, product), done, 'json', config.jwt);
    });
  }

  protected _getPaymentData(purchase: Purchase, { id, priceAmount, currency }: Product): object {
    const payment = { userId: service('userStorage').getId(), productId: id, amount: priceAmount, currency };
    const isGooglePlay = purchase.type === NativePaymentProvider.PROVIDER_TYPE_GOOGLE_PLAY;
    // For Google Play, the backend expects the store's own data, next to the other fields.
    return { ...payment, ...(isGooglePlay ? purchase.payload : purchase.toJSON()) };
  }
}

interface Options {
  paymentHelper: Pick<PaymentHelper, 'waitShopWindow' | 'notePending'>;
  paymentVerifier?: AppPaymentVerifier;
  /** Notes what was handed over. By default, the player's record does. */
  ledger?: PurchaseLedger;
  /** Kinds of purchases that are confirmed elsewhere. */
  ignorePurchaseTypes?: readonly string[];
}

/** Has a purchase confirmed, and then hands over the goods where the player can see it. */
export class AppPurchaseHandler extends PurchaseHandler {
  private readonly options: Options;
  private readonly ledger: PurchaseLedger;

  constructor(options: Options) {
    super();
    this.options = options;
    this.ledger = options.ledger ?? new RecordPurchaseLedger(service('userStorage'));
  }

  override async handle(purchase: Purchase, product: Product): Promise<unknown> {
    try {
      const payment = await this._verifyPurchase(purchase, product);
      return await this._applyPurchase(purchase, product, payment);
    } catch (error) {
      this.options.paymentHelper.notePending();
      throw error;
    }
  }

  protected async _verifyPurchase(purchase: Purchase, product: Product): Promise<unknown> {
    const { paymentVerifier, ignorePurchaseTypes = [] } = this.options;
    return ignorePurchaseTypes.includes(purchase.type)
      ? undefined
      : paymentVerifier?.verify(purchase, product);
  }

  protected async _applyPurchase(purchase: Purchase, _product: Product, payment: unknown): Promise<unknown> {
    const { paymentHelper } = this.options;
    // Fails at once in a scene without a shop, instead of waiting for its window.
    findShopManager();
    await paymentHelper.waitShopWindow();
    // Goods of a game that the player has given up may have come without the store in the meantime.
    if (this.ledger.isGranted(purchase)) return undefined;
    // Some stores give no transaction ids. Two tickets that wait would then have the same key.
    const key = purchaseKey(purchase) + (purchase.transactionId ? '' : Date.now());
    // Looked up again, because the scene may have changed in the meantime, and the shop with it.
    // `undefined` means that the player paid in the store, so the id is that of a product there.
    const result = findShopManager().applyPurchase(purchase.productId, undefined, payment, key);
    // Fails for unknown products, so that the store keeps the purchase until the shop knows them.
    if (result === false) throw new Error(`The shop has no product "${purchase.productId}"`);
    // At once, to be in the same save as the goods: `PaymentService` notes it only a moment later.
    this.ledger.noteGranted(purchase);
    return result;
  }
}

function findShopManager(): shopManagerComponent {
  const found = findShop();
  if (!found) throw new Error('Not found shopManagerComponent');
  return found;
}

/**
 * Notes in the player's record which purchases have been handed over. The store may still list them, also on
 * another phone.
 */
export class RecordPurchaseLedger implements PurchaseLedger {
  constructor(
    private readonly userStorage: Pick<UserStorage, 'getParam' | 'setParam' | 'saved' | 'delivered'>,
  ) {}

  /** Also true for purchases from another game, whose goods `giveMovedPurchases` hands over. */
  isGranted(purchase: Purchase): boolean {
    return this.isHandedOver(purchase) || this.list(MOVED_PURCHASES).includes(purchaseKey(purchase));
  }

  isHandedOver(purchase: Purchase): boolean {
    return this.list(GRANTED_PURCHASES).includes(purchaseKey(purchase));
  }

  noteGranted(purchase: Purchase): void {
    if (!purchase.transactionId || this.isHandedOver(purchase)) return;
    const granted = [...this.list(GRANTED_PURCHASES), purchaseKey(purchase)];
    this.userStorage.setParam(GRANTED_PURCHASES, granted.slice(-MAX_GRANTED));
  }

  stored(): Promise<void> {
    return this.userStorage.saved();
  }

  delivered(): Promise<void> {
    return this.userStorage.delivered();
  }

  private list(param: string): string[] {
    return this.userStorage.getParam<string[]>(param) ?? [];
  }
}

/** Hands over what was paid for in games that the player has given up for this one. */
export function giveMovedPurchases(): void {
  const record = service('userStorage');
  const moved = record.getParam<string[]>(MOVED_PURCHASES) ?? [];
  const shop = findShop();
  if (!shop) return;
  const ledger = new RecordPurchaseLedger(record);
  const purchases = unique(moved).map((key) => {
    const [type = '', productId = '', ...transactionId] = key.split(':');
    return new Purchase(type, productId, {}, transactionId.join(':'));
  });
  // The store may have brought some after all. The ledger forgets these when it notes many others below.
  const owed = purchases.filter((purchase) => !ledger.isHandedOver(purchase));
  const left = owed.filter((purchase) => {
    const key = purchaseKey(purchase);
    if (shop.applyPurchase(purchase.productId, MOVED_PURCHASES, undefined, key) === false) return true;
    ledger.noteGranted(purchase);
    return false;
  });
  if (moved.length > 0) record.setParam(MOVED_PURCHASES, left.map(purchaseKey));
  shop.giveMovedTickets();
}
