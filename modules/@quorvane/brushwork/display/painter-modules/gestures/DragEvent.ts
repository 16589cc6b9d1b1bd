import type { Vec2 } from '@quorvane/stage';
import { GestureEvent, type GestureEventFields } from './GestureEvent';

export type DragBehavior = 'BEHAVIOR_DRAW' | 'BEHAVIOR_MOVE' | 'BEHAVIOR_ZOOM';

export interface DragEventOptions extends GestureEventFields {
  behavior?: DragBehavior | null;
  pinchLength?: number;
}

/** One stroke, from the press to the release. */
export class DragEvent extends GestureEvent {
  static readonly START = 'DRAG_START';
  static readonly DRAG = 'DRAG_DRAG';
  static readonly END = 'DRAG_END';
  /** The mouse moves without a stroke. Carries the engine's own event instead of a `DragEvent`. */
  static readonly MOVE = 'DRAG_MOVE';
  /** Uses the tool all along the stroke. */
  static readonly BEHAVIOR_DRAW = 'BEHAVIOR_DRAW';
  /** A stroke with a mouse button that doesn't draw. */
  static readonly BEHAVIOR_MOVE = 'BEHAVIOR_MOVE';
  /** For two fingers. No handler sets this or the pinch lengths yet. */
  static readonly BEHAVIOR_ZOOM = 'BEHAVIOR_ZOOM';

  readonly startLocation: Vec2;
  /** Null until it is clear what the stroke does. */
  behavior: DragBehavior | null;
  readonly startPinchLength: number;
  pinchLength = 0;

  constructor({ behavior = null, pinchLength = 0, ...fields }: DragEventOptions) {
    super(fields);
    this.startLocation = fields.location;
    this.behavior = behavior;
    this.startPinchLength = pinchLength;
  }

  get locationDelta(): Vec2 {
    return { x: this.location.x - this.startLocation.x, y: this.location.y - this.startLocation.y };
  }

  get pinchDelta(): number {
    return this.pinchLength - this.startPinchLength;
  }
}
