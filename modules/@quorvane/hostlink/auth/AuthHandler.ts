// Handlers that run after a sign-in or sign-out.

import type { AuthPayload } from './AuthPayload';

/** Does nothing itself: subclasses override what they need. `AuthService` waits for each method. */
export class BaseAuthHandler {
  /** Gets all current sign-ins, not only the new one. */
  async onSignIn(_authorizations: AuthPayload[]): Promise<void> {}
  async onSignOut(_types: string[]): Promise<void> {}
  /** Called when `AuthService.signUp` fails, which signs in with the accounts that the player used before. */
  async onSignUpFail(): Promise<void> {}
}

interface SingleAuthHandler {
  onSignIn(authorization: AuthPayload): Promise<unknown>;
  onSignOut(type: string): Promise<unknown>;
  onSignUpFail(): Promise<unknown>;
}

/** Passes a single account on to its handlers, for games in which one at a time is signed in. */
export class SingleAuthAdapter {
  constructor(
    private readonly handlers: readonly SingleAuthHandler[],
    /** Fails if there are several accounts, instead of choosing one. */
    private readonly strict = true,
    /** The type to prefer; if it isn't there, the first account is chosen. */
    private readonly priorityType?: string,
  ) {}

  async onSignIn(authorizations: AuthPayload[]): Promise<void> {
    const type = this.chooseType(authorizations.map((one) => one.type));
    const authorization = authorizations.find((one) => one.type === type)!;
    for (const handler of this.handlers) await handler.onSignIn(authorization);
  }

  async onSignOut(types: string[]): Promise<void> {
    const type = this.chooseType(types);
    for (const handler of this.handlers) await handler.onSignOut(type);
  }

  async onSignUpFail(): Promise<void> {
    for (const handler of this.handlers) await handler.onSignUpFail();
  }

  private chooseType(types: string[]): string {
    const [first] = types;
    if (first === undefined) throw new Error('Empty');
    if (types.length > 1 && this.strict) throw new Error('Should only be one');
    return types.find((type) => type === this.priorityType) ?? first;
  }
}
