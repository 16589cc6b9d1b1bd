import { reportError } from '@quorvane/stage';
import { SignInAction, type SignInActionOptions } from './SignInAction';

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
export class SignInSelectedProviderAction extends SignInAction {
  private readonly componentResolver: SignInSelectedProviderActionOptions['componentResolver'];

  constructor(options: SignInSelectedProviderActionOptions) {
    super(options);
    this.componentResolver = options.componentResolver;
  }

  protected override _getProviderType(): Promise<string> {
    return this.componentResolver.resolve().waitSelectProvider(this._authService);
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

  /** Configurations try again at once; without buttons that would never let go of the game. */
  private async findButtons(): Promise<ProviderButtons> {
    try {
      return this.componentResolver.resolve();
    } catch (error) {
      await this._waitBeforeSignIn();
      throw error;
    }
  }
}
