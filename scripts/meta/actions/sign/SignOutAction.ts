import { SignAction } from './SignAction';

export class SignOutAction extends SignAction {
  protected override async _process(): Promise<void> {
    await this._authService.signOut();
  }
}
