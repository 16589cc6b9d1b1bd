import { CrazyGamesAuthProvider } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';

export interface CrazyGamesSubscribeAuthListenerActionOptions extends ActionOptions {
  crazyGamesAuthProvider: Pick<CrazyGamesAuthProvider, 'events'>;
  /** The kind of account. The action that follows gets this and the next option. */
  authType?: string;
  /** The sign-in service's name for this kind of account, if it isn't `authType`. */
  authProviderType?: string;
}

/**
 * From now on, runs the slot `EVENT_LOGIN_CHANGED` whenever another player signs in on the portal.
 * Not used yet.
 */
export class CrazyGamesSubscribeAuthListenerAction extends Action<CrazyGamesSubscribeAuthListenerActionOptions> {
  static readonly EVENT_LOGIN_CHANGED = Symbol('CrazyGamesSubscribeAuthListenerAction.EVENT_LOGIN_CHANGED');

  override async run(): Promise<void> {
    const { crazyGamesAuthProvider, authType, authProviderType } = this.options;
    const follow = (): void => {
      const { EVENT_LOGIN_CHANGED } = CrazyGamesSubscribeAuthListenerAction;
      this.caller?.run(EVENT_LOGIN_CHANGED, { authType, authProviderType }).catch(reportError);
    };
    crazyGamesAuthProvider.events.on(CrazyGamesAuthProvider.EVENT_LOGIN_USER_CHANGED, follow);
  }
}
