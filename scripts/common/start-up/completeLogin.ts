import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { ConfirmationUtil } from '#scripts/confirmation/ConfirmationUtil';
import { service } from '../services';

const CHECKS = {
  cookies: ACTIONS.COOKIES_PANEL_CHECK_CONFIRMATION,
  terms: ACTIONS.TERMS_WINDOW_CHECK_CONFIRMATION,
} as const;

/** What a platform requires before the player can play. */
export interface LoginRules {
  consents: readonly (keyof typeof CHECKS)[];
  /** Whether the player chooses the account to sign in with. */
  signsIn: boolean;
}

/** In the scene "login": asks for each consent until it is given, then signs the player in if required. */
export async function completeLogin({ consents, signsIn }: LoginRules): Promise<void> {
  const actions = service('ActionManager');
  for (const consent of consents)
    while (!ConfirmationUtil.checkConfirm(consent)) await actions.run(CHECKS[consent]);
  if (signsIn) await actions.run(ACTIONS.SIGN_UP_SELECTED_PROVIDER);
}
