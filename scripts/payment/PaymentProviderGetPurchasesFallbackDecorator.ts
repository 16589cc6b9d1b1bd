import { ProxyPaymentProvider, type Purchase } from '@quorvane/hostlink';

/** For stores that can't always say what is still pending. */
export class PaymentProviderGetPurchasesFallbackDecorator extends ProxyPaymentProvider {
  override async getPurchases(): Promise<Purchase[]> {
    try {
      return await super.getPurchases();
    } catch (error) {
      console.warn("Can't get purchases", error);
      return [];
    }
  }
}
