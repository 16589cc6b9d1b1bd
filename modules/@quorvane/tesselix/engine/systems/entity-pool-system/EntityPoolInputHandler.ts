import type { World } from '../../entities/World';
import { type InputType, SystemKeys } from '../../keys';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputHandler';
import { EntityPoolSystem, type PopRequest } from './EntityPoolSystem';

export class EntityPoolInputHandler extends InputHandler {
  static readonly INPUT_TYPE_POP_ENTITY: InputType = SystemKeys.EntityPoolInputHandler.INPUT_TYPE_POP_ENTITY;

  override handle(current: Input, _previous: Input | null, world: World): boolean {
    if (current.type !== EntityPoolInputHandler.INPUT_TYPE_POP_ENTITY) return false;
    world.setState(EntityPoolSystem.STATE_DO_POP_ENTITY, current.data as unknown as PopRequest);
    return true;
  }
}
