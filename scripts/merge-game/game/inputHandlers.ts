import * as engine from '@quorvane/tesselix/engine';
import { CollectResourceInputHandler } from '../input/CollectResourceInputHandler';
import { ExitGameInputHandler } from '../input/ExitGameInputHandler';
import { UpdateTasksInputHandler } from '../orders/UpdateTasksInputHandler';
import { ReduceTimerInputHandler } from '../timers/ReduceTimerInputHandler';
import { UnlockByResourcesInputHandler } from '../unlock/UnlockByResourcesSystem';
import { MockInputHandler } from './MockInputHandler';

/**
 * Asked in this order until one consumes the input. The plain `InputHandler` consumes nothing: it makes the
 * rules run after every input, whatever the others take note of.
 */
export const createInputHandlers = (): engine.InputHandler[] => [
  new ExitGameInputHandler(),
  new engine.TapInputHandler({ strict: false, handleInput: false }),
  new engine.EntityPoolInputHandler(),
  new engine.SaleInputHandler(),
  new engine.ActivationInputHandler(),
  new UnlockByResourcesInputHandler(),
  new engine.TaskInputHandler(),
  new engine.InventoryInputHandler(),
  new ReduceTimerInputHandler(),
  new CollectResourceInputHandler(),
  new engine.InputHandler(),
  new engine.SelectEntityProbabilityInputHandler(),
  new engine.UpdateSelectableEntityProbabilityInputHandler(),
  new UpdateTasksInputHandler(),
  new engine.HoldInputHandler(),
  new MockInputHandler(),
];
