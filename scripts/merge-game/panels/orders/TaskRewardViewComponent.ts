import { Component, fadeOut, Layout, type Node, run } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { MergeOrderReward } from '../../orders/MergeOrder';

const FADE_SECONDS = 0.3;

/**
 * A reward on an order's card. When its icon flies to the player, the rest of the view stays behind and
 * fades.
 */
export abstract class TaskRewardViewComponent extends Component {
  _resourceAmount: LocalisedLabel | null = null;
  _icon: Node | null = null;
  _iconBg: Node | null = null;
  /** The row of icon and amount. */
  _content: Node | null = null;

  setReward(_reward: MergeOrderReward): void {}

  /** `_isActive` says whether the order can be handed in. */
  updateState(_isActive: boolean): void {}

  /** The part that flies to the player. */
  getIcon(): Node | null {
    return this._icon;
  }

  async hideLabel(): Promise<void> {
    if (this._resourceAmount) await run(this._resourceAmount.node, fadeOut(FADE_SECONDS));
  }

  async hideBackground(): Promise<void> {
    if (this._iconBg) await run(this._iconBg, fadeOut(FADE_SECONDS));
  }

  /** Keeps the amount in its place when the icon leaves. */
  disableLayout(): void {
    const layout = this._content?.getComponent(Layout);
    if (layout) layout.enabled = false;
  }
}
