import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { UniversalComponentResolver } from '#scripts/getters/sceneGetters';
import { UpdateStatusBarAction } from '#scripts/meta/actions/interface/statusBar';
import { StatusBarComponent } from '#scripts/meta/components/interface/StatusBarComponent';
import { ACTIONS } from '../constants/ActionConstants';

const statusBar = (value: string | null): InstanceBuilderDI =>
  DI.instance(UpdateStatusBarAction, {
    componentResolver: DI.instance(UniversalComponentResolver, { component: DI.raw(StatusBarComponent) }),
    value,
  });

/** Actions for the line that says what the game is waiting for. */
export const InterfaceActionsConfig = {
  [ACTIONS.RESET_STATUS_BAR]: statusBar(null),
  [ACTIONS.SET_SIGN_IN_STATUS_BAR]: statusBar('statusBarSignIn'),
  [ACTIONS.SET_ACCEPT_COOKIES_STATUS_BAR]: statusBar('statusBarAcceptCookies'),
  [ACTIONS.SET_PROCESS_SIGN_IN_STATUS_BAR]: statusBar('statusBarProcessSignIn'),
};
