import { runAction } from '#scripts/common/runAction';

export const REQUEST_PRIVACY_CONSENT = 'requestPrivacyConsent';

declare module '@quorvane/playrig' {
  interface ActionIds {
    privacy: typeof REQUEST_PRIVACY_CONSENT;
  }
}

/** Already completed until the player is asked. */
let answer = Promise.resolve();

/** The player's consent to sharing data with third parties. Only ads and analytics wait for the answer. */
export const privacy = {
  ask(): void {
    answer = runAction(REQUEST_PRIVACY_CONSENT);
  },
  /** Also completes if the player can't be asked. */
  answered: (): Promise<void> => answer,
};
