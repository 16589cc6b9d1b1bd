import { SignInAction } from './SignInAction';

/** For platforms where there is nothing to choose. */
export class SignInFirstProviderAction extends SignInAction {
  protected override async _getProviderType(): Promise<string> {
    const [first] = this._authService.getAvailableProviders();
    if (first === undefined) throw new Error('Not providers for sign in');
    return first;
  }
}
