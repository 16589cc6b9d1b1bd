import { ACTIONS } from '../../configs/constants/ActionConstants';
import { ConfirmationUtil } from '../../confirmation/ConfirmationUtil';
import { service } from '../services';

const CHECKS = {
  cookies: ACTIONS.COOKIES_PANEL_CHECK_CONFIRMATION,
  terms: ACTIONS.TERMS_WINDOW_CHECK_CONFIRMATION,
} as const;

/** What a platform wants of the player before he plays. */
export interface LoginRules {
  consents: readonly (keyof typeof CHECKS)[];
  /** He says himself with which account. */
  signsIn: boolean;
}

/** In the scene "login". Who closes a question hears it again. */
export async function passLogin({ consents, signsIn }: LoginRules): Promise<void> {
  const actions = service('ActionManager');
  for (const consent of consents)
    while (!ConfirmationUtil.checkConfirm(consent)) await actions.run(CHECKS[consent]);
  if (signsIn) await actions.run(ACTIONS.SIGN_UP_SELECTED_PROVIDER);
}
