import type { MouseKind } from '../events/NodeEvent';
import type { Vec2 } from '../geometry/shapes';
import type { Node } from '../nodes/Node';

/** 0 left, 1 middle, 2 right. */
export type MouseButton = 0 | 1 | 2;

export class MouseEvent {
  /** The node whose listeners are being called. */
  currentTarget: Node;
  isStopped = false;

  constructor(
    readonly type: MouseKind,
    readonly target: Node,
    /** A world point. */
    readonly location: Vec2,
    /** The button that was pressed or released last, even in events that no button causes. */
    readonly button: MouseButton,
    /** Whether a button is down. */
    readonly isButtonDown: boolean,
    /** How far the wheel was turned, as browsers report it: positive is to the right and down. */
    readonly scrollX = 0,
    readonly scrollY = 0,
  ) {
    this.currentTarget = target;
  }

  /** The other listeners of the same node and phase are still called. */
  stopPropagation(): void {
    this.isStopped = true;
  }
}
