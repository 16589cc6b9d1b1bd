import { requester } from '#scripts/backend/requester';
import type { Authorization } from './Authorization';
import { BaseSingleAuthHandler } from './BaseSingleAuthHandler';

/** Lets a sign-in pass only when the backend accepts it. */
export class VerifyAuthPayloadHandler extends BaseSingleAuthHandler {
  private readonly authEndpoint: string;

  constructor({ authEndpoint = '/auth' }: { authEndpoint?: string } = {}) {
    super();
    this.authEndpoint = authEndpoint;
  }

  override onSignIn({ type, userId, payload, ref }: Authorization): Promise<void> {
    return new Promise((resolve, reject) => {
      requester.post(this.authEndpoint, { type, userId, payload, ref }, (_result, failure) =>
        failure ? reject() : resolve(),
      );
    });
  }
}
