import type { World } from '../../entities/World';
import { type InputType, SystemKeys } from '../../keys';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputHandler';
import { ActivationEntitySystem } from './ActivationEntitySystem';

/** Asks to activate the entity that the input names, or else the one that the player selected before. */
export class ActivationInputHandler extends InputHandler {
  static readonly INPUT_TYPE_ACTIVATE: InputType = SystemKeys.ActivationInputHandler.INPUT_TYPE_ACTIVATE;

  override handle(current: Input, previous: Input | null, world: World): boolean {
    if (current.type !== ActivationInputHandler.INPUT_TYPE_ACTIVATE) return false;
    const named = current.data.grid && current.data.cell ? current.data : previous?.data;
    const { grid, cell } = named ?? {};
    const entity = cell?.getEntity();
    if (!grid || !cell || !entity) return false;
    world.setState(ActivationEntitySystem.STATE_DO_ACTIVATION, { grid, cell, entity });
    return true;
  }
}
