import type { World } from '../../entities/World';
import { type InputType, SystemKeys } from '../../keys';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputHandler';
import { type AddItemRequest, type GetItemRequest, InventorySystem } from './InventorySystem';

const KEYS = SystemKeys.InventoryInputHandler;

export class InventoryInputHandler extends InputHandler {
  static readonly INPUT_TYPE_ADD_ITEM: InputType = KEYS.INPUT_TYPE_ADD_ITEM;
  static readonly INPUT_TYPE_GET_ITEM: InputType = KEYS.INPUT_TYPE_GET_ITEM;

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    switch (type) {
      case InventoryInputHandler.INPUT_TYPE_ADD_ITEM:
        world.setState(InventorySystem.STATE_DO_ADD_ITEM, data as unknown as AddItemRequest);
        return true;
      case InventoryInputHandler.INPUT_TYPE_GET_ITEM:
        world.setState(InventorySystem.STATE_DO_GET_ITEM, data as unknown as GetItemRequest);
        return true;
      default:
        return false;
    }
  }
}
