import { Inject } from '@quorvane/corebits';
import { component } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

interface SignInRewardConfig {
  enabled: boolean;
  /** Sign-in providers. The node is hidden if the list is empty or the player has signed in with all. */
  authRequired?: readonly string[];
}

/** The status of a linked account. */
const BOUND = 1;

/** Hides its node if there is no reward for signing in. Not used yet. */
@component('AvailableAuthRewardIndicator', {
  menu: 'Ruzid/Common/Components/Indicators/AvailableAuthRewardIndicator',
})
export class AvailableAuthRewardIndicator extends BaseAttentionIndicator {
  @Inject('SignInRewardConfig') private readonly _signInRewardConfig!: SignInRewardConfig;

  override onEnable(): void {
    if (!this.#hasReward()) this.node.active = false;
  }

  #hasReward(): boolean {
    const { enabled, authRequired } = this._signInRewardConfig;
    const userStorage = service('userStorage');
    if (!enabled || authRequired?.every(isBound)) return false;
    return (
      userStorage.getParam('_isLoginRewardAvailable') === true &&
      userStorage.getParam('_isLoginRewardReceived') === false
    );
  }
}

function isBound(provider: string): boolean {
  const entries = service('userStorage').data.auth ?? [];
  return entries.some(({ type, status }) => type === provider && status === BOUND);
}
