import type { EventKey } from '@quorvane/corebits';
import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';

/** Why to invite friends, and the two ways to do it. */
@component('InviteWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/InviteWindowLayoutComponent',
})
export class InviteWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_INVITE_CLICK = Symbol('InviteWindowLayoutComponent.EVENT_INVITE_CLICK');
  static readonly EVENT_SHARE_CLICK = Symbol('InviteWindowLayoutComponent.EVENT_SHARE_CLICK');

  _messageLabel: LocalisedLabel | null = null;
  /** Shown when there is a reward; `_rewardsSetNode` in it holds the icons. */
  _rewardsNode: Node | null = null;
  _rewardsSetNode: Node | null = null;
  _inviteButton: ExtendedButtonControlComponent | null = null;
  _shareButton: ExtendedButtonControlComponent | null = null;

  override onLoad(): void {
    this.#tellOnClick(this._inviteButton, InviteWindowLayoutComponent.EVENT_INVITE_CLICK);
    this.#tellOnClick(this._shareButton, InviteWindowLayoutComponent.EVENT_SHARE_CLICK);
  }

  setMessage(text: string): void {
    showRaw(this._messageLabel, text);
  }

  setReward(rewards: readonly RewardRecord[]): void {
    if (!this._rewardsNode) return;
    this._rewardsNode.active = true;
    this._rewardsSetNode?.getComponent(RewardsSetComponent)?.setReward(rewards);
  }

  setShareButtonVisibility(on: boolean): void {
    this._shareButton?.setActive(on);
  }
  setInviteButtonVisibility(on: boolean): void {
    this._inviteButton?.setActive(on);
  }

  /** The button doesn't wait for the social network's dialog, which may stay open for a long time. */
  #tellOnClick(button: ExtendedButtonControlComponent | null, event: EventKey): void {
    button?.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () => {
      this.tellWindow(event);
    });
  }
}
