import { Action } from '../../Action';

interface PrivacyConsent {
  init(): Promise<unknown>;
  requestPrivacyConsent(): Promise<unknown>;
}

/** Asks for consent. A problem there must not keep the player from what follows. */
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
