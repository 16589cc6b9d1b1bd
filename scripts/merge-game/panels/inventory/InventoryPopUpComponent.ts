import {
  type Button,
  Component,
  component,
  ease,
  fadeIn,
  fadeOut,
  input,
  type Node,
  NodeEvent,
  rectContains,
  type TouchEvent,
  tween,
  vec2,
} from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { SoloMotion } from '../../presentation/toolkit/SoloMotion';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';
import { moveToWorld } from '../places';

/** A finger that moves this far, about half a cell, drags something on the board. */
const DRAG_DISTANCE = 60;

/** Sells one more slot of the inventory when it is full. */
@component('InventoryPopUpComponent', { menu: 'MergeGame/InventoryPopUpComponent' })
export class InventoryPopUpComponent extends Component {
  _button: Button | null = null;
  /** The bubble. */
  _viewNode: Node | null = null;
  _sceneLayoutController: MergeGameSceneLayoutController | null = null;
  /** Its text has a placeholder for the price. */
  _inventorySlotCostLabel: LocalisedLabel | null = null;
  readonly #motion = new SoloMotion();
  /** Whether the offer has appeared where the player was tapping the board. */
  #coversFinger = false;

  override onLoad(): void {
    for (const event of [NodeEvent.TOUCH_START, NodeEvent.TOUCH_MOVE])
      this._viewNode?.on(event, this.#makeWay, this);
  }

  /** An order may take an item out of the full inventory: then the player needs no more slots. */
  override update(): void {
    if (this._viewNode?.active && service('userStorage').isAvailablePlaceInInventory()) this.hide();
  }

  /** Completes when the offer is gone; at once if it is already shown, or if there is nothing to offer. */
  async show(): Promise<void> {
    const { _viewNode: bubble } = this;
    const { maxInventorySlotsCount, inventorySlotsCost } = service('MergeGameManager').getCurrentGameParams();
    const slotCount = Object.keys(service('userStorage').getInventoryMergeItems()).length;
    if (!bubble || bubble.active || slotCount >= maxInventorySlotsCount) return;
    this._inventorySlotCostLabel?.setFormatData(inventorySlotsCost[slotCount + 1]);
    const slot = this._sceneLayoutController?.getInventorySlot();
    if (slot) moveToWorld(this.node, slot.getInventoryPopUpPosition());
    bubble.position = vec2(0, 0);
    bubble.opacity = 0;
    bubble.active = true;
    this.#coversFinger = false;
    // Not yet: the tap that used the last free cell is only remembered once it has been handled.
    this.scheduleOnce(this.#lookForFinger);
    this.#switchButton(false);
    const animation = tween(bubble)
      .append(ease(fadeIn(0.3), 'backIn'))
      .delay(1)
      // Enabled late, so that a finger busy on the board doesn't buy the slot by accident.
      .call(() => this.#switchButton(true))
      .delay(4)
      .append(ease(fadeOut(0.3), 'backOut'))
      .call(() => this.hide());
    await this.#motion.play(animation);
  }

  hide(): void {
    const { _viewNode: bubble } = this;
    this.#switchButton(false);
    this.#motion.stop();
    if (!bubble) return;
    bubble.active = false;
    bubble.opacity = 0;
  }

  handleBuyButtonClick(): void {
    this.hide();
    void runAction(ACTIONS.BUY_INVENTORY_SLOT);
  }

  readonly #lookForFinger = (): void => {
    const bubble = this._viewNode;
    const tap = bubble && input.findTap((place) => rectContains(bubble.ownBox(), bubble.toLocal(place)));
    this.#coversFinger = Boolean(tap);
  };

  /** Closes the offer for a finger that is busy on the board below. Another early tap leaves it open. */
  #makeWay({ startLocation: start, location }: TouchEvent): void {
    const isDragging = Math.hypot(location.x - start.x, location.y - start.y) > DRAG_DISTANCE;
    const isTapping = this.#coversFinger && !this._button?.interactable;
    if (isDragging || isTapping) this.hide();
  }

  #switchButton(isOn: boolean): void {
    if (this._button) this._button.interactable = isOn;
  }
}
