import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { RewardLayoutOptions } from './RewardLayoutOptions';

export interface RewardsListRewardContent {
  /** The number that is shown. */
  index: number;
  rewards: readonly ShownReward[];
  initialState: { completed: boolean };
}

const COMPLETED_OPACITY = 125;

/** A stage of a list, with what it pays. */
@component('RewardsListRewardComponent', { menu: 'Windows/RewardsList/RewardsListRewardComponent' })
export class RewardsListRewardComponent extends WindowLayoutComponent {
  _stageNode: Node | null = null;
  _stageLabel: LocalisedLabel | null = null;
  _rewardsRoot: Node | null = null;
  _completeMark: Node | null = null;
  _mainNode: Node | null = null;

  override setContent({ index, rewards, initialState }: RewardsListRewardContent): void {
    if (initialState.completed) {
      if (this._mainNode) this._mainNode.opacity = COMPLETED_OPACITY;
      if (this._stageNode) this._stageNode.active = false;
      if (this._completeMark) this._completeMark.active = true;
    } else showRaw(this._stageLabel, index);
    const { resource } = this.getOptions() as RewardLayoutOptions;
    if (!resource || !this._rewardsRoot) return;
    for (const reward of rewards) this._instantiateLayout(this._rewardsRoot, resource, { reward });
  }
}
