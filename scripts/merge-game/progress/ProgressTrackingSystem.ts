import { globalEvents } from '@quorvane/stage';
import { PipelineProcessSystem, type StateKey, type SystemKey, type World } from '@quorvane/tesselix/engine';
import { GameEvents } from '#scripts/common/GameEvents';
import { progressCounters } from './progressCounters';
import type { ProgressTrackingHandler } from './progressHandlers';

/** Counts what the player does on the board. */
export class ProgressTrackingSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ProgressTrackingSystem> = Symbol('ProgressTrackingSystem.KEY');
  /** A counter has changed. For rules and animations that depend on the counters; there are none yet. */
  static readonly PROGRESS_CHANGE: StateKey<null[]> = Symbol('ProgressTrackingSystem.PROGRESS_CHANGE');

  // The counters themselves are in `progressCounters`, where these functions are explained.
  static readonly getProgress = progressCounters.getProgress;
  static readonly haveProgress = progressCounters.haveProgress;
  static readonly setProgress = progressCounters.setProgress;
  static readonly addProgress = progressCounters.addProgress;

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly ProgressTrackingHandler[] = [],
  ) {
    super();
  }

  override process(): boolean {
    const changed = this._handlers.filter((handler) => handler.handle(this._world));
    if (changed.length === 0) return false;
    this._world.pushState(ProgressTrackingSystem.PROGRESS_CHANGE);
    globalEvents.emit(GameEvents.CHECK_DAILY_TASKS);
    return true;
  }
}
