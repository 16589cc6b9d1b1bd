import { type BridgeRecord, nativeBridge } from '../bridge';
import type { IAnalyticsProvider } from './IAnalyticsProvider';

export class NativeFacebookAnalyticsProvider implements IAnalyticsProvider {
  init(): Promise<void> {
    return nativeBridge.Facebook.init();
  }

  async setUserId(): Promise<void> {}

  logEvent(name: string, params?: BridgeRecord): Promise<void> {
    return nativeBridge.Facebook.logEvent(name, params);
  }
}
