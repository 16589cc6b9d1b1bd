import { type Vec2, vec2 } from '../geometry';
import { input, type TouchEvent } from '../input';
import type { Node } from '../nodes';

/** What a drag needs to know about its list. */
export interface Scrollable {
  readonly node: Node;
  /** The node through which the content is seen. */
  readonly view: Node;
  /** How far it is scrolled: x to the right, y down. */
  readonly scrolled: Vec2;
  /** Whether there is anything to scroll along the axis. */
  canScroll(axis: 'x' | 'y'): boolean;
  dragBegins(): void;
  dragTo(offset: Vec2): void;
}

/** A shorter movement is still a tap, because thumbs wobble. */
const TAP_SLOP = 10;
/** The content doesn't jump by what the finger has moved until then. A fast finger has moved further. */
const LONGEST_START = 25;
/** How much the newest 60th of a second counts in the speed of a fling. */
const NEWEST_WEIGHT = 0.6;

/** A finger on a list. The pressed node gets the touch until the finger has moved along the list. */
export class ScrollDrag {
  isScrolling = false;
  /** The speed of the offset, in units per second. */
  readonly speed = vec2();
  /** The list's offset when the finger began to drag it. */
  private from: Vec2;
  /** Where it went down or, once it scrolls, where it began to, in the view's coordinates. */
  private readonly finger: Vec2;
  /** The list's offset in the last frame. */
  private last: Vec2;
  /** The touch stays with the pressed node. */
  private isOver = false;

  constructor(
    private readonly list: Scrollable,
    start: TouchEvent,
  ) {
    this.finger = list.view.toLocal(start.location);
    this.from = list.scrolled;
    this.last = this.from;
  }

  move(event: TouchEvent): void {
    if (this.isOver) return;
    const now = this.list.view.toLocal(event.location);
    if (!this.isScrolling) this.decide(event, { x: now.x - this.finger.x, y: now.y - this.finger.y });
    if (!this.isScrolling) return;
    const { finger, from } = this;
    this.list.dragTo({ x: from.x + finger.x - now.x, y: from.y + now.y - finger.y });
  }

  /** Called once per frame, to know the speed at which the finger lets go. */
  measure(dt: number): void {
    if (dt <= 0) return;
    const now = this.list.scrolled;
    const weight = 1 - (1 - NEWEST_WEIGHT) ** (60 * dt);
    this.speed.x += ((now.x - this.last.x) / dt - this.speed.x) * weight;
    this.speed.y += ((now.y - this.last.y) / dt - this.speed.y) * weight;
    this.last = now;
  }

  /** The speed of the fling, in the frame after it. On a slow phone, all of it may lie between two frames. */
  finalSpeed(dt: number): Vec2 {
    const before = { ...this.speed };
    this.measure(dt);
    return Math.hypot(before.x, before.y) > Math.hypot(this.speed.x, this.speed.y) ? before : this.speed;
  }

  /** Decides once: a movement along the list scrolls it, one across it is left to the pressed node. */
  private decide(event: TouchEvent, moved: Vec2): void {
    const x = Math.abs(moved.x);
    const y = Math.abs(moved.y);
    if (Math.max(x, y) <= TAP_SLOP) return;
    this.isScrolling = this.list.canScroll(x > y ? 'x' : 'y');
    this.isOver = !this.isScrolling;
    if (this.isOver) return;
    // The pressed node gets a cancel, so it must not get this move as well.
    event.stopPropagation();
    input.passTouchTo(this.list.node);
    this.list.dragBegins();
    // A timed scroll may have moved the content under the resting finger.
    this.from = this.list.scrolled;
    const share = Math.min(1, LONGEST_START / Math.max(x, y));
    this.finger.x += moved.x * share;
    this.finger.y += moved.y * share;
  }
}
