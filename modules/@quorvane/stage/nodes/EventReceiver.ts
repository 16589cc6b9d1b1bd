import { type AnyHandler, type EventKey, EventTarget } from '../events/EventTarget';
import type { MouseKind, TouchKind } from '../events/NodeEvent';
import type { MouseEvent } from '../input/MouseEvent';
import type { TouchEvent } from '../input/TouchEvent';
import type { Mutable } from './mutable';
import { Placement } from './Placement';

/** How a node receives its own events, and touch and mouse events on their way through the tree. */
export abstract class EventReceiver extends Placement {
  abstract get children(): readonly EventReceiver[];
  /**
   * While set, nothing behind this node gets touches or mouse events, and its ancestors only get them with
   * `capture`.
   */
  blocksInput = false;
  readonly inputPaused: boolean = false;
  private captures: EventTarget | null = null;

  /** With `capture`, the handler gets touch and mouse events on their way down to the target. */
  override on<K extends TouchKind>(
    key: K,
    handler: (event: TouchEvent) => unknown,
    owner?: unknown,
    capture?: boolean,
  ): this;
  override on<K extends MouseKind>(
    key: K,
    handler: (event: MouseEvent) => unknown,
    owner?: unknown,
    capture?: boolean,
  ): this;
  override on<A extends unknown[]>(
    key: EventKey,
    handler: (...args: A) => unknown,
    owner?: unknown,
    capture?: boolean,
  ): this;
  override on<A extends unknown[]>(
    key: EventKey,
    handler: (...args: A) => unknown,
    owner?: unknown,
    capture = false,
  ): this {
    if (!capture) return super.on(key, handler, owner);
    this.captures ??= new EventTarget();
    this.captures.on(key, handler, owner);
    return this;
  }

  override off(key: EventKey, handler?: AnyHandler, owner?: unknown, capture = false): this {
    if (capture || !handler) this.captures?.off(key, handler, owner);
    return capture ? this : super.off(key, handler, owner);
  }

  override offOwner(owner: unknown): this {
    this.captures?.offOwner(owner);
    return super.offOwner(owner);
  }

  /** Reaches this node's listeners only, whatever the event. */
  override emit(key: EventKey, ...args: unknown[]): void {
    this.captures?.emit(key, ...args);
    super.emit(key, ...args);
  }

  override hasListener(key: EventKey): boolean {
    return super.hasListener(key) || this.captures?.hasListener(key) === true;
  }

  /** One phase of an event's way through the tree. */
  emitPhase(capture: boolean, key: EventKey, event: unknown): void {
    if (capture) this.captures?.emit(key, event);
    else super.emit(key, event);
  }

  /**
   * The node itself no longer gets touches and mouse events. Its children still do; with `withDescendants`,
   * only those that are added later.
   */
  pauseInput(withDescendants = false): void {
    this.setInputPaused(true, withDescendants);
  }
  resumeInput(withDescendants = false): void {
    this.setInputPaused(false, withDescendants);
  }
  private setInputPaused(paused: boolean, withDescendants: boolean): void {
    (this as Mutable<EventReceiver>).inputPaused = paused;
    if (withDescendants) for (const child of this.children) child.setInputPaused(paused, true);
  }

  protected override clearListeners(): void {
    super.clearListeners();
    this.captures = null;
  }
}
