import { ease, scaleTo } from '@quorvane/stage';
import type { CellRecord, State } from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import { itemNode } from '../../presentation/toolkit/itemViews';
import type { InventorySlotViewComponent } from './InventorySlotViewComponent';

/** Shrinks an item that was dropped on the inventory, and makes the inventory pulse. */
export class AddItemToInventoryAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _slot: InventorySlotViewComponent) {
    super();
  }

  override build(state: State<Partial<CellRecord>> | null): AnimationData[][] {
    const { entity } = state?.data ?? {};
    if (!entity) return [[]];
    const animation = new GroupAnimation([
      new ActionAnimation(ease(scaleTo(0.2, 0), 'backIn'), itemNode(entity)),
      new FunctionAnimation(() => this._slot.animateNode()),
      new FunctionAnimation(() => this._slot.updateItemPreviews()),
    ]);
    return [[new AnimationData(entity, animation)]];
  }
}
