import { SignAction } from './SignAction';

/** In again with all accounts of the last time. */
export class SignUpAction extends SignAction {
  protected override async _process(): Promise<void> {
    await this._authService.signUp();
  }
}
