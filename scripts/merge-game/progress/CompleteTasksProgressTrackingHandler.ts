import type { World } from '@quorvane/tesselix/engine';
import { TasksSystem } from '../orders/TasksSystem';
import { ProgressTrackingHandler } from './ProgressTrackingHandler';
import { progressCounters } from './progressCounters';

export class CompleteTasksProgressTrackingHandler extends ProgressTrackingHandler {
  override handle(world: World): boolean {
    if (!world.hasState(TasksSystem.STATE_COMPLETE_TASK)) return false;
    progressCounters.addProgress({ key: 'tasksCompleteCount', count: 1 });
    return true;
  }
}
