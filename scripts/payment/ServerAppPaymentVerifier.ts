import { NativePaymentProvider, type Product, type Purchase } from '@quorvane/hostlink';
import { requester } from '#scripts/backend/requester';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { AppPaymentVerifier } from './AppPaymentVerifier';

/** The backend asks the store. */
export class ServerAppPaymentVerifier extends AppPaymentVerifier {
  override verify(purchase: Purchase, product: Product): Promise<unknown> {
    const path = `/payments/${encodeURIComponent(purchase.type)}/confirm`;
    return new Promise((resolve, reject) => {
      const done = (payment: unknown, failure: unknown): void => {
        console.log('ServerAppPaymentVerifier', 'verify', purchase.type, Boolean(failure));
        if (failure) reject(failure);
        else resolve(payment);
      };
      requester.post(path, this._getPaymentData(purchase, product), done, 'json', config.jwt);
    });
  }

  protected _getPaymentData(purchase: Purchase, { id, priceAmount, currency }: Product): object {
    const payment = { userId: service('userStorage').getId(), productId: id, amount: priceAmount, currency };
    const isGooglePlay = purchase.type === NativePaymentProvider.PROVIDER_TYPE_GOOGLE_PLAY;
    return { ...payment, ...(isGooglePlay ? purchase.payload : purchase.toJSON()) };
  }
}
