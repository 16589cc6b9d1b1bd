import { system } from '@quorvane/stage';
import { nativeBridge } from '../bridge';

/** Opens a link outside the game. Only iOS tells whether that worked. */
export class DefaultURLHandler {
  async handle(url: string): Promise<void> {
    if (system.isNative && system.os === 'ios') await nativeBridge.Device.openURL(url);
    else system.openUrl(url);
  }
}
