import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, reportError } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';

/** A message with rewards, and the button that takes them. */
@component('RewardWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/RewardWindowLayoutComponent',
})
export class RewardWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_RECEIVE_CLICK = 'receiveClick';

  _rewardsSetNode: Node | null = null;
  _receiveButton: ExtendedButtonControlComponent | null = null;
  _messageLabel: LocalisedLabel | null = null;
  _rewardsLabel: LocalisedLabel | null = null;
  /** The greatest width for which the frame has room. */
  _widestMessage = Number.POSITIVE_INFINITY;

  override onLoad(): void {
    const { EVENT_RECEIVE_CLICK } = RewardWindowLayoutComponent;
    this._receiveButton?.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () =>
      this.emitWindowEvent(undefined, EVENT_RECEIVE_CLICK).catch(reportError),
    );
  }

  setReward(rewards: readonly ShownReward[]): void {
    this.#rewards?.setReward(rewards);
  }
  getRewardNodes(): readonly Node[] {
    return this.#rewards?.getRewardNodes() ?? [];
  }

  setMessage(text: string): void {
    showRaw(this._messageLabel, text);
  }
  setRewardsLabel(text: string): void {
    showRaw(this._rewardsLabel, text);
  }
  setMessageWidth(width: number): void {
    if (this._messageLabel) this._messageLabel.node.width = Math.min(width, this._widestMessage);
  }

  get #rewards(): RewardsSetComponent | null {
    return this._rewardsSetNode?.getComponent(RewardsSetComponent) ?? null;
  }
}
