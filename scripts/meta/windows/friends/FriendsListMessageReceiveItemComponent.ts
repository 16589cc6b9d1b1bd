import type { LayoutOptions } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import { type FriendRowContent, FriendsListUserItemComponent } from './FriendsListUserItemComponent';

interface PresentRowContent extends FriendRowContent {
  receiveAvailable?: boolean;
  reward?: readonly RewardRecord[];
}

/** Energy from a friend, or the reward for a friend who has accepted an invitation. */
@component('FriendsListMessageReceiveItemComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Friends/FriendsListMessageReceiveItemComponent',
})
export class FriendsListMessageReceiveItemComponent extends FriendsListUserItemComponent {
  /** Emitted with the row's payload and the icons of the present. */
  static readonly EVENT_RECEIVE_CLICK = Symbol('FriendsListMessageReceiveItemComponent.EVENT_RECEIVE_CLICK');

  _receiveButton: ExtendedButtonControlComponent | null = null;
  _rewardsSetNode: Node | null = null;

  override initialize(options?: LayoutOptions): void {
    super.initialize(options);
    this._emitOnClick(this._receiveButton, FriendsListMessageReceiveItemComponent.EVENT_RECEIVE_CLICK, () => [
      this.#rewards?.getRewardNodes() ?? [],
    ]);
  }

  override setContent(content: PresentRowContent): void {
    super.setContent(content);
    const { receiveAvailable, reward } = content;
    if (receiveAvailable !== undefined) this._receiveButton?.setInteractable(receiveAvailable);
    if (reward) this.#rewards?.setReward(reward);
  }

  get #rewards(): RewardsSetComponent | null {
    return this._rewardsSetNode?.getComponent(RewardsSetComponent) ?? null;
  }
}
