// Handlers that run after a sign-in or sign-out.

import type { AuthPayload } from './AuthPayload';

/** Runs after a sign-in or sign-out. The sign-in service waits for it. */
export class BaseAuthHandler {
  async onSignIn(_authorizations: AuthPayload[]): Promise<void> {}
  async onSignOut(_types: string[]): Promise<void> {}
  async onSignUpFail(): Promise<void> {}
}

interface SingleAuthHandler {
  onSignIn(authorization: AuthPayload): Promise<unknown>;
  onSignOut(type: string): Promise<unknown>;
  onSignUpFail(): Promise<unknown>;
}

/** For games in which one account at a time is signed in. */
export class SingleAuthAdapter {
  constructor(
    private readonly handlers: readonly SingleAuthHandler[],
    private readonly strict = true,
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
