import {
  type Button,
  Component,
  component,
  ease,
  fadeIn,
  fadeOut,
  type Node,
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
    this.#switchButton(false);
    const animation = tween(bubble)
      .append(ease(fadeIn(0.3), 'backIn'))
      .delay(1)
      // Enabled late, as the player may just be reaching for the bag or the shop beside it.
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

  #switchButton(isOn: boolean): void {
    if (this._button) this._button.interactable = isOn;
  }
}
