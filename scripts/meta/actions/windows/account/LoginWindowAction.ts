import type { WindowComponent } from '@quorvane/playrig';
import { storage } from '@quorvane/stage';
import {
  LoginSocialLayoutComponent,
  type SocialLogin,
} from '../../../windows/account/LoginSocialLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

export interface LoginWindowActionOptions extends BaseWindowActionOptions {
  /** Called once the player has chosen a service. */
  cb: () => unknown;
}

/** Lets the player choose the service to sign in with; the device remembers it. Not used yet. */
export class LoginWindowAction extends BaseWindowAction<LoginWindowActionOptions> {
  protected override _configureWindow(window: WindowComponent): void {
    const choose = async (service: SocialLogin): Promise<void> => {
      storage.set('userLogged', service);
      console.log('User logged in', service);
      await this.options.cb();
      await this.closeWindow(window);
    };
    const content = window.getLayout('content');
    window.events.on(LoginSocialLayoutComponent.EVENT_LOGIN_SOCIAL_TYPE, onePress(choose, content?.node));
  }
}
