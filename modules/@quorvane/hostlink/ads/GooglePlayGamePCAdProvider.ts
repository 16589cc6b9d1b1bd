import { type DeviceInfo, isPlayedOnPC } from '../device';
import type { AdProvider } from './AdProvider';
import { ProxyAdProvider } from './ProxyAdProvider';

/** No ads where a phone game is played on a computer. */
export class GooglePlayGamePCAdProvider extends ProxyAdProvider {
  constructor(
    provider: AdProvider,
    private readonly deviceInfo: DeviceInfo,
  ) {
    super(provider);
  }

  override isAvailable(): boolean {
    return !isPlayedOnPC(this.deviceInfo) && super.isAvailable();
  }
}
