import { UserConnectAccountAction } from './UserConnectAccountAction';
import { UserConnectSignInStrategy } from './UserConnectSignInStrategy';

/** The new account may have a record of its own; the player chooses before the game begins anew. */
export class UserConnectSignInStrategyChooseProgressBeforeRestartGame extends UserConnectSignInStrategy {
  static readonly SYNC_USER_DATA = Symbol(
    'UserConnectSignInStrategyChooseProgressBeforeRestartGame.SYNC_USER_DATA',
  );

  override async execute(): Promise<void> {
    await this._caller?.run(UserConnectSignInStrategyChooseProgressBeforeRestartGame.SYNC_USER_DATA);
    await this._caller?.run(UserConnectAccountAction.CALLER_END_SIGN_IN);
  }
}
