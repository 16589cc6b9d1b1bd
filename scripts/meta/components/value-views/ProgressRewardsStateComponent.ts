import { Inject } from '@quorvane/corebits';
import { Component, component, type Node, reportError, type Skeleton } from '@quorvane/stage';
import type { AnimationManager } from '#scripts/animations/AnimationManager';
import { Animations } from '#scripts/configs/constants/Animations';

const REWARD_ANIMATION = 'apply';

/** Shows rewards along a progress bar: taken ones look different, and one that is taken now is celebrated. */
@component('ProgressRewardsStateComponent')
export class ProgressRewardsStateComponent extends Component {
  /** One for each reward, shown until it is taken. */
  _unconsumedNodes: (Node | null)[] = [];
  /** One for each reward, shown once it is taken. */
  _consumedNodes: (Node | null)[] = [];
  _rewardAnimation: Skeleton | null = null;
  _percentLabel: Node | null = null;
  @Inject('AnimationManager') private readonly _animationManager!: AnimationManager;
  #states: boolean[] | null = null;

  /** `states` says for each reward whether the player has taken it. */
  setState(states: readonly unknown[]): void {
    const before = this.#states;
    const consumed = Array.from(states, Boolean);
    this.#states = consumed;
    for (const [index, isConsumed] of consumed.entries()) {
      const [open, taken] = [this._unconsumedNodes[index], this._consumedNodes[index]];
      if (open) open.active = !isConsumed;
      if (taken) taken.active = isConsumed;
      if (before && isConsumed && !before[index] && taken) this.#celebrate(taken);
    }
  }

  /** Marks the first rewards as taken, and leaves the others as they are. */
  setConsumedCount(count: number): void {
    this.setState(new Array<boolean>(count).fill(true));
  }

  #celebrate(slot: Node): void {
    this.#playAt(slot);
    for (const targetNode of [slot, this._percentLabel]) {
      if (!targetNode) continue;
      this._animationManager.run(Animations.ArtGalleryProgressRewardScale, { targetNode }).catch(reportError);
    }
  }

  #playAt(slot: Node): void {
    const skeleton = this._rewardAnimation;
    if (!skeleton) return;
    const { node } = skeleton;
    const place = slot.toWorld({ x: 0, y: 0 });
    node.position = node.parent ? node.parent.toLocal(place) : place;
    node.active = true;
    skeleton.onComplete = () => {
      skeleton.onComplete = null;
      node.active = false;
    };
    skeleton.setAnimation(0, REWARD_ANIMATION, false);
  }
}
