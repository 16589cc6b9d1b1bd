import { EventObject } from '@quorvane/corebits';
import {
  input,
  type MouseEvent,
  type Node,
  NodeEvent,
  PointerEvent,
  type TouchEvent,
  type Vec2,
} from '@quorvane/stage';
import { Vector2D } from '../../../engine/utils/Vector2D';
import type { GestureHandler, GestureMethod } from './GestureHandler';

const ROUTES: readonly (readonly [event: string, method: GestureMethod])[] = [
  [NodeEvent.MOUSE_DOWN, 'onMouseDown'],
  [NodeEvent.MOUSE_MOVE, 'onMouseMove'],
  [NodeEvent.MOUSE_UP, 'onMouseUp'],
  [NodeEvent.MOUSE_LEAVE, 'onMouseLeave'],
  [NodeEvent.TOUCH_START, 'onTouchStart'],
  [NodeEvent.TOUCH_MOVE, 'onTouchMove'],
  [NodeEvent.TOUCH_END, 'onTouchEnd'],
  [NodeEvent.TOUCH_CANCEL, 'onTouchCancel'],
  [NodeEvent.MOUSE_WHEEL, 'onMouseWheel'],
];

/** Feeds a node's input events to all handlers, or only to the one that holds the lock. */
export class GestureController extends EventObject {
  private readonly handlers: readonly GestureHandler[];
  private node: Node | null = null;
  private holder: GestureHandler | null = null;
  private stopWatching = (): void => {};

  constructor({ handlers }: { handlers: readonly GestureHandler[] }) {
    super();
    this.handlers = handlers;
  }

  init({ node }: { node: Node }): void {
    this.destroy();
    this.node = node;
    for (const handler of this.handlers) handler.setController(this);
    for (const [event, method] of ROUTES)
      node.on(event, (pointer: MouseEvent | TouchEvent) => this.dispatch(method, pointer), this);
    // `LEFT` means that the mouse has left the canvas.
    input.events.on(PointerEvent.LEFT, () => this.unlock(), this);
    // Nothing else removes the listeners when the scene is left.
    this.stopWatching = node.whenDestroyed(() => this.destroy());
  }

  destroy(): void {
    this.stopWatching();
    this.node?.offOwner(this);
    input.events.offOwner(this);
    this.node = null;
  }

  lock(handler: GestureHandler): void {
    this.holder = handler;
  }

  /** Also makes all handlers forget the gesture under way. */
  unlock(): void {
    for (const handler of this.handlers) handler.reset();
    this.holder = null;
  }

  /** Converts a world point to node units from the node's top left corner, with y down. */
  convertToFieldCoordinates(location: Vec2): Vector2D {
    if (!this.node) throw new Error('Gesture controller: no node. Use init() first.');
    const { x, y } = this.node.toLocal(location);
    return new Vector2D(x + this.node.width / 2, this.node.height / 2 - y);
  }

  private dispatch(method: GestureMethod, event: MouseEvent | TouchEvent): void {
    if (!this.node) return;
    const location = this.node.toLocal(event.location);
    for (const handler of this.holder ? [this.holder] : this.handlers) {
      const handle = handler[method] as (event: MouseEvent | TouchEvent, location: Vec2) => void;
      handle(event, location);
    }
  }
}
