// What happens before and after the player connects an account.

import type { ActionCaller } from '@quorvane/playrig';
import { storage } from '@quorvane/stage';
import { UserConnectAccountAction } from './accounts';

export interface UserConnectSignInStrategyOptions {
  caller?: ActionCaller | null;
}

/** The base of all strategies: does nothing around the sign-in. */
export class UserConnectSignInStrategy {
  protected readonly _caller: ActionCaller | null;

  constructor({ caller = null }: UserConnectSignInStrategyOptions = {}) {
    this._caller = caller;
  }

  /** Called before the player signs in, or before an account that is already in the record is bound again. */
  async onBeforeExecute(): Promise<void> {}

  /** Called when the player has signed in. */
  async execute(): Promise<void> {}
}

/** Restarts the game with the accounts that the player has now. */
export class UserConnectSignInStrategyRestartGame extends UserConnectSignInStrategy {
  override async execute(): Promise<void> {
    await this._caller?.run(UserConnectAccountAction.CALLER_END_SIGN_IN);
  }
}

interface FlagOptions extends UserConnectSignInStrategyOptions {
  flagsSetup?: Readonly<Record<string, unknown>>;
}

/** Also saves `flagsSetup` on the device, for the next start. Not used yet. */
export class UserConnectSignInStrategyRestartGameWithLocalStorageFlag extends UserConnectSignInStrategyRestartGame {
  private readonly flagsSetup: NonNullable<FlagOptions['flagsSetup']>;

  constructor({ flagsSetup = {}, ...options }: FlagOptions = {}) {
    super(options);
    this.flagsSetup = flagsSetup;
  }

  override async onBeforeExecute(): Promise<void> {
    for (const [key, value] of Object.entries(this.flagsSetup)) storage.set(key, String(value));
  }
}

/**
 * The new account may have a record of its own; the player chooses before the game restarts. Not used yet.
 */
export class UserConnectSignInStrategyChooseProgressBeforeRestartGame extends UserConnectSignInStrategy {
  static readonly SYNC_USER_DATA = Symbol(
    'UserConnectSignInStrategyChooseProgressBeforeRestartGame.SYNC_USER_DATA',
  );

  override async execute(): Promise<void> {
    await this._caller?.run(UserConnectSignInStrategyChooseProgressBeforeRestartGame.SYNC_USER_DATA);
    await this._caller?.run(UserConnectAccountAction.CALLER_END_SIGN_IN);
  }
}
