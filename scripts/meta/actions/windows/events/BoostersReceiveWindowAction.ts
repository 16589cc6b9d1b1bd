import type { WindowComponent } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';
import type { RewardFlightsOptions } from '../../rewards/RewardFlights';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { type RewardTexts, setWindowTexts } from './rewardTexts';
import { payOrClose, withIcons, withoutTouches } from './takingRewards';

export interface BoostersReceiveWindowActionOptions
  extends BaseWindowActionOptions,
    Pick<RewardFlightsOptions, 'scaleFactor' | 'speedFactor'> {
  reward?: readonly ShownReward[];
  /** Whether merge items among the rewards leave the storage before others. */
  rewardPrioritized?: boolean;
  /** Called when `CALLER_REWARD` has run, while the window is still open. */
  cb?: () => unknown;
  /** Marks the rewards as paid; the mark is saved together with them. */
  onPaid?: () => unknown;
  /** Whether the payment saves the player's record. If not, the caller has to do it. */
  save?: boolean;
  textsConfig?: RewardTexts;
  /** The room that the player leaves, for `CALLER_BACK_TO_LAST_ROOM`. */
  eventRoomId?: number;
}

/** Shows a gift with a message, and gives it to the player when he taps the button. */
export class BoostersReceiveWindowAction extends BaseWindowAction<BoostersReceiveWindowActionOptions> {
  static readonly CALLER_REWARD = Symbol('BoostersReceiveWindowAction.CALLER_REWARD');
  /** Runs when the window has closed. No window has an action for it yet, so the player stays where he is. */
  static readonly CALLER_BACK_TO_LAST_ROOM = Symbol('BoostersReceiveWindowAction.CALLER_BACK_TO_LAST_ROOM');

  private layout: RewardWindowLayoutComponent | null = null;

  protected override _configureWindow(window: WindowComponent): void {
    const { reward, textsConfig } = this.options;
    const layout = window.getLayout('content', RewardWindowLayoutComponent);
    this.layout = layout;
    // The check that opens this window may have blocked touches.
    blockInput(false);
    if (reward) layout?.setReward(reward);
    if (textsConfig) setWindowTexts(window, textsConfig);
    window.events.once(RewardWindowLayoutComponent.EVENT_RECEIVE_CLICK, () => this.take(window));
  }

  protected async _giveReward(
    window: WindowComponent,
    reward: readonly ShownReward[],
    save = false,
  ): Promise<void> {
    const { rewardPrioritized = false, onPaid, scaleFactor, speedFactor } = this.options;
    await payOrClose(this, window, BoostersReceiveWindowAction.CALLER_REWARD, {
      reward: withIcons(reward, this.layout?.getRewardNodes() ?? [], rewardPrioritized),
      save,
      onPaid,
      scaleFactor: scaleFactor || 2.6,
      speedFactor: speedFactor || 0.8,
    });
  }

  private async take(window: WindowComponent): Promise<void> {
    const { reward = [], save, cb, eventRoomId } = this.options;
    await withoutTouches(async () => {
      await this._giveReward(window, reward, save);
      await cb?.();
      await this.closeWindow(window);
    });
    await this.caller?.run(BoostersReceiveWindowAction.CALLER_BACK_TO_LAST_ROOM, { eventRoomId });
  }
}
