import { Component, component, instantiate, Layout, type Node, type Prefab } from '@quorvane/stage';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { ResourceIconComponent } from './ResourceIconComponent';

/** A row of rewards, each with an icon of its own. */
@component('RewardsSetComponent', { menu: 'Ruzid/Common/Components/RewardsSetComponent' })
export class RewardsSetComponent extends Component {
  _layout: Layout | null = null;
  _rewardPrefab: Prefab | null = null;
  scale = 1;
  /** Whether the picture within each icon gets the scale `_iconScale`. */
  _isModifyIconScale = false;
  _iconScale = 0.45;
  #nodes: Node[] = [];
  #rewards: readonly ShownReward[] = [];
  /** Icons of former rewards, which may still be flying. */
  readonly #retired = new Set<Node>();

  override onDestroy(): void {
    for (const node of this.#retired) if (!node.parent) node.destroy();
  }

  setReward(rewards: readonly ShownReward[]): void {
    const layout = this._layout;
    if (!layout) return;
    for (const node of this.#nodes) this.#retired.add(node);
    layout.node.removeAllChildren();
    this.#rewards = rewards;
    this.#nodes = rewards.map((reward) => this.#makeIcon(reward));
    for (const node of this.#nodes) layout.node.addChild(node);
  }

  /** Changes the layout beside this component, even if the icons are in another one. */
  setSpacingX(spacing: number): void {
    const layout = this.getComponent(Layout);
    if (layout) layout.spacingX = spacing;
  }

  getRewardNodes(): readonly Node[] {
    return this.#nodes;
  }

  getRewards(): readonly ShownReward[] {
    return this.#rewards;
  }

  getAnimatedRewards(isPrioritized = true): AnimatedReward[] {
    return this.#rewards.map((reward, index) => ({
      ...reward,
      animatedNode: this.#nodes[index] ?? null,
      isPrioritized,
    }));
  }

  #makeIcon(reward: ShownReward): Node {
    if (!this._rewardPrefab) throw new Error('RewardsSetComponent has no prefab for its icons');
    const node = instantiate(this._rewardPrefab);
    const icon = node.getComponent(ResourceIconComponent);
    icon?.setReward(reward);
    node.scale = this.scale;
    const picture = this._isModifyIconScale ? icon?.getIconNode() : null;
    if (picture) picture.scale = this._iconScale;
    return node;
  }
}
