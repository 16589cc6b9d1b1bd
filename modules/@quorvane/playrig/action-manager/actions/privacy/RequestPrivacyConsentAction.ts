import { Action } from '../../Action';

interface PrivacyConsent {
  init(): Promise<unknown>;
  requestPrivacyConsent(): Promise<unknown>;
}

/** Asks for consent to use the player's data. An error is only logged, so that the game goes on. */
export class RequestPrivacyConsentAction extends Action {
  private readonly privacyManager: PrivacyConsent;

  constructor({ privacyManager }: { privacyManager: PrivacyConsent }) {
    super();
    this.privacyManager = privacyManager;
  }

  override async run(): Promise<void> {
    try {
      await this.privacyManager.init();
      await this.privacyManager.requestPrivacyConsent();
    } catch (error) {
      console.warn(error);
    }
  }
}
