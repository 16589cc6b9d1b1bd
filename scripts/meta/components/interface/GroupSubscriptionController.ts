import type { KeySpriteFrame } from '@quorvane/playrig';
import { Component, component, type Node, type Sprite } from '@quorvane/stage';

/** The button that invites players to the game's group in their social network. */
@component('GroupSubscriptionController', { menu: 'Ruzid/Common/Components/GroupSubscriptionController' })
export class GroupSubscriptionController extends Component {
  _groupSubscriptionButton: Node | null = null;
  _iconSprite: Sprite | null = null;
  /** Icons by network. */
  _networks: KeySpriteFrame[] = [];

  updateButton(show: boolean, network: string): void {
    if (this._groupSubscriptionButton) this._groupSubscriptionButton.active = show;
    const icon = this._networks.find(({ key }) => key === network);
    if (icon && this._iconSprite) this._iconSprite.spriteFrame = icon.spriteFrame;
  }
}
