import type { Authorization } from './Authorization';

/** The user manager asks the sign-in service itself when it needs the sign-ins, so nothing is left to do here. */
export class UserManagerAuthHandler {
  async onSignIn(_authorizations: readonly Authorization[]): Promise<void> {}
  async onSignOut(_types: readonly string[]): Promise<void> {}
  async onSignUpFail(): Promise<void> {}
}
