import type { AuthService } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';

export interface SignActionOptions extends ActionOptions {
  authService: Pick<AuthService, 'getAvailableProviders' | 'signIn' | 'signOut' | 'signUp'>;
}

/** Signs the player in or out. A failure doesn't fail the action: the configuration says what follows. */
export abstract class SignAction extends Action {
  static readonly CALLER_SUCCESS = 'success';
  static readonly CALLER_FAIL = 'fail';

  protected readonly _authService: SignActionOptions['authService'];

  constructor(options: SignActionOptions) {
    super(options);
    this._authService = options.authService;
  }

  protected abstract _process(): Promise<unknown>;

  override async run(): Promise<void> {
    const isDone = await this._process().then(
      () => true,
      // The sign-in service has written it down.
      () => false,
    );
    await this.caller?.run(isDone ? SignAction.CALLER_SUCCESS : SignAction.CALLER_FAIL);
  }
}
