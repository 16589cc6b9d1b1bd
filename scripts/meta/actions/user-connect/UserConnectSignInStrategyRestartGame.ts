import { UserConnectAccountAction } from './UserConnectAccountAction';
import { UserConnectSignInStrategy } from './UserConnectSignInStrategy';

/** The game begins anew, with the accounts that the player has now. */
export class UserConnectSignInStrategyRestartGame extends UserConnectSignInStrategy {
  override async execute(): Promise<void> {
    await this._caller?.run(UserConnectAccountAction.CALLER_END_SIGN_IN);
  }
}
