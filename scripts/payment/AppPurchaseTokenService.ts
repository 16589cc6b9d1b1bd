import { requester } from '#scripts/backend/requester';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

/** Gets what some stores want to see before a purchase begins. */
export class AppPurchaseTokenService {
  private readonly endpoint: string;

  constructor({ endpoint }: { endpoint: string }) {
    this.endpoint = endpoint;
  }

  getPurchaseToken(body: object): Promise<string> {
    return new Promise((resolve, reject) => {
      const done = (payload: { token?: unknown } | null, failure: unknown): void => {
        if (failure) reject(failure);
        else if (typeof payload?.token === 'string') resolve(payload.token);
        else reject(new Error('Token not received'));
      };
      requester.post(
        `/users/${service('userStorage').getId()}/${this.endpoint}`,
        body,
        done,
        'json',
        config.jwt,
      );
    });
  }
}
