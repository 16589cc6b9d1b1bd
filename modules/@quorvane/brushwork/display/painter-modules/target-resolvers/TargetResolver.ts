import type { Painter } from '../../../engine/Painter';
import type { Vector2D } from '../../../engine/utils/Vector2D';

export interface TargetQuery {
  readonly toolKey: string;
  /** In node units from the top left corner. */
  readonly point: Vector2D;
  /** The pixel at `point`. */
  readonly logicPoint: Vector2D;
  /** The part of the gesture: `DragEvent.START`, `DRAG` or `END`. */
  readonly event: string;
  /** The targets that the previous resolvers returned. */
  readonly resolved: readonly Vector2D[];
}

/** Decides which pixels a tool is used on. */
export class TargetResolver {
  protected painter: Painter | null = null;

  init(painter: Painter): void {
    this.painter = painter;
  }

  getTargets(_query: TargetQuery): readonly Vector2D[] {
    throw new Error('Not implemented');
  }

  /** Called when the stroke is over. */
  reset(): void {}
}
