import { DI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { UniversalComponentResolver } from '#scripts/getters/sceneGetters';
import {
  SignAction,
  SignInAction,
  SignInFirstProviderAction,
  SignInSelectedProviderAction,
  SignOutAction,
  SignUpAction,
} from '#scripts/meta/actions/sign/SignAction';
import { UserConnectAccountAction } from '#scripts/meta/actions/user-connect/accounts';
import { AuthProvidersButtonsComponent } from '#scripts/meta/components/auth/AuthProvidersButtonsComponent';
import { caller } from '../ConfigShortcuts';
import { ACTIONS } from '../constants/ActionConstants';

const authService = DI.cfg('AuthService');
const tryAgain = caller([[SignAction.CALLER_FAIL, ACTIONS.SIGN_IN_FIRST_PROVIDER]]);
const askAgain = [SignAction.CALLER_FAIL, ACTIONS.SIGN_IN_SELECTED_PROVIDER] as const;
const run = (key: ActionId) => DI.from('RunActions', { actions: [{ key }] });

/**
 * Signing in and out. `SIGN_UP…` signs in again in the same way as last time. A failed sign-in is tried again
 * until it succeeds.
 */
export const SignActionsConfig = {
  [ACTIONS.PREPARE_AUTH_SERVICE]: DI.cfg('PrepareAuthServiceAction'),
  // Waits until sign-in is ready, which the action above doesn't.
  [ACTIONS.ASYNC_PREPARE_AUTH_SERVICE]: DI.cfg('PrepareAuthServiceAction').mergeArgs({ awaitInit: true }),
  [ACTIONS.SIGN_UP_FIRST_PROVIDER]: DI.instance(SignUpAction, { authService, caller: tryAgain }),
  [ACTIONS.SIGN_IN_FIRST_PROVIDER]: DI.instance(SignInFirstProviderAction, { authService, caller: tryAgain }),
  [ACTIONS.SIGN_UP_SELECTED_PROVIDER]: DI.instance(SignUpAction, { authService, caller: caller([askAgain]) }),
  [ACTIONS.SIGN_IN_SELECTED_PROVIDER]: DI.from('SequenceAction', {
    builders: DI.raw([
      run(ACTIONS.SET_SIGN_IN_STATUS_BAR),
      DI.instance(SignInSelectedProviderAction, {
        authService,
        componentResolver: DI.instance(UniversalComponentResolver, {
          component: DI.raw(AuthProvidersButtonsComponent),
        }),
      }),
      // Only to be safe: `CALLER_END_SIGN_IN` has already hidden the status bar.
      run(ACTIONS.RESET_STATUS_BAR),
    ]),
    // The sequence passes this on to the sign-in.
    caller: caller([
      [SignInAction.CALLER_BEGIN_SIGN_IN, ACTIONS.SET_PROCESS_SIGN_IN_STATUS_BAR],
      askAgain,
      [SignInAction.CALLER_END_SIGN_IN, ACTIONS.RESET_STATUS_BAR],
    ]),
  }),
  [ACTIONS.USER_CONNECT_ACCOUNT]: DI.instance(UserConnectAccountAction, {
    authService,
    userStorage: DI.cfg('userStorage'),
    appUserManager: DI.cfg('UserManager'),
    signInStrategy: DI.cfg('UserConnectSignInStrategy'),
  }),
  [ACTIONS.SIGN_OUT]: DI.instance(SignOutAction, { authService }),
};
