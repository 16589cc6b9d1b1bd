import type { AdProvider, AdService } from '@quorvane/hostlink';
import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import { system } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export class ResetShopDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: { userStorage: UserStorage }) {
    super();
  }

  override async execute(): Promise<void> {
    const { userStorage } = this.options;
    userStorage.setParam('shopState', {});
    userStorage.setParam('isPaidUser', false);
  }
}

export class ResetAdsProviderDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: { adService: Pick<AdService, 'getProvider'> }) {
    super();
  }

  override async execute(): Promise<void> {
    // Only some providers support this.
    const provider = this.options.adService.getProvider() as AdProvider & { _reset?(): unknown };
    await provider._reset?.();
  }
}

/** Restarts the game. An app can only close itself, and the tester opens it again. */
export class ReloadDevConsoleCommand extends DevConsoleCommand {
  override async execute(): Promise<void> {
    if (system.isNative) system.exit();
    else system.restart();
  }
}

/** Makes an object available in the browser's own console. */
export class SetObjectInWindowDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: { object: unknown; key: string }) {
    super();
  }

  override async execute(): Promise<void> {
    const { object, key } = this.options;
    Object.assign(globalThis, { [key]: object });
  }
}
