import { type Product, type Purchase, PurchaseHandler, type PurchaseLedger } from '@quorvane/hostlink';
import { findShop } from '#scripts/common/findShop';
import type { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { AppPaymentVerifier } from './AppPaymentVerifier';
import type { PaymentHelper } from './PaymentHelper';

interface Options {
  paymentHelper: Pick<PaymentHelper, 'waitShopWindow'>;
  paymentVerifier?: AppPaymentVerifier;
  ledger: PurchaseLedger;
  /** Kinds of purchases that are confirmed elsewhere. */
  ignorePurchaseTypes?: readonly string[];
}

/** Has a purchase confirmed, and then gives the offer where the player can see it. */
export class AppPurchaseHandler extends PurchaseHandler {
  private readonly options: Options;

  constructor(options: Options) {
    super();
    this.options = options;
  }

  override async handle(purchase: Purchase, product: Product): Promise<unknown> {
    const payment = await this._verifyPurchase(purchase, product);
    return this._applyPurchase(purchase, product, payment);
  }

  protected async _verifyPurchase(purchase: Purchase, product: Product): Promise<unknown> {
    const { paymentVerifier, ignorePurchaseTypes = [] } = this.options;
    return ignorePurchaseTypes.includes(purchase.type)
      ? undefined
      : paymentVerifier?.verify(purchase, product);
  }

  protected async _applyPurchase(purchase: Purchase, _product: Product, payment: unknown): Promise<unknown> {
    const { paymentHelper, ledger } = this.options;
    findShopManager();
    await paymentHelper.waitShopWindow();
    // The scene may have changed since, and the goods belong to the shop that is there now.
    const result = findShopManager().applyPurchase(purchase.productId, undefined, payment);
    // What was paid for stays with the store until the shop knows it.
    if (result === false) throw new Error(`Nothing is sold as "${purchase.productId}"`);
    ledger.noteGranted(purchase);
    return result;
  }
}

function findShopManager(): shopManagerComponent {
  const found = findShop();
  if (!found) throw new Error('Not found shopManagerComponent');
  return found;
}
