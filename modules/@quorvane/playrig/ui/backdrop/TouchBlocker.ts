import { MOUSE_KINDS, type MouseEvent, type Node, NodeEvent, TOUCH_KINDS, TouchEvent } from '@quorvane/stage';

const KINDS = [...TOUCH_KINDS, ...MOUSE_KINDS];

/** Stops all touch and mouse events in the target, except on `allowed` nodes and their descendants. */
export class TouchBlocker {
  readonly allowed = new Set<Node>();
  private target: Node | null = null;

  /** `onRefused` is called for each touch that is blocked. */
  constructor(private readonly onRefused: () => void = () => {}) {}

  start(target: Node): void {
    this.stop();
    this.target = target;
    for (const kind of KINDS) target.on(kind, this.check, this, true);
  }

  stop(): void {
    for (const kind of KINDS) this.target?.off(kind, this.check, this, true);
    this.target = null;
  }

  /** Cancels the touch on nodes that were pressed before the blocker started, since they won't see it end. */
  private cancelTouch(event: TouchEvent): void {
    for (let at: Node | null = event.target; at; at = at === this.target ? null : at.parent)
      // Not to capturing listeners, as this blocker is one itself.
      at.emitPhase(false, NodeEvent.TOUCH_CANCEL, event);
  }

  private check(event: TouchEvent | MouseEvent): void {
    for (let at: Node | null = event.target; at; at = at.parent) if (this.allowed.has(at)) return;
    if (event instanceof TouchEvent) this.cancelTouch(event);
    event.stopPropagation();
    if (event.type === NodeEvent.TOUCH_START) this.onRefused();
  }
}
