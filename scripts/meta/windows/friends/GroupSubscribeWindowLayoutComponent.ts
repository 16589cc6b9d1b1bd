import { type ControlOptions, type KeySpriteFrame, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type Sprite } from '@quorvane/stage';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { RewardLayoutOptions } from '../rewards/RewardLayoutOptions';

interface GroupContent {
  /** Key of the social network. */
  network: string;
  reward: RewardRecord;
}

/** Invites the player to the game's group on a social network, and shows the reward for joining it. */
@component('GroupSubscribeWindowLayoutComponent', { menu: 'Windows/GroupSubscribeWindowLayoutComponent' })
export class GroupSubscribeWindowLayoutComponent extends WindowLayoutComponent {
  _buttonNode: Node | null = null;
  _networkImage: Sprite | null = null;
  _networks: KeySpriteFrame[] = [];
  _rewardNode: Node | null = null;

  override setContent({ network, reward }: GroupContent): void {
    const picture = this._networks.find(({ key }) => key === network);
    if (this._networkImage && picture) this._networkImage.spriteFrame = picture.spriteFrame;
    const { button, resource } = this.getOptions() as RewardLayoutOptions & { button?: ControlOptions };
    if (button && this._buttonNode) this._instantiateControl(this._buttonNode, button);
    if (resource && this._rewardNode) this._instantiateLayout(this._rewardNode, resource, { reward });
  }

  /** Returns the node that holds the reward's icon. */
  getRewardNodes(): Node | null {
    return this._rewardNode;
  }
}
