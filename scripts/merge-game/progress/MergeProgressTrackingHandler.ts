import { MergeSystem, type World } from '@quorvane/tesselix/engine';
import { ProgressTrackingHandler } from './ProgressTrackingHandler';
import { progressCounters } from './progressCounters';

export class MergeProgressTrackingHandler extends ProgressTrackingHandler {
  override handle(world: World): boolean {
    if (!world.hasState(MergeSystem.STATE_MERGE)) return false;
    progressCounters.addProgress({ key: 'mergeCount', count: 1 });
    return true;
  }
}
