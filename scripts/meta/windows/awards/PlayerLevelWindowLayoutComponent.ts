import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type ProgressBar } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { RewardLayoutOptions } from '../rewards/RewardLayoutOptions';

export interface PlayerLevelContent {
  currentLevel: number;
  isMaxLevel: boolean;
  haveExperiencePointsForNextLevel: number;
  /** False at the last level. */
  needExperiencePointsForNextLevel: number | false;
  /** The rewards of the next level. */
  rewardConfig: readonly ShownReward[];
}

/** Shows how far it is to the player's next level. */
@component('PlayerLevelWindowLayoutComponent')
export class PlayerLevelWindowLayoutComponent extends WindowLayoutComponent {
  _progressBar: ProgressBar | null = null;
  _levelLabel: LocalisedLabel | null = null;
  _progressLabel: LocalisedLabel | null = null;
  /** Shown until the player reaches the last level. */
  _defaultNode: Node | null = null;
  /** Shown at the last level. */
  _finishedNode: Node | null = null;
  /** Holds the rewards. */
  _content: Node | null = null;

  override setContent(content: PlayerLevelContent): void {
    const { currentLevel, isMaxLevel, rewardConfig } = content;
    showRaw(this._levelLabel, currentLevel || '-');
    const points = content.haveExperiencePointsForNextLevel;
    const neededPoints = content.needExperiencePointsForNextLevel || 0;
    const isFull = neededPoints === 0;
    if (this._progressBar)
      this._progressBar.progress = isFull ? 1 : Math.min(points, neededPoints) / neededPoints;
    if (!isFull) showRaw(this._progressLabel, `${points} / ${neededPoints}`);
    if (this._defaultNode) this._defaultNode.active = !isMaxLevel;
    if (this._finishedNode) this._finishedNode.active = isMaxLevel;
    const { resource } = this.getOptions() as RewardLayoutOptions;
    if (isMaxLevel || !resource || !this._content) return;
    for (const reward of rewardConfig) this._instantiateLayout(this._content, resource, { reward });
  }
}
