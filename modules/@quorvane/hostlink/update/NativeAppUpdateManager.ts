import { nativeBridge } from '../bridge';
import { AppUpdateManager } from './AppUpdateManager';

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
