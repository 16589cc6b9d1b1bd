import { pause } from '../../../common/waits';
import { SignAction, type SignActionOptions } from './SignAction';

export interface SignInActionOptions extends SignActionOptions {
  /** Seconds: configurations try again after each failure. */
  delayBeforeSignIn?: number;
}

/** Signs in with one provider. */
export abstract class SignInAction extends SignAction {
  static readonly CALLER_BEGIN_SIGN_IN = 'beginSignIn';
  static readonly CALLER_END_SIGN_IN = 'endSignIn';

  private readonly delay: number;

  constructor(options: SignInActionOptions) {
    super(options);
    this.delay = options.delayBeforeSignIn || 1;
  }

  /** The provider's type. */
  protected abstract _getProviderType(): Promise<string>;

  protected override async _process(): Promise<void> {
    await this._waitBeforeSignIn();
    await this._signIn(await this._getProviderType());
  }

  protected _waitBeforeSignIn(): Promise<void> {
    return pause(1000 * this.delay);
  }

  protected async _signIn(providerType: string): Promise<void> {
    try {
      await this.caller?.run(SignInAction.CALLER_BEGIN_SIGN_IN);
      await this._authService.signIn(providerType);
      await this.caller?.run(SignInAction.CALLER_END_SIGN_IN);
    } catch (error) {
      await this.caller?.run(SignInAction.CALLER_END_SIGN_IN);
      throw error;
    }
  }
}
