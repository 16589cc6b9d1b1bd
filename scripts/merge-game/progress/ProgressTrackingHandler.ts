import type { World } from '@quorvane/tesselix/engine';

/** Counts one kind of thing that the player does. */
export class ProgressTrackingHandler {
  /** True when a counter has changed. */
  handle(_world: World): boolean {
    return false;
  }
}
