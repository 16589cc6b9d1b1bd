// Actions that sign the player in or out.

import type { AuthService } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { pause } from '#scripts/common/waits';

export interface SignActionOptions extends ActionOptions {
  authService: Pick<AuthService, 'getAvailableProviders' | 'signIn' | 'signOut' | 'signUp'>;
}

/** Signs the player in or out. If that fails, `run` doesn't reject, but runs the slot `fail`. */
export abstract class SignAction<
  Options extends SignActionOptions = SignActionOptions,
> extends Action<Options> {
  static readonly CALLER_SUCCESS = 'success';
  static readonly CALLER_FAIL = 'fail';

  protected readonly _authService: SignActionOptions['authService'];

  constructor(options: Options) {
    super(options);
    this._authService = options.authService;
  }

  protected abstract _process(): Promise<unknown>;

  override async run(): Promise<void> {
    const isDone = await this._process().then(
      () => true,
      // The sign-in service reports its own errors, also when a provider can't start. Missing buttons aren't
      // reported.
      () => false,
    );
    await this.caller?.run(isDone ? SignAction.CALLER_SUCCESS : SignAction.CALLER_FAIL);
  }
}

/** Signs in again with the providers of the player's last sign-in. */
export class SignUpAction extends SignAction {
  protected override async _process(): Promise<void> {
    await this._authService.signUp();
  }
}

export class SignOutAction extends SignAction {
  protected override async _process(): Promise<void> {
    await this._authService.signOut();
  }
}

export interface SignInActionOptions extends SignActionOptions {
  /** Seconds to wait first, as configurations try again after each failure. 0 stands for the default, 1. */
  delayBeforeSignIn?: number;
}

/** Signs in with one provider. */
export abstract class SignInAction<
  Options extends SignInActionOptions = SignInActionOptions,
> extends SignAction<Options> {
  static readonly CALLER_BEGIN_SIGN_IN = 'beginSignIn';
  static readonly CALLER_END_SIGN_IN = 'endSignIn';

  private readonly delay: number;

  constructor(options: Options) {
    super(options);
    this.delay = options.delayBeforeSignIn || 1;
  }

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

/** Signs in with the first provider, where players have no choice. */
export class SignInFirstProviderAction extends SignInAction {
  protected override async _getProviderType(): Promise<string> {
    const [first] = this._authService.getAvailableProviders();
    if (first === undefined) throw new Error('Not providers for sign in');
    return first;
  }
}

/** A button for each way to sign in. */
export interface ProviderButtons {
  init(authService: object): void;
  show(): Promise<unknown>;
  hide(): Promise<unknown>;
  waitSelectProvider(authService: object): Promise<string>;
}

export interface SignInSelectedProviderActionOptions extends SignInActionOptions {
  componentResolver: { resolve(): ProviderButtons };
}

/** Lets the player choose how to sign in. */
export class SignInSelectedProviderAction extends SignInAction<SignInSelectedProviderActionOptions> {
  protected override _getProviderType(): Promise<string> {
    return this.options.componentResolver.resolve().waitSelectProvider(this._authService);
  }

  protected override async _process(): Promise<void> {
    const buttons = await this.findButtons();
    buttons.init(this._authService);
    buttons.show().catch(reportError);
    try {
      await this._signIn(await this._getProviderType());
    } finally {
      buttons.hide().catch(reportError);
    }
  }

  /** Waits before it fails: configurations retry at once, which would be an endless loop without buttons. */
  private async findButtons(): Promise<ProviderButtons> {
    try {
      return this.options.componentResolver.resolve();
    } catch (error) {
      await this._waitBeforeSignIn();
      throw error;
    }
  }
}
