import type { AuthService } from '@quorvane/hostlink';
import type { WindowComponent } from '@quorvane/playrig';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { UserAuthConfig } from '#scripts/user/AuthConfig';
import { LinkAccountLayoutComponent } from '../../../windows/account/LinkAccountLayoutComponent';
import { LinkAccountOptionButtonComponent } from '../../../windows/account/LinkAccountOptionButtonComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

export interface ShowLinkAccountWindowActionOptions extends BaseWindowActionOptions {
  userAuthConfig: Pick<UserAuthConfig, 'config'>;
  userStorage: Pick<UserStorage, 'data'>;
  authService: Pick<AuthService, 'getAuthorizations'>;
}

/** Lets the player link accounts to the game, or unlink them. */
export class ShowLinkAccountWindowAction extends BaseWindowAction<ShowLinkAccountWindowActionOptions> {
  static readonly CALLER_USER_LINK_DATA = Symbol('ShowLinkAccountWindowAction.CALLER_USER_LINK_DATA');

  protected override _configureWindow(window: WindowComponent): void {
    const content = window.getLayout('content', LinkAccountLayoutComponent);
    const link = async (choice: { userAuthData: AuthEntry }): Promise<void> => {
      await this.caller?.run(ShowLinkAccountWindowAction.CALLER_USER_LINK_DATA, choice);
      await this.closeWindow(window);
    };
    window.events.on(LinkAccountOptionButtonComponent.EVENT_USER_LINK_DATA, onePress(link, content?.node));
    content?.setContent({ options: this.accounts() });
  }

  /**
   * Returns the accounts with which the player is signed in now, linked to the game or not. Kinds of accounts
   * that can't be unlinked are left out.
   */
  private accounts(): AuthEntry[] {
    const { userAuthConfig, userStorage, authService } = this.options;
    const signedIn = authService.getAuthorizations();
    return (userStorage.data.auth ?? []).filter(
      ({ type, id }) =>
        userAuthConfig.config.some((kind) => kind.type === type && kind.canUnbind) &&
        signedIn.some((one) => one.type === type && String(one.userId) === String(id)),
    );
  }
}
