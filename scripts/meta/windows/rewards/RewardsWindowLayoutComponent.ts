import type { LayoutOptions } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import {
  HMWindowLayoutComponent,
  type HMWindowLayoutContent,
  type HMWindowLayoutOptions,
} from '#scripts/window-manager/HMWindowLayoutComponent';

export interface RewardsWindowOptions extends HMWindowLayoutOptions {
  /** The layout that shows one reward. */
  resource?: LayoutOptions;
}

export interface RewardsWindowContent extends HMWindowLayoutContent {
  rewards?: readonly ShownReward[];
}

/** A list of rewards, along with whatever else the table of windows puts here. */
@component('RewardsWindowLayoutComponent')
export class RewardsWindowLayoutComponent extends HMWindowLayoutComponent {
  _rewardsNode: Node | null = null;

  override setContent(content: RewardsWindowContent): void {
    super.setContent(content);
    const root = this._rewardsNode;
    const { resource } = this.getOptions() as RewardsWindowOptions;
    if (!root) return;
    this._clearRoot(root);
    if (resource)
      for (const reward of content.rewards ?? []) this._instantiateLayout(root, resource, { reward });
  }

  /** Returns the parent of the rewards. A subclass may return the nodes of the rewards themselves. */
  getRewardsNode(): Node | readonly Node[] | null {
    return this._rewardsNode;
  }
}
