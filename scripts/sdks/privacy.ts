import { runAction } from '#scripts/common/runAction';

export const REQUEST_PRIVACY_CONSENT = 'requestPrivacyConsent';

declare module '@quorvane/playrig' {
  interface ActionIds {
    privacy: typeof REQUEST_PRIVACY_CONSENT;
  }
}

let answer = Promise.resolve();

/**
 * Whether the player allows sharing data with third parties. The game doesn't wait for the answer, but they
 * do.
 */
export const privacy = {
  /** Also completes if the player can't be asked. */
  ask(): void {
    answer = runAction(REQUEST_PRIVACY_CONSENT);
  },
  answered: (): Promise<void> => answer,
};
