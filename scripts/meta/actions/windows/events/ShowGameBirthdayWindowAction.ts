import { WindowComponent } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { GameBirthdayWindowLayoutComponent } from '../../../windows/game-birthday/GameBirthdayWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { payOrClose, withIcons, withoutTouches } from './takingRewards';

export interface ShowGameBirthdayWindowActionOptions extends BaseWindowActionOptions {
  rewards: readonly ShownReward[];
  /** Called when the rewards have been paid. */
  callback?: () => unknown;
  /** Marks the rewards as paid; the mark is saved together with them. */
  onPaid?: () => unknown;
  rewardSource?: string;
}

/** Celebrates the game's birthday with a letter and a present. */
export class ShowGameBirthdayWindowAction extends BaseWindowAction<ShowGameBirthdayWindowActionOptions> {
  static readonly CALLER_RECEIVE = Symbol('ShowGameBirthdayWindowAction.CALLER_RECEIVE');

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', GameBirthdayWindowLayoutComponent);
    layout?.setContent({ rewards: this.options.rewards });
    window.events.once(WindowComponent.EVENT_SHOWN, () => layout?.processLogic());
    window.events.once(GameBirthdayWindowLayoutComponent.EVENT_RECEIVE_CLICK, () =>
      this.take(window, layout?.getRewardNodes().map(({ iconLayout }) => iconLayout.node) ?? []),
    );
    // The check that opens this window may have blocked touches.
    blockInput(false);
  }

  private async take(window: WindowComponent, nodes: Parameters<typeof withIcons>[1]): Promise<void> {
    const { rewards, rewardSource, onPaid, callback } = this.options;
    await withoutTouches(async () => {
      await payOrClose(this, window, ShowGameBirthdayWindowAction.CALLER_RECEIVE, {
        reward: withIcons(rewards, nodes),
        rewardSource,
        onPaid,
        scaleFactor: 1,
        speedFactor: 0.8,
      });
      try {
        await callback?.();
      } finally {
        // Even after an error, as the player can't close this window himself.
        await this.closeWindow(window);
      }
    });
  }
}
