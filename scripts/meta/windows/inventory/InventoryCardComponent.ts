import { WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, type Node, type Sprite } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { RubyPriceComponent } from '../../components/RubyPriceComponent';
import { type InventoryCard, InventoryCardMode } from './InventoryCard';

/** A slot of the inventory. Only the first tap on it counts; then the window removes or replaces the card. */
@component('InventoryCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Inventory/InventoryCardComponent',
})
export class InventoryCardComponent extends WindowLayoutComponent {
  static readonly EVENT_ITEM_CLICK = Symbol('InventoryCardComponent.EVENT_ITEM_CLICK');
  static readonly EVENT_BUY_CLICK = Symbol('InventoryCardComponent.EVENT_BUY_CLICK');
  static readonly EVENT_INFO_CLICK = Symbol('InventoryCardComponent.EVENT_INFO_CLICK');

  _button: Button | null = null;
  _itemView: Node | null = null;
  _sprite: Sprite | null = null;
  _buyView: Node | null = null;
  _costLabel: LocalisedLabel | null = null;
  _price: RubyPriceComponent | null = null;
  #card: InventoryCard = { mode: InventoryCardMode.Empty };
  #isClicked = false;

  get itemUid(): string {
    return this.#card.mode === InventoryCardMode.Item ? this.#card.itemUid : '';
  }

  override setContent(card: InventoryCard): void {
    this.#card = card;
    if (card.mode === InventoryCardMode.Empty) return;
    if (card.mode === InventoryCardMode.Item) {
      if (this._itemView) this._itemView.active = true;
      if (this._sprite) this._sprite.spriteFrame = card.image;
    } else {
      if (this._buyView) this._buyView.active = true;
      showRaw(this._costLabel, card.cost);
      if (this._price) this._price.price = card.cost;
    }
    if (!this._button) return;
    this._button.interactable = true;
    // After a purchase, the next slot for sale appears in the same place, and a second quick tap must not buy
    // it. Items may be taken out as fast as the player taps.
    this._button.careful = card.mode === InventoryCardMode.Buy;
  }

  handleClick(): void {
    if (this.#isClicked) return;
    this.#isClicked = true;
    const { mode } = this.#card;
    if (mode === InventoryCardMode.Item)
      this.tellWindow(InventoryCardComponent.EVENT_ITEM_CLICK, this.itemUid);
    else if (mode === InventoryCardMode.Buy) this.tellWindow(InventoryCardComponent.EVENT_BUY_CLICK);
  }

  handleInfoClick(): void {
    if (this.#card.mode !== InventoryCardMode.Item) return;
    this.tellWindow(InventoryCardComponent.EVENT_INFO_CLICK, this.#card.itemId);
  }
}
