import type { AuthPayload } from './AuthPayload';

/** What follows a sign-in or sign-out. The sign-in service waits for it. */
export class BaseAuthHandler {
  async onSignIn(_authorizations: AuthPayload[]): Promise<void> {}
  async onSignOut(_types: string[]): Promise<void> {}
  async onSignUpFail(): Promise<void> {}
}
