import { TOUCH_KINDS, type TouchKind } from '../events/NodeEvent';
import { type Vec2, vec2 } from '../geometry';
import type { Node } from '../nodes';
import { running } from '../nodes/running';
import { dispatch } from './dispatch';
import { canvasOf, isInside, nodeAt } from './hitTest';
import { TouchEvent } from './TouchEvent';

interface Touch {
  id: number;
  start: Vec2;
  last: Vec2;
  /** Null once nobody gets this touch any more; the finger still keeps others out. */
  target: Node | null;
  /** The pressed node was destroyed, so its ancestors get the rest. */
  inherited: boolean;
  /** A list scrolls by it. */
  isPassed: boolean;
  unwatch: () => void;
}

interface Tap {
  event: TouchEvent;
  /** Seconds in which the next one there may still be meant for the same. */
  left: number;
}

/** Seconds that somebody needs to see what stands under his finger now. */
const SURPRISE = 0.5;
/** Whoever goes on tapping faster than this has still not looked. */
const DRUMMING = 0.35;

/** One finger at a time; the node it pressed gets everything until it lifts. */
export class Touches {
  private touch: Touch | null = null;
  private taps: Tap[] = [];

  /** The node that gets the present touch. */
  get pressed(): Node | null {
    return this.touch?.target ?? null;
  }

  start(id: number, x: number, y: number): void {
    // The page has lost the end of the last touch, which would keep all others out.
    if (this.touch?.id === id) this.cancel(id);
    if (this.touch) return;
    const point = vec2(x, y);
    const touch: Touch = {
      id,
      start: point,
      last: point,
      target: null,
      inherited: false,
      isPassed: false,
      unwatch() {},
    };
    this.touch = touch;
    const root = running.scene;
    if (root) aim(touch, nodeAt(root, point, TOUCH_KINDS) ?? canvasOf(root));
    send(touch, 'touch-start', point);
  }

  move(id: number, x: number, y: number): void {
    const touch = this.held(id);
    if (touch) send(touch, 'touch-move', vec2(x, y));
  }

  end(id: number, x: number, y: number): void {
    const touch = this.held(id);
    if (!touch) return;
    const point = vec2(x, y);
    const inside = touch.inherited || (touch.target !== null && isInside(touch.target, point));
    this.finish(touch, inside ? 'touch-end' : 'touch-cancel', point, true);
  }

  /** Without an id, whichever finger is down. */
  cancel(id?: number): void {
    const touch = this.held(id);
    if (touch) this.finish(touch, 'touch-cancel', touch.last);
  }

  /** The pressed node, and what lies between the two, get a cancel. */
  passTo(node: Node): void {
    const touch = this.touch;
    const pressed = touch?.target;
    if (!pressed || pressed === node) return;
    const event = new TouchEvent('touch-cancel', touch.id, pressed, touch.last, touch.start, touch.last);
    aim(touch, node);
    touch.isPassed = true;
    for (let at: Node | null = pressed; at && !node.isChildOf(at); at = at.parent) {
      event.currentTarget = at;
      at.emit(event.type, event);
    }
  }

  /** A node that was hidden or paused under the finger gets a cancel, so that it doesn't hold on. */
  letGoOfHidden(): void {
    const touch = this.touch;
    if (!touch?.target || (touch.target.isLive && !touch.target.inputPaused)) return;
    send(touch, 'touch-cancel', touch.last);
    aim(touch, null);
  }

  /** The last one at such a place, if it was only a moment ago. */
  findTap(isThere: (place: Vec2) => boolean): TouchEvent | undefined {
    return this.taps.findLast(({ event }) => isThere(event.location))?.event;
  }

  pass(seconds: number): void {
    if (this.taps.length === 0) return;
    for (const tap of this.taps) tap.left -= seconds;
    this.taps = this.taps.filter(({ left }) => left > 0);
  }

  reset(): void {
    if (this.touch) aim(this.touch, null);
    this.touch = null;
    this.taps = [];
  }

  private held(id: number | undefined): Touch | null {
    this.letGoOfHidden();
    return id === undefined || this.touch?.id === id ? this.touch : null;
  }

  private finish(touch: Touch, type: TouchKind, point: Vec2, isLifted = false): void {
    this.touch = null;
    const event = send(touch, type, point, isLifted);
    touch.unwatch();
    if (type !== 'touch-end' || touch.isPassed || !event) return;
    this.taps.push({ event, left: event.isMissed ? DRUMMING : SURPRISE });
  }
}

function send(touch: Touch, type: TouchKind, point: Vec2, isLifted = false): TouchEvent | null {
  const previous = touch.last;
  touch.last = point;
  if (!touch.target) return null;
  const event = new TouchEvent(type, touch.id, touch.target, point, touch.start, previous, isLifted);
  dispatch(event);
  return event;
}

function aim(touch: Touch, target: Node | null): void {
  touch.unwatch();
  touch.target = target;
  touch.unwatch = target?.whenDestroyed(() => inherit(touch, target)) ?? (() => {});
}

function inherit(touch: Touch, destroyed: Node): void {
  let heir = destroyed.parent;
  while (heir && !heir.isValid) heir = heir.parent;
  touch.inherited = true;
  aim(touch, heir);
}
