import { PrivacyStatus } from './PrivacyStatus';

/** Asks for consent to use the player's data. In the base class no consent is required. */
export class PrivacyManager {
  async init(): Promise<void> {}
  /** Asks only if consent is required. */
  async requestPrivacyConsent(): Promise<void> {}

  async getPrivacyStatus(): Promise<{ status: PrivacyStatus }> {
    return { status: PrivacyStatus.NotRequired };
  }

  /** Shows the form even if consent isn't required. */
  async showPrivacyConsent(): Promise<void> {}
}
