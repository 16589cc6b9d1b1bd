import type { TouchKind } from '../events/NodeEvent';
import type { Vec2 } from '../geometry/shapes';
import type { Node } from '../nodes/Node';

/** Units. A finger that has moved further didn't want to tap, even if it never left the pressed node. */
const LONGEST_SLIP = 60;

/** All points are in world coordinates. */
export class TouchEvent {
  /** The node whose listeners are being called. */
  currentTarget: Node;
  isStopped = false;
  /** Set by a button if the tap was probably meant for something that was there a moment before. */
  isAccidental = false;

  constructor(
    readonly type: TouchKind,
    readonly id: number,
    readonly target: Node,
    readonly location: Vec2,
    readonly startLocation: Vec2,
    readonly previousLocation: Vec2,
    /**
     * Whether the finger was lifted. For a cancel, true means outside the pressed node; false means that the
     * touch was taken away.
     */
    readonly isLifted = false,
  ) {
    this.currentTarget = target;
  }

  get delta(): Vec2 {
    return {
      x: this.location.x - this.previousLocation.x,
      y: this.location.y - this.previousLocation.y,
    };
  }

  /** Whether the finger has moved too far for a tap. */
  get isSwipe(): boolean {
    const { location, startLocation } = this;
    return Math.hypot(location.x - startLocation.x, location.y - startLocation.y) > LONGEST_SLIP;
  }

  /** The other listeners of the same node and phase are still called. */
  stopPropagation(): void {
    this.isStopped = true;
  }
}
