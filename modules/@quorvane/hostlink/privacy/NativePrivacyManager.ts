import { nativeBridge } from '../bridge';
import { PrivacyManager } from './PrivacyManager';
import type { PrivacyStatus } from './PrivacyStatus';

/** The phone knows which privacy law applies to the player, and asks for consent. */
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
