import * as engine from '@quorvane/tesselix/engine';
import { RenderSystem } from '@quorvane/tesselix/view';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { ProgressTrackingSystem } from '../progress/ProgressTrackingSystem';
import {
  CompleteTasksProgressTrackingHandler,
  CreateProgressTrackingHandler,
  EmitProgressTrackingHandler,
  MergeProgressTrackingHandler,
} from '../progress/progressHandlers';
import type { BoardContext } from './BoardContext';
import { pipelineOrder } from './pipelineOrder';
import { createPopUpProducers } from './popUpMessages';
import { addDropSystems } from './systems/addDropSystems';
import { addEmittingSystems } from './systems/addEmittingSystems';
import { addInputSystems } from './systems/addInputSystems';
import { addLockSystems } from './systems/addLockSystems';
import { addOrderSystems } from './systems/addOrderSystems';
import { addShowingSystems } from './systems/addShowingSystems';

/** Adds all systems of a board, and the pipeline that runs them. */
export function assembleSystems(kit: BoardContext): void {
  addInputSystems(kit);
  addDropSystems(kit);
  addOrderSystems(kit);
  addLockSystems(kit);
  addEmittingSystems(kit);
  addShowingSystems(kit);
  const order = [...pipelineOrder];
  order.splice(order.indexOf(RenderSystem.KEY), 0, ...addReportingSystems(kit));
  const pipeline = order.map((key) => kit.get(key) as engine.PipelineProcessSystem);
  kit.add(engine.PipelineSystem.KEY, new engine.PipelineSystem({ pipeline, world: kit.world }));
}

/** Adds the systems that only some boards have. They report what happened in a pass, before it is shown. */
function addReportingSystems(kit: BoardContext): engine.SystemKey<engine.System>[] {
  const { world, options } = kit;
  const keys: engine.SystemKey<engine.System>[] = [];
  if (options.mergeGameManager.getCurrentGameKey() === MergeGameKey.Main) {
    const handlers = [
      new EmitProgressTrackingHandler(['emitOnTap', 'emitAuto']),
      new MergeProgressTrackingHandler(),
      new CompleteTasksProgressTrackingHandler(),
      new CreateProgressTrackingHandler(['bubble', 'bubbleAd']),
    ];
    kit.add(ProgressTrackingSystem.KEY, new ProgressTrackingSystem(world, handlers));
    keys.push(ProgressTrackingSystem.KEY);
  }
  if (!options.config.disablePopUp) {
    kit.add(engine.PopUpMessageSystem.KEY, new engine.PopUpMessageSystem(world, createPopUpProducers()));
    keys.push(engine.PopUpMessageSystem.KEY);
  }
  return keys;
}
