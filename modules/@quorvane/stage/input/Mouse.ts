import { EventTarget } from '../events';
import { MOUSE_KINDS, type MouseKind } from '../events/NodeEvent';
import { type Vec2, vec2 } from '../geometry';
import type { Node } from '../nodes';
import { running } from '../nodes/running';
import { dispatch } from './dispatch';
import { canvasOf, nodeAt } from './hitTest';
import { type MouseButton, MouseEvent } from './MouseEvent';

export type CursorShape = 'pointer' | 'auto';

export const PointerEvent = {
  /** The mouse went off the drawing surface. */
  LEFT: 'left',
  /** The page must show another cursor, whose `CursorShape` is the argument. */
  CURSOR_CHANGED: 'cursor-changed',
} as const;

/** Sends each event to the node that is under the mouse at that moment. */
export class Mouse {
  readonly events = new EventTarget();
  private shape: CursorShape = 'auto';
  /** The button that was pressed or released last. */
  private button: MouseButton = 0;
  /** Whether a button is down. */
  private isButtonDown = false;
  private over: Node | null = null;

  /** The cursor that the page shows. */
  get cursor(): CursorShape {
    return this.shape;
  }
  set cursor(shape: CursorShape) {
    if (shape === this.shape) return;
    this.shape = shape;
    this.events.emit(PointerEvent.CURSOR_CHANGED, shape);
  }

  down(point: Vec2, button: MouseButton): void {
    this.button = button;
    this.isButtonDown = true;
    this.send('mouse-down', this.find(point), point);
  }

  up(point: Vec2, button: MouseButton): void {
    this.button = button;
    this.isButtonDown = false;
    this.send('mouse-up', this.find(point), point);
  }

  move(point: Vec2, isButtonDown: boolean = this.isButtonDown): void {
    this.isButtonDown = isButtonDown;
    const target = this.find(point);
    this.enter(target, point);
    this.send('mouse-move', target, point);
  }

  wheel(point: Vec2, scrollX: number, scrollY: number): void {
    this.send('mouse-wheel', this.find(point), point, scrollX, scrollY);
  }

  leaveSurface(): void {
    // The point has no meaning: it isn't known where the mouse left.
    this.enter(null, vec2());
    this.events.emit(PointerEvent.LEFT);
  }

  reset(): void {
    this.over = null;
    this.isButtonDown = false;
    this.cursor = 'auto';
  }

  private find(point: Vec2): Node | null {
    const root = running.scene;
    return root && (nodeAt(root, point, MOUSE_KINDS) ?? canvasOf(root));
  }

  private enter(target: Node | null, point: Vec2): void {
    const left = this.over;
    if (left === target) return;
    this.over = target;
    this.send('mouse-leave', left, point);
    this.send('mouse-enter', target, point);
  }

  private send(type: MouseKind, target: Node | null, point: Vec2, scrollX = 0, scrollY = 0): void {
    if (!target?.isValid) return;
    dispatch(new MouseEvent(type, target, point, this.button, this.isButtonDown, scrollX, scrollY));
  }
}
