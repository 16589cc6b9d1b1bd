import { WindowComponent } from '@quorvane/playrig';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import {
  type RewardsListContent,
  RewardsListWindowLayoutComponent,
} from '../../../windows/rewards/RewardsListWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

export interface ShowRewardsListWindowActionOptions extends BaseWindowActionOptions {
  /** By the number of the stage. */
  rewardsList: Readonly<Record<string, { rewards: readonly RewardRecord[] }>>;
  currentStage: number;
  headers?: RewardsListContent['headers'];
  /** The grand reward at the end. */
  lastReward?: readonly RewardRecord[];
  /** If given, the stages are numbered from 1 again after this many. */
  indexModulo?: number;
  rewardManager: Pick<RewardManager, 'get'>;
}

/** Lists the rewards for all stages of an event. */
export class ShowRewardsListWindowAction extends BaseWindowAction<ShowRewardsListWindowActionOptions> {
  protected override _configureWindow(window: WindowComponent): void {
    const { rewardsList, currentStage, headers, lastReward, indexModulo, rewardManager } = this.options;
    const layout = window.getLayout('content', RewardsListWindowLayoutComponent);
    const toRewards = (reward: readonly RewardRecord[]) => rewardManager.get({ type: Rewards.Raw, reward });
    const stages = Object.keys(rewardsList)
      .map(Number)
      .sort((a, b) => a - b);
    layout?.setContent({
      currentStage,
      rewards: stages.map((index) => ({
        index,
        displayIndex: indexModulo ? ((index - 1) % indexModulo) + 1 : undefined,
        rewardConfig: toRewards(rewardsList[index]!.rewards),
      })),
      headers,
      lastReward: lastReward && toRewards(lastReward),
    });
    window.events.once(WindowComponent.EVENT_SHOWN, () => layout?.scrollToReward(currentStage));
  }
}
