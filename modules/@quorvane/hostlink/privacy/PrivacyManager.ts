import { PrivacyStatus } from './PrivacyStatus';

/** Asks for consent to the use of the player's data. Here nobody has to be asked. */
export class PrivacyManager {
  async init(): Promise<void> {}
  async requestPrivacyConsent(): Promise<void> {}

  async getPrivacyStatus(): Promise<{ status: PrivacyStatus }> {
    return { status: PrivacyStatus.NotRequired };
  }

  async showPrivacyConsent(): Promise<void> {}
}
