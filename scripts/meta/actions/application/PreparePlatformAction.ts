import { Action } from '@quorvane/playrig';
import { sdks } from '#scripts/sdks/sdks';

/** Brings up what the platform does for the game. */
export class PreparePlatformAction extends Action {
  override run(): Promise<void> {
    return sdks.platform.launch();
  }
}
