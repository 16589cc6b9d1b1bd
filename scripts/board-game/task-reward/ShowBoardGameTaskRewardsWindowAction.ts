import { WindowComponent } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import {
  BaseWindowAction,
  type BaseWindowActionOptions,
} from '#scripts/meta/actions/windows/BaseWindowAction';
import { payRewards } from '#scripts/meta/actions/windows/events/takingRewards';
import { REWARD_SOURCE } from '../engine/presentation/cell-effects/rewards';
import { BoardGameTaskRewardsWindowLayoutComponent } from './BoardGameTaskRewardsWindowLayoutComponent';

interface Options extends BaseWindowActionOptions {
  /** The building's new level. */
  level?: number;
  reward?: readonly ShownReward[];
  /** Shows the building. */
  view?: Node | null;
  /** Marks the reward as paid, in the same save. */
  onPaid?: () => unknown;
}

/** Shows how a building has grown, and gives the player the reward for it when he goes on. */
export class ShowBoardGameTaskRewardsWindowAction extends BaseWindowAction<Options> {
  static readonly CALLER_REWARD = Symbol('ShowBoardGameTaskRewardsWindowAction.CALLER_REWARD');
  static readonly CALLER_PLAY_SOUND = Symbol('ShowBoardGameTaskRewardsWindowAction.CALLER_PLAY_SOUND');

  private _layout: BoardGameTaskRewardsWindowLayoutComponent | null = null;

  protected override _configureWindow(window: WindowComponent): void {
    const { level: stars = 1, reward: rewards = [], view } = this.options;
    const { CALLER_PLAY_SOUND } = ShowBoardGameTaskRewardsWindowAction;
    this._layout = window.getLayout('content', BoardGameTaskRewardsWindowLayoutComponent);
    this._layout?.setContent({ stars, rewards, view });
    window.events.once(WindowComponent.EVENT_SHOWN, () =>
      this.caller?.run(CALLER_PLAY_SOUND, { soundName: 'beautyStarNew' }),
    );
    window.events.once('giveReward', () => this._collect(window));
  }

  /** Closes the window even if the payment fails: what isn't paid stays due. */
  private async _collect(window: WindowComponent): Promise<void> {
    const { reward = [], onPaid } = this.options;
    const nodes = this._layout?.getRewardsNode() ?? [];
    const rewards = reward.map((item, index) => ({
      ...item,
      animatedNode: nodes[index],
      isPrioritized: true,
    }));
    try {
      await payRewards(this.caller, ShowBoardGameTaskRewardsWindowAction.CALLER_REWARD, {
        reward: rewards,
        rewardSource: REWARD_SOURCE,
        onPaid,
        rewardNodesToCanvas: true,
        // When the window closes, the interface is shown anyway.
        hideInterface: false,
      });
    } finally {
      await this.closeWindow(window);
    }
  }
}
