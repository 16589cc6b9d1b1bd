import { type Button, Component, component, type Node, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { toggle } from '../toggle';

/** One item that a customer wants. While it is missing, a tap shows how to make it. */
@component('TaskPartViewComponent', { menu: 'MergeGame/TaskPartViewComponent' })
export class TaskPartViewComponent extends Component {
  _sprite: Sprite | null = null;
  /** Shows that the item is on sale in the shop. */
  _sale: Node | null = null;
  /** Shows that the player has the item. */
  _nodeStatus: Node | null = null;
  _button: Button | null = null;
  #itemType = '';

  setEntityType(itemType: string): void {
    this.#itemType = itemType;
  }

  setSpriteFrame(frame: SpriteFrame | null): void {
    if (this._sprite) this._sprite.spriteFrame = frame;
  }

  setSaleStatus(isOnSale: boolean): void {
    toggle(isOnSale, this._sale);
  }

  setStatusActive(isPresent: boolean): void {
    toggle(isPresent, this._nodeStatus);
    if (this._button) this._button.interactable = !isPresent;
  }

  onClick(): void {
    void runAction(ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW, { itemId: config.merge.items[this.#itemType] });
  }
}
