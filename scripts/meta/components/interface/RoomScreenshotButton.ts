import { Component, component, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

/** The button for a photo of the room, with the reward for sharing it. Each room pays that once. */
@component('RoomScreenshotButton', { menu: 'Ruzid/Common/Components/RoomScreenshotButton' })
export class RoomScreenshotButton extends Component {
  _rewardNode: Node | null = null;
  _rewardLabel: LocalisedLabel | null = null;
  _rewardAmount = 0;

  override onLoad(): void {
    this.rewardAmount = this._rewardAmount;
  }

  get rewardAmount(): number {
    return this._rewardAmount;
  }
  set rewardAmount(amount: number) {
    this._rewardAmount = amount;
    if (this._rewardNode) this._rewardNode.active = amount > 0;
    this._rewardLabel?.setString('takePhotoHintReward', [amount]);
  }
}
