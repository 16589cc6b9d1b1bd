import { DI } from '@quorvane/corebits';
import { SignAction } from '../../meta/actions/sign/SignAction';
import { SignInFirstProviderAction } from '../../meta/actions/sign/SignInFirstProviderAction';
import { SignOutAction } from '../../meta/actions/sign/SignOutAction';
import { SignUpAction } from '../../meta/actions/sign/SignUpAction';
import { UserConnectAccountAction } from '../../meta/actions/user-connect/UserConnectAccountAction';
import { caller } from '../ConfigShortcuts';
import { ACTIONS } from '../constants/ActionConstants';

const authService = DI.cfg('AuthService');
const tryAgain = caller([[SignAction.CALLER_FAIL, ACTIONS.SIGN_IN_FIRST_PROVIDER]]);

/** How the player gets to an account. A failed sign-in is tried again until it succeeds. */
export const SignActionsConfig = {
  [ACTIONS.PREPARE_AUTH_SERVICE]: DI.cfg('PrepareAuthServiceAction'),
  [ACTIONS.ASYNC_PREPARE_AUTH_SERVICE]: DI.cfg('PrepareAuthServiceAction').setArg(
    { awaitInit: true },
    0,
    true,
  ),
  [ACTIONS.SIGN_UP_FIRST_PROVIDER]: DI.instance(SignUpAction, { authService, caller: tryAgain }),
  [ACTIONS.SIGN_IN_FIRST_PROVIDER]: DI.instance(SignInFirstProviderAction, { authService, caller: tryAgain }),
  [ACTIONS.USER_CONNECT_ACCOUNT]: DI.instance(UserConnectAccountAction, {
    authService,
    userStorage: DI.cfg('userStorage'),
    appUserManager: DI.cfg('UserManager'),
    signInStrategy: DI.cfg('UserConnectSignInStrategy'),
  }),
  [ACTIONS.SIGN_OUT]: DI.instance(SignOutAction, { authService }),
};
