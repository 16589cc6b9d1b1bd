import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Sprite } from '@quorvane/stage';
import type { RelatedItem } from './MergeItemLineContent';

/** Leads to the line of another item. */
@component('MergeItemCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/MergeItemLine/MergeItemCardComponent',
})
export class MergeItemCardComponent extends WindowLayoutComponent {
  static readonly OPEN_NEW_ITEM_LINE = Symbol('MergeItemCardComponent.OPEN_NEW_ITEM_LINE');

  _sprite: Sprite | null = null;
  #itemId = '';

  override setContent({ itemId, image }: RelatedItem): void {
    this.#itemId = itemId;
    if (image && this._sprite) this._sprite.spriteFrame = image;
  }

  showMergeItemLineWindow(): void {
    const { OPEN_NEW_ITEM_LINE } = MergeItemCardComponent;
    this.tellWindow(OPEN_NEW_ITEM_LINE, { itemId: this.#itemId });
  }
}
