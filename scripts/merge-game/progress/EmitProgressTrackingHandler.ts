import { EmitSystem, type World } from '@quorvane/tesselix/engine';
import { ProgressTrackingHandler } from './ProgressTrackingHandler';
import { progressCounters } from './progressCounters';

/** Counts what generators give. */
export class EmitProgressTrackingHandler extends ProgressTrackingHandler {
  constructor(private readonly _triggers: readonly string[]) {
    super();
  }

  override handle(world: World): boolean {
    const emits = world.getRecords(EmitSystem.STATE_EMIT);
    const count = emits.filter(({ trigger }) => this._triggers.includes(trigger)).length;
    if (count > 0) progressCounters.addProgress({ key: 'emitCount', count });
    return count > 0;
  }
}
