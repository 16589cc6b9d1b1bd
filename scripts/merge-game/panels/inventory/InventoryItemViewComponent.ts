import {
  Component,
  component,
  director,
  globalEvents,
  NodeEvent,
  rectContains,
  type Sprite,
  type SpriteFrame,
  stopAllActions,
  type TouchEvent,
} from '@quorvane/stage';
import type { Cell } from '@quorvane/tesselix/engine';
import { GameEvents } from '#scripts/common/GameEvents';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';

/** A strip beside the board that shows the items in the inventory. */
export interface PreviewStrip {
  isHover(touch: TouchEvent): boolean;
  /** Whether the finger has left the strip towards the board. */
  isTouchInGridDirection(touch: TouchEvent): boolean;
  getDropTargetCell(touch: TouchEvent): Cell | null;
  updateItemPreviews(): void;
}

const DRAGGED_SCALE = 1.5;

/**
 * The picture of an item in the inventory. In a strip, a tap on it moves the item onto the board; it can also
 * be dragged to a cell.
 */
@component('InventoryItemViewComponent', { menu: 'MergeGame/InventoryItemViewComponent' })
export class InventoryItemViewComponent extends Component {
  _sprite: Sprite | null = null;
  /** Scale while it lies in the strip. */
  startScale = 1;
  #strip: PreviewStrip | null = null;
  #item: SavedMergeItem | null = null;
  #index = 0;
  #isMoving = false;

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_MOVE, this.#drag, this);
    this.node.on(NodeEvent.TOUCH_END, this.#letGo, this);
    this.node.on(NodeEvent.TOUCH_CANCEL, this.#takeBack, this);
  }

  override onDisable(): void {
    this.node.offOwner(this);
  }

  setInventorySlotParent(strip: PreviewStrip): void {
    this.#strip = strip;
  }

  /** `index` counts slots from 1. Without an item, the slot is empty. */
  setMergeItem(item: SavedMergeItem | false | null = null, index = 0): void {
    this.#item = item || null;
    this.#index = index;
  }

  getMergeItem(): { uid: string; entity: SavedMergeItem | null; index: number } {
    return { uid: this.#item?.uid ?? '', entity: this.#item, index: this.#index };
  }

  setSpriteFrame(frame: SpriteFrame | null): void {
    if (this._sprite) this._sprite.spriteFrame = frame;
  }

  isHover(touch: TouchEvent): boolean {
    const { parent } = this.node;
    return parent !== null && rectContains(this.node.boundingBox(), parent.toLocal(touch.location));
  }

  #drag(touch: TouchEvent): void {
    const strip = this.#strip;
    if (!strip || !this.#item) return;
    if (!this.#isMoving) {
      if (strip.isHover(touch) || !strip.isTouchInGridDirection(touch)) return;
      this.#isMoving = true;
      stopAllActions(this.node);
      director.scene?.canvas.addChild(this.node);
      this.node.scale = DRAGGED_SCALE;
    }
    this.node.position = this.node.parent?.toLocal(touch.location) ?? this.node.position;
  }

  #letGo(touch: TouchEvent): void {
    const strip = this.#strip;
    if (!strip || !this.#item) return;
    if (!this.#isMoving) {
      globalEvents.emit(GameEvents.GET_MERGE_ITEM_FROM_INVENTORY, this.#item);
      return;
    }
    const targetCell = strip.getDropTargetCell(touch);
    const options = { targetCell, slotIndex: this.#index };
    if (targetCell) globalEvents.emit(GameEvents.GET_MERGE_ITEM_FROM_INVENTORY, this.#item, options);
    this.#takeBack();
  }

  /** Removes the dragged preview. The strip shows a new one if the item is still stored. */
  #takeBack(): void {
    if (!this.#isMoving) return;
    this.#isMoving = false;
    this.#strip?.updateItemPreviews();
    this.node.destroy();
  }
}
