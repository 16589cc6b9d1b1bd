import { DevConsole } from '@quorvane/playrig/devconsole';
import { controlsHelper } from '#scripts/legacy/components/view/controlsHelper';

/** Only testers can open the console. */
export class ExtendedDevConsole extends DevConsole {
  override get isAvailable(): boolean {
    return controlsHelper.isAvailable();
  }
}
