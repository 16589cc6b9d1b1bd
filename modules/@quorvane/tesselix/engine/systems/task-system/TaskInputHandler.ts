import type { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type InputType, SystemKeys } from '../../keys';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputHandler';
import type { Task } from './Task';
import { TaskSystem } from './TaskSystem';

/** The player hands an order in. */
export class TaskInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = SystemKeys.TaskInputHandler.INPUT_TYPE;

  constructor(private readonly _gridKey: ComponentKey<GridComponent> = ComponentKeys.tiles) {
    super();
  }

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    const task = data.task as Task | undefined;
    const grid = world.getEnabledComponent(this._gridKey)?.grid;
    if (type !== TaskInputHandler.INPUT_TYPE || !task || !grid) return false;
    world.setState(TaskSystem.STATE_DO_COMPLETE_TASK, { grid, task });
    return true;
  }
}
