import type { World } from '../../../entities/World';
import { SystemKeys } from '../../../keys';
import type { Input } from '../../input-system/Input';
import { InputHandler } from '../../input-system/InputHandler';
import { requestSelection } from '../requestSelection';

/** The player asks for the choice by a button. */
export class SelectEntityProbabilityInputHandler extends InputHandler {
  static readonly INPUT_TYPE_SELECT_ENTITY_PROBABILITY: string =
    SystemKeys.SelectEntityProbabilityInputHandler.INPUT_TYPE_SELECT_ENTITY_PROBABILITY;

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    const { INPUT_TYPE_SELECT_ENTITY_PROBABILITY } = SelectEntityProbabilityInputHandler;
    return type === INPUT_TYPE_SELECT_ENTITY_PROBABILITY && requestSelection(world, data);
  }
}
