import {
  type Button,
  component,
  globalEvents,
  instantiate,
  type Node,
  NodeEvent,
  type Prefab,
  run,
  scaleTo,
  sequence,
  stopAction,
  type TouchEvent,
  type Vec2,
} from '@quorvane/stage';
import { SlotViewComponent } from '@quorvane/tesselix/view';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { refuse } from '#scripts/common/refuse';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { PanelEvents } from '../PanelEvents';
import { convert, worldPosition } from '../places';
import { toggle } from '../toggle';

const PULSE = 'inventoryPulse';
const REFRESH_EVENTS = [
  GameEvents.MERGE_UPDATE,
  GameEvents.LEVEL_UP,
  PanelEvents.SLOT_PURCHASED,
  InterfaceEvents.OFFER_PURCHASED,
];

/** The bag beside or below the board. Items dropped on it are kept for later, each in a slot of its own. */
@component('InventorySlotViewComponent', { menu: 'MergeGame/InventorySlotViewComponent' })
export class InventorySlotViewComponent extends SlotViewComponent {
  /** Emitted on the node when the bag becomes usable or unusable. Nothing listens yet. */
  static readonly EVENT_UNLOCK = 'unlock';

  _nodeActiveState: Node | null = null;
  _nodeDisableState: Node | null = null;
  _nodeFullState: Node | null = null;
  _nodeNotFullState: Node | null = null;
  _button: Button | null = null;
  _popUpMessageHolder: Node | null = null;
  /** The place of the bubble that sells one more slot. */
  _inventoryPopUpHolder: Node | null = null;
  /** Shows one stored item. */
  _itemPreviewPrefab: Prefab | null = null;
  #endPulse = (): void => {};

  override onLoad(): void {
    this.node.on(NodeEvent.TOUCH_END, this.#refuseWhileLocked, this);
    for (const event of REFRESH_EVENTS) globalEvents.on(event, () => this.updateItemPreviews(), this);
    this.updateItemPreviews();
  }

  /** Updates again for the subclass that shows the items: only now can it tell which of them are in sight. */
  override start(): void {
    this.updateItemPreviews();
  }

  /** Checks on every frame whether the bag can be used: no event tells when the inventory tutorial begins. */
  override update(): void {
    if (this._button && this._button.interactable !== this.isInventoryEnabled()) this.updateItemPreviews();
  }

  /**
   * True once the inventory tutorial has begun, or if the player has come far enough to know the inventory
   * anyway.
   */
  isInventoryEnabled(): boolean {
    const userStorage = service('userStorage');
    return (
      userStorage.isTutorialCompleted('inventory') ||
      userStorage.isTutorialActive('inventory') ||
      userStorage.getRoomByConfigId(config.meta.rooms.officeStudio) !== false
    );
  }

  /** Shows whether the bag can be used and has room. A subclass that shows the items updates them, too. */
  updateItemPreviews(): void {
    const isEnabled = this.isInventoryEnabled();
    const isFull = !service('userStorage').isAvailablePlaceInInventory();
    const wasFull = this._nodeFullState?.active;
    if (this._button && this._button.interactable !== isEnabled) {
      this.node.emit(InventorySlotViewComponent.EVENT_UNLOCK);
      this._button.interactable = isEnabled;
    }
    toggle(isEnabled, this._nodeActiveState);
    toggle(!isEnabled, this._nodeDisableState);
    toggle(isFull, this._nodeFullState);
    toggle(!isFull, this._nodeNotFullState);
    if (wasFull !== undefined && wasFull !== isFull) void this.animateNode();
  }

  /** Plays one pulse. Completes when it ends or the next one replaces it. */
  animateNode(): Promise<void> {
    stopAction(this.node, PULSE);
    this.#endPulse();
    return new Promise((resolve) => {
      this.#endPulse = resolve;
      void run(this.node, sequence(scaleTo(0.2, 1.1), scaleTo(0.2, 1)), PULSE).then(resolve);
    });
  }

  override isHover(touch: TouchEvent): boolean {
    return this.isInventoryEnabled() && super.isHover(touch);
  }

  /**
   * Returns a preview of the stored item. The caller copies it and lets the copy fly to an order. Here it is
   * a new one, still without the item's picture.
   */
  getPreviewNode(_uid?: string): Node {
    return instantiate(this._itemPreviewPrefab!);
  }

  /** Returns where a stored item starts its flight out of the bag, in the space of `sibling`'s parent. */
  getPreviewPosition(sibling: Node, _uid?: string): Vec2 {
    return convert(this._button?.node ?? this.node, sibling);
  }

  /** Number of the slot under the finger; 0 leaves the choice to the inventory. */
  getPreviewHoverIndex(_touch?: TouchEvent): number {
    return 0;
  }

  /** Where a message about the bag can appear, in world coordinates. Not used yet. */
  getPopUpMessagePosition(): Vec2 {
    return worldPosition(this._popUpMessageHolder ?? this.node);
  }

  getInventoryPopUpPosition(): Vec2 {
    return worldPosition(this._inventoryPopUpHolder ?? this.node);
  }

  #refuseWhileLocked(): void {
    if (!this.isInventoryEnabled()) refuse(this._nodeDisableState ?? this.node, 'bagLocked');
  }
}
