import type { LayoutOptions } from '@quorvane/playrig';
import { component, type Node, type ScrollView } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { HMWindowLayoutComponent } from '#scripts/window-manager/HMWindowLayoutComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import type { RewardsListRewardContent } from './RewardsListRewardComponent';

export interface RewardsListContent {
  /** For the base class, whose content may have any field. */
  [name: string]: unknown;
  /** The player's current stage. */
  currentStage: number;
  rewards: readonly {
    /** The number of the stage, from 1. */
    index: number;
    /** Shown instead of the stage's own number. */
    displayIndex?: number;
    rewardConfig: readonly ShownReward[];
  }[];
  /** Each is placed before the stage with that index; `title` is a locale key. */
  headers?: readonly { beforeIndex: number; title: string }[];
  /** The grand reward at the end of the list. */
  lastReward?: readonly ShownReward[];
}

const SCROLL_SECONDS = 1;

/** A list of stages, each with its rewards. */
@component('RewardsListWindowLayoutComponent', {
  menu: 'Windows/RewardsList/RewardsListWindowLayoutComponent',
})
export class RewardsListWindowLayoutComponent extends HMWindowLayoutComponent {
  _rewardsRoot: Node | null = null;
  _scrollView: ScrollView | null = null;
  _lastRewardMainNode: Node | null = null;
  _lastRewardTopNode: Node | null = null;
  _lastRewardBottomNode: Node | null = null;
  readonly #rows: Node[] = [];

  override setContent({ currentStage, rewards, headers = [], lastReward }: RewardsListContent): void {
    const root = this._rewardsRoot;
    const { header, reward } = this.getOptions() as { header?: LayoutOptions; reward?: LayoutOptions };
    const titles = new Map(headers.map(({ beforeIndex, title }) => [beforeIndex, title]));
    for (const { index, displayIndex, rewardConfig } of root && reward ? rewards : []) {
      const title = titles.get(index);
      if (title !== undefined && header) this._instantiateLayout(root!, header, { title });
      const row: RewardsListRewardContent = {
        index: displayIndex ?? index,
        rewards: rewardConfig,
        initialState: { completed: currentStage > index },
      };
      this.#rows.push(this._instantiateLayout(root!, reward!, row).node);
    }
    this.#showLastReward(lastReward);
  }

  /** `stage` is the place in the list, from 1. */
  scrollToReward(stage: number): void {
    const row = this.#rows[stage - 1];
    if (!this._scrollView || !row) return;
    this._scrollView.stopScroll();
    // The list hangs down from its origin, so `y` is negative. The row's upper edge comes to the top.
    const y = Math.abs(row.y) - row.height / 2;
    this._scrollView.scrollToOffset({ x: 0, y }, SCROLL_SECONDS);
  }

  #showLastReward(rewards?: readonly ShownReward[]): void {
    const top = this._lastRewardTopNode?.getComponent(RewardsSetComponent);
    const bottom = this._lastRewardBottomNode?.getComponent(RewardsSetComponent);
    if (rewards && top && bottom) {
      // The last one has a place of its own.
      top.setReward(rewards.slice(0, -1));
      bottom.setReward(rewards.slice(-1));
    } else if (this._lastRewardMainNode) this._lastRewardMainNode.active = false;
  }
}
