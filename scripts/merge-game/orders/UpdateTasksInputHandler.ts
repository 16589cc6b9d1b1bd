import { type Input, InputHandler, type InputType, type World } from '@quorvane/tesselix/engine';
import { TasksSystem } from './TasksSystem';

/** Updates the orders when a timed event begins or ends, as their rewards may have changed. */
export class UpdateTasksInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'gameEvent';

  override handle({ type }: Input, _previous: Input | null, world: World): boolean {
    if (type !== UpdateTasksInputHandler.INPUT_TYPE) return false;
    world.setState(TasksSystem.STATE_DO_UPDATE_TASKS);
    return true;
  }
}
