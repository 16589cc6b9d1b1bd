import type { World } from '../../../entities/World';
import { SystemKeys } from '../../../keys';
import type { Input } from '../../input-system/Input';
import { InputHandler } from '../../input-system/InputHandler';
import { UpdateSelectableEntityProbabilitySystem } from '../UpdateSelectableEntityProbabilitySystem';

/** The player has picked one of the offered entities. */
export class UpdateSelectableEntityProbabilityInputHandler extends InputHandler {
  static readonly INPUT_TYPE_UPDATE_ENTITY_PROBABILITY: string =
    SystemKeys.UpdateSelectableEntityProbabilityInputHandler.INPUT_TYPE_UPDATE_ENTITY_PROBABILITY;

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    const { cell, entity, selectedItem } = data;
    const { INPUT_TYPE_UPDATE_ENTITY_PROBABILITY } = UpdateSelectableEntityProbabilityInputHandler;
    if (type !== INPUT_TYPE_UPDATE_ENTITY_PROBABILITY || !cell || !entity || !selectedItem) return false;
    world.setState(UpdateSelectableEntityProbabilitySystem.STATE_DO_UPDATE_PROBABILITY, {
      selectedProbability: String(selectedItem),
      entity,
      cell,
    });
    return true;
  }
}
