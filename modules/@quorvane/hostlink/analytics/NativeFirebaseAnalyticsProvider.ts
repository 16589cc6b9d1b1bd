import { type BridgeRecord, nativeBridge } from '../bridge';
import type { IAnalyticsProvider } from './IAnalyticsProvider';

export class NativeFirebaseAnalyticsProvider implements IAnalyticsProvider {
  init(): Promise<void> {
    return nativeBridge.FirebaseAnalytics.init();
  }

  setUserId(id: string): Promise<void> {
    return nativeBridge.FirebaseAnalytics.setUserId(id);
  }

  logEvent(name: string, params?: BridgeRecord): Promise<void> {
    return nativeBridge.FirebaseAnalytics.logEvent(name, params);
  }
}
