import type { WindowComponent } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import type { ViralModule } from '../../../modules/social/ViralModule';
import { CompletionLayoutComponent } from '../../../windows/events/CompletionLayoutComponent';
import type { RewardFlightsOptions } from '../../rewards/RewardFlights';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { payOrClose, withIcons, withoutTouches } from './takingRewards';

export interface CompletionWindowActionOptions
  extends BaseWindowActionOptions,
    Pick<RewardFlightsOptions, 'scaleFactor' | 'speedFactor'> {
  reward?: readonly ShownReward[];
  /** For statistics. */
  rewardSource?: string;
  /** Whether the payment saves the player's record. If not, the caller has to do it. */
  save?: boolean;
  /** Marks the reward as paid; the mark is saved together with it. */
  onPaid?: () => unknown;
  /** Called when the reward has been paid, or when the player leaves the window of a lost event. */
  cb?: () => unknown;
  /** Leaves touches allowed while the player is paid. Has no effect with `standartBehaviour`. */
  noInputBlock?: boolean;
  /** Keeps the window open until the reward has landed and `cb` has been called. */
  standartBehaviour?: boolean;
  /** The room that the player leaves. */
  eventRoomId?: number;
  /** Tells whether the player can share his success. */
  viralModule?: Pick<ViralModule, 'isAvailable' | 'sharingEnabled'> | null;
  rewardManager: Pick<RewardManager, 'get'>;
}

const { EVENT_REWARD_CLICK, EVENT_SHARE_CLICK, EVENT_BACK_TO_LAST_ROOM } = CompletionLayoutComponent;

/**
 * Announces that an event or a chapter begins, reaches a stage or ends, and pays the reward when the player
 * takes it.
 */
export class CompletionWindowAction<
  Options extends CompletionWindowActionOptions = CompletionWindowActionOptions,
> extends BaseWindowAction<Options> {
  static readonly CALLER_REWARD = Symbol('CompletionWindowAction.CALLER_REWARD');
  static readonly CALLER_SHARE = Symbol('CompletionWindowAction.CALLER_SHARE');
  static readonly CALLER_BACK_TO_LAST_ROOM = Symbol('CompletionWindowAction.CALLER_BACK_TO_LAST_ROOM');

  private reward: readonly ShownReward[] = [];
  private rewardNodes: readonly Node[] = [];

  protected override _configureWindow(window: WindowComponent): void {
    const { reward, rewardManager, viralModule } = this.options;
    const layout = window.getLayout('content', CompletionLayoutComponent);
    // The check that opens this window may have blocked touches.
    blockInput(false);
    if (reward) {
      this.reward = rewardManager.get({ type: Rewards.Raw, reward: reward as readonly RewardRecord[] });
      layout?.setReward(this.reward);
      this.rewardNodes = layout?.rewardsSetComponent?.getRewardNodes() ?? [];
    }
    if (viralModule) {
      layout?.setShareButtonVisibility(viralModule.isAvailable() && viralModule.sharingEnabled);
      window.events.on(EVENT_SHARE_CLICK, () => this.caller?.run(CompletionWindowAction.CALLER_SHARE));
    }
    // Only the first tap counts: the window stays until the reward is paid.
    window.events.once(EVENT_REWARD_CLICK, () => this.takeReward(window));
    window.events.once(EVENT_BACK_TO_LAST_ROOM, () => this.leave(window));
  }

  protected async _giveReward(
    window: WindowComponent,
    reward: readonly ShownReward[],
    save = false,
    waitAnimation = true,
  ): Promise<void> {
    const { rewardSource, onPaid, scaleFactor, speedFactor } = this.options;
    await payOrClose(this, window, CompletionWindowAction.CALLER_REWARD, {
      reward: withIcons(reward, this.rewardNodes),
      rewardSource,
      save,
      onPaid,
      waitAnimation,
      rewardNodesToCanvas: true,
      hideInterface: false,
      scaleFactor: scaleFactor || 2.6,
      speedFactor: speedFactor || 0.8,
    });
  }

  private async takeReward(window: WindowComponent): Promise<void> {
    const { save, cb, standartBehaviour: waits = false, noInputBlock } = this.options;
    const take = async (): Promise<void> => {
      await this._giveReward(window, this.reward, save, waits);
      if (waits) await cb?.();
      await this.closeWindow(window);
    };
    await (noInputBlock && !waits ? take() : withoutTouches(take));
    if (!waits) await cb?.();
    await this.goBack();
  }

  private async leave(window: WindowComponent): Promise<void> {
    await this.options.cb?.();
    await this.closeWindow(window);
    await this.goBack();
  }

  private async goBack(): Promise<void> {
    const { eventRoomId } = this.options;
    await this.caller?.run(CompletionWindowAction.CALLER_BACK_TO_LAST_ROOM, { eventRoomId });
  }
}
