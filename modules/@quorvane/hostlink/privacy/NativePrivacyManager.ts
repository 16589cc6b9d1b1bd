import { nativeBridge } from '../bridge';
import { PrivacyManager } from './PrivacyManager';
import type { PrivacyStatus } from './PrivacyStatus';

/** The phone knows which law holds for the player, and asks. */
export class NativePrivacyManager extends PrivacyManager {
  override init(): Promise<void> {
    return nativeBridge.Privacy.init();
  }

  override requestPrivacyConsent(): Promise<void> {
    return nativeBridge.Privacy.requestPrivacyConsent();
  }

  override getPrivacyStatus(): Promise<{ status: PrivacyStatus }> {
    return nativeBridge.Privacy.getPrivacyStatus();
  }

  override showPrivacyConsent(): Promise<void> {
    return nativeBridge.Privacy.showPrivacyConsent();
  }
}
