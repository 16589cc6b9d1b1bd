import type { Authorization } from './Authorization';

/** A step that follows the sign-in or sign-out of one account. */
export class BaseSingleAuthHandler {
  async onSignIn(_authorization: Authorization): Promise<void> {}
  async onSignOut(_providerType: string): Promise<void> {}
  async onSignUpFail(): Promise<void> {}
}
