import { PrivacyStatus } from './PrivacyStatus';

/** Asks for consent to use the player's data. In the base class no consent is required. */
export class PrivacyManager {
  async init(): Promise<void> {}
  async requestPrivacyConsent(): Promise<void> {}

  async getPrivacyStatus(): Promise<{ status: PrivacyStatus }> {
    return { status: PrivacyStatus.NotRequired };
  }

  async showPrivacyConsent(): Promise<void> {}
}
