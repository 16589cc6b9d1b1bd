import type { MouseEvent, TouchEvent, Vec2 } from '@quorvane/stage';
import type { GestureController } from './GestureController';

const METHODS = [
  'onMouseDown',
  'onMouseMove',
  'onMouseUp',
  'onMouseLeave',
  'onMouseWheel',
  'onTouchStart',
  'onTouchMove',
  'onTouchEnd',
  'onTouchCancel',
] as const;

export type GestureMethod = (typeof METHODS)[number];

/**
 * Base of the classes that turn a node's input events into gestures; its own methods ignore the events.
 * Locations are in the node's space.
 */
export class GestureHandler {
  protected controller: GestureController | null = null;

  constructor() {
    // Bound, so that they can be passed on as plain callbacks.
    for (const method of METHODS) Object.assign(this, { [method]: this[method].bind(this) });
  }

  setController(controller: GestureController): void {
    this.controller = controller;
  }

  /** From now on only this handler gets events. */
  lockController(): void {
    this.controller?.lock(this);
  }

  unlockController(): void {
    this.controller?.unlock();
  }

  async emitEvent(name: string, ...args: unknown[]): Promise<void> {
    await this.controller?.events.emit(name, ...args);
  }

  /** Forgets the gesture under way. */
  reset(): void {}

  onMouseDown(_event: MouseEvent, _location: Vec2): void {}
  onMouseMove(_event: MouseEvent, _location: Vec2): void {}
  onMouseUp(_event: MouseEvent, _location: Vec2): void {}
  onMouseLeave(_event: MouseEvent, _location: Vec2): void {}
  onMouseWheel(_event: MouseEvent, _location: Vec2): void {}
  onTouchStart(_event: TouchEvent, _location: Vec2): void {}
  onTouchMove(_event: TouchEvent, _location: Vec2): void {}
  onTouchEnd(_event: TouchEvent, _location: Vec2): void {}
  onTouchCancel(_event: TouchEvent, _location: Vec2): void {}
}
