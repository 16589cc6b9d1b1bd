import { storage } from '@quorvane/stage';
import type { UserConnectSignInStrategyOptions } from './UserConnectSignInStrategy';
import { UserConnectSignInStrategyRestartGame } from './UserConnectSignInStrategyRestartGame';

interface Options extends UserConnectSignInStrategyOptions {
  flagsSetup?: Readonly<Record<string, unknown>>;
}

/** Leaves notes on the device for the next start. */
export class UserConnectSignInStrategyRestartGameWithLocalStorageFlag extends UserConnectSignInStrategyRestartGame {
  private readonly flagsSetup: NonNullable<Options['flagsSetup']>;

  constructor({ flagsSetup = {}, ...options }: Options = {}) {
    super(options);
    this.flagsSetup = flagsSetup;
  }

  override async onBeforeExecute(): Promise<void> {
    for (const [key, value] of Object.entries(this.flagsSetup)) storage.set(key, String(value));
  }
}
