// Updates of the game, offered from inside it.

import { nativeBridge } from '../bridge';

/** Offers a newer version of the game. The base class only pretends to have one, and installs nothing. */
export class AppUpdateManager {
  constructor(private readonly isUpdateAvailable = true) {}

  async hasAppUpdate(): Promise<boolean> {
    return this.isUpdateAvailable;
  }

  async runAppUpdate(): Promise<void> {
    console.log('Success app update');
  }
}

export class NativeAppUpdateManager extends AppUpdateManager {
  override hasAppUpdate(): Promise<boolean> {
    return nativeBridge.AppUpdate.hasAppUpdate().then(
      () => true,
      () => false,
    );
  }

  /** Fails when there is no update. */
  override async runAppUpdate(): Promise<void> {
    await nativeBridge.AppUpdate.hasAppUpdate();
    await nativeBridge.AppUpdate.startAppUpdate();
  }
}
