import type { AuthService } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { type Accounts, saveAccount } from './saveAccount';
import type { UserConnectSignInStrategy } from './UserConnectSignInStrategy';

export interface UserConnectAccountActionOptions extends ActionOptions, Accounts {
  authService: Pick<AuthService, 'signIn'>;
  authType: string;
  /** When it isn't called like the account. */
  authProviderType?: string;
  signInStrategy: Pick<UserConnectSignInStrategy, 'onBeforeExecute' | 'execute'>;
}

/** Connects an account of another kind: a known one is bound again, for a new one the player signs in. */
export class UserConnectAccountAction extends Action {
  static readonly CALLER_END_SIGN_IN = Symbol('UserConnectAccountAction.CALLER_END_SIGN_IN');

  private readonly options: UserConnectAccountActionOptions;

  constructor(options: UserConnectAccountActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { userStorage, authType, signInStrategy } = this.options;
    const account = userStorage.data.auth?.find(({ type }) => type === authType);
    if (account) {
      await signInStrategy.onBeforeExecute();
      await saveAccount(this.options, account, AuthConfig.WAIT_BIND_STATUS);
    } else {
      // It may end with a restart of the game, for which nobody can wait.
      this.signIn().catch((error: unknown) => console.error(error));
    }
  }

  private async signIn(): Promise<void> {
    const { authService, authType, authProviderType, signInStrategy } = this.options;
    await signInStrategy.onBeforeExecute();
    await authService.signIn(authProviderType || authType);
    await signInStrategy.execute();
  }
}
