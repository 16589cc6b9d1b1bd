import type { ActionCaller } from '@quorvane/playrig';

export interface UserConnectSignInStrategyOptions {
  caller?: ActionCaller | null;
}

/** What happens around the sign-in with a new account. */
export class UserConnectSignInStrategy {
  protected readonly _caller: ActionCaller | null;

  constructor({ caller = null }: UserConnectSignInStrategyOptions = {}) {
    this._caller = caller;
  }

  async onBeforeExecute(): Promise<void> {}

  async execute(): Promise<void> {}
}
