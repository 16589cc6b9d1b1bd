// Access to the purchases that the backend has recorded for a store. Not used yet.

import { Purchase, PurchaseService } from '@quorvane/hostlink';
import { replyOf, requester } from '#scripts/backend/requester';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

interface PaymentRecord {
  productId: string;
}

/** The backend's list of purchases from one kind of store. */
export class AppPurchaseService extends PurchaseService {
  constructor(private readonly network: string) {
    super();
  }

  override async getPurchases(): Promise<Purchase[]> {
    const path = `${paymentsPath()}/list?network=${encodeURIComponent(this.network)}`;
    const records = await replyOf<PaymentRecord[]>((done) => requester.get(path, done, 'json', config.jwt));
    return (records ?? []).map(({ productId }) => new Purchase(this.network, productId));
  }

  override async consumePurchase({ productId }: Purchase): Promise<Purchase> {
    const consumed = await new Promise<PaymentRecord>((resolve, reject) => {
      requester.post<PaymentRecord>(
        `${paymentsPath()}/consume`,
        { network: this.network, productId },
        (record, failure) => (record ? resolve(record) : reject(failure)),
        'json',
        config.jwt,
      );
    });
    return new Purchase(this.network, consumed.productId);
  }
}

const paymentsPath = (): string => `/users/${service('userStorage').getId()}/payments`;

/** Gets the token that some stores need before a purchase begins. */
export class AppPurchaseTokenService {
  private readonly endpoint: string;

  constructor({ endpoint }: { endpoint: string }) {
    this.endpoint = endpoint;
  }

  async getPurchaseToken(body: object): Promise<string> {
    const path = `/users/${service('userStorage').getId()}/${this.endpoint}`;
    const payload = await replyOf<{ token?: unknown }>((done) =>
      requester.post(path, body, done, 'json', config.jwt),
    );
    if (typeof payload?.token !== 'string') throw new Error('Token not received');
    return payload.token;
  }
}
