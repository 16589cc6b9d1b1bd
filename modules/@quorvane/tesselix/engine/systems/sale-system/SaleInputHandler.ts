import type { World } from '../../entities/World';
import { type InputType, SystemKeys } from '../../keys';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputHandler';
import { SaleComponent } from './SaleComponent';
import { SaleSystem } from './SaleSystem';

const KEYS = SystemKeys.SaleInputHandler;

/** Sells the entity that the input names, or else the one that the player selected before. */
export class SaleInputHandler extends InputHandler {
  static readonly INPUT_TYPE_SALE: InputType = KEYS.INPUT_TYPE_SALE;
  static readonly INPUT_TYPE_UNDO_SALE: InputType = KEYS.INPUT_TYPE_UNDO_SALE;

  override handle(current: Input, previous: Input | null, world: World): boolean {
    switch (current.type) {
      case SaleInputHandler.INPUT_TYPE_SALE:
        return this._requestSale(current, previous, world);
      case SaleInputHandler.INPUT_TYPE_UNDO_SALE:
        world.setState(SaleSystem.STATE_DO_UNDO_SALE);
        return true;
      default:
        return false;
    }
  }

  private _requestSale({ data }: Input, previous: Input | null, world: World): boolean {
    const { grid, cell } = data.grid && data.cell ? data : (previous?.data ?? data);
    const entity = cell?.getEntity();
    if (!grid || !cell || !entity?.hasEnabledComponent(SaleComponent.KEY)) return false;
    world.setState(SaleSystem.STATE_DO_SALE, { grid, cell, entity });
    return true;
  }
}
