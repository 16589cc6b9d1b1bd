import { runAction } from '#scripts/common/runAction';

export const REQUEST_PRIVACY_CONSENT = 'requestPrivacyConsent';

declare module '@quorvane/playrig' {
  interface ActionIds {
    privacy: typeof REQUEST_PRIVACY_CONSENT;
  }
}

let answer = Promise.resolve();

/** Whether the player allows that others hear of him. The game doesn't wait for his answer, but those others do. */
export const privacy = {
  /** Also ends when he can't be asked. */
  ask(): void {
    answer = runAction(REQUEST_PRIVACY_CONSENT);
  },
  answered: (): Promise<void> => answer,
};
