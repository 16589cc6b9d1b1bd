import { staticResolveOnce } from '@quorvane/corebits';
import { type BridgeRecord, nativeBridge } from '../bridge';

/** The attribution service on the phone, which finds out which advertisement brought a player. */
export class AdjustSDK {
  @staticResolveOnce()
  init(): Promise<void> {
    return nativeBridge.Adjust.init();
  }

  trackEvent(token: string, params?: BridgeRecord): Promise<void> {
    return nativeBridge.Adjust.trackEvent(token, params);
  }

  trackRevenue(token: string, amount: number, currency: string, params?: BridgeRecord): Promise<void> {
    return nativeBridge.Adjust.trackRevenue(token, amount, currency, params);
  }

  trackAdRevenue(source: string, record: BridgeRecord): Promise<void> {
    return nativeBridge.Adjust.trackAdRevenue(source, record);
  }

  async getGoogleAdId(): Promise<string> {
    return (await nativeBridge.Adjust.getGoogleAdId()).googleAdId;
  }

  async getAdjustDeviceId(): Promise<string> {
    return (await nativeBridge.Adjust.getAdjustDeviceId()).adjustDeviceId;
  }
}
