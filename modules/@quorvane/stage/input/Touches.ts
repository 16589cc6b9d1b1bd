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
  /** Null while no node gets this touch; the finger still blocks others. */
  target: Node | null;
  /** The pressed node was destroyed, so its ancestors get the rest, wherever the finger is lifted. */
  inherited: boolean;
  /** Whether the touch was passed to another node, such as a list that scrolls. */
  isPassed: boolean;
  /** Removes the callback for the target's destruction. */
  unwatch: () => void;
}

interface Tap {
  event: TouchEvent;
  /** Seconds since the tap. */
  age: number;
  /** The age up to which another tap there may still be meant for the same thing. */
  limit: number;
}

/** Seconds after a tap until the player has noticed what has come up under the finger. */
const REACTION_TIME = 0.8;
/** The same for players who tap something else meanwhile, such as the next item to sell. */
const PRACTISED_REACTION_TIME = 0.5;
/** Seconds between taps. A player who taps faster than this still hasn't looked. */
const RAPID_TAP_INTERVAL = 0.35;

/** Handles one finger at a time. The pressed node gets the finger's events until it is lifted. */
export class Touches {
  private touch: Touch | null = null;
  private taps: Tap[] = [];

  /** The node that gets the current touch. */
  get pressed(): Node | null {
    return this.touch?.target ?? null;
  }

  start(id: number, x: number, y: number): void {
    // The page has missed the end of the last touch, which would block all others.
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
    if (root) setTarget(touch, nodeAt(root, point, TOUCH_KINDS) ?? canvasOf(root));
    send(touch, 'touch-start', point);
  }

  move(id: number, x: number, y: number): void {
    const touch = this.touchOf(id);
    if (touch) send(touch, 'touch-move', vec2(x, y));
  }

  end(id: number, x: number, y: number): void {
    const touch = this.touchOf(id);
    if (!touch) return;
    const point = vec2(x, y);
    const inside = touch.inherited || (touch.target !== null && isInside(touch.target, point));
    this.finish(touch, inside ? 'touch-end' : 'touch-cancel', point, true);
  }

  /** Cancels the current touch; with an id, only if that finger makes it. */
  cancel(id?: number): void {
    const touch = this.touchOf(id);
    if (touch) this.finish(touch, 'touch-cancel', touch.last);
  }

  /** Passes the touch on to `node`. The pressed node and those between the two get a cancel. */
  passTo(node: Node): void {
    const touch = this.touch;
    const pressed = touch?.target;
    if (!pressed || pressed === node) return;
    const event = new TouchEvent('touch-cancel', touch.id, pressed, touch.last, touch.start, touch.last);
    setTarget(touch, node);
    touch.isPassed = true;
    for (let at: Node | null = pressed; at && !node.isChildOf(at); at = at.parent) {
      event.currentTarget = at;
      at.emit(event.type, event);
    }
  }

  /** Sends a cancel to a pressed node that was hidden or paused, so that it doesn't hold on to the touch. */
  cancelHidden(): void {
    const touch = this.touch;
    if (!touch?.target || (touch.target.isLive && !touch.target.inputPaused)) return;
    send(touch, 'touch-cancel', touch.last);
    setTarget(touch, null);
  }

  /** Whether the last tap in a matching place was only a moment ago and meant for something else than `node`. */
  isAccidental(node: Node, isThere: (place: Vec2) => boolean): boolean {
    const last = this.taps.findLast(({ event }) => isThere(event.location))?.event;
    if (!last) return false;
    return last.isAccidental || !last.target.isChildOf(node);
  }

  /** Lets time pass, after which taps are forgotten. */
  ageTaps(seconds: number): void {
    if (this.taps.length === 0) return;
    for (const tap of this.taps) tap.age += seconds;
    this.taps = this.taps.filter(({ age, limit }) => age < limit);
  }

  reset(): void {
    if (this.touch) setTarget(this.touch, null);
    this.touch = null;
    this.taps = [];
  }

  /** Returns the current touch if this finger makes it; without an id, whichever finger does. */
  private touchOf(id: number | undefined): Touch | null {
    // The pressed node may have been hidden since the last frame.
    this.cancelHidden();
    return id === undefined || this.touch?.id === id ? this.touch : null;
  }

  private finish(touch: Touch, type: TouchKind, point: Vec2, isLifted = false): void {
    this.touch = null;
    const event = send(touch, type, point, isLifted);
    touch.unwatch();
    if (type !== 'touch-end' || touch.isPassed || !event) return;
    const { isAccidental } = event;
    if (!isAccidental) for (const tap of this.taps) tap.limit = Math.min(tap.limit, PRACTISED_REACTION_TIME);
    this.taps.push({ event, age: 0, limit: isAccidental ? RAPID_TAP_INTERVAL : REACTION_TIME });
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

function setTarget(touch: Touch, target: Node | null): void {
  touch.unwatch();
  touch.target = target;
  touch.unwatch = target?.whenDestroyed(() => inherit(touch, target)) ?? (() => {});
}

function inherit(touch: Touch, destroyed: Node): void {
  let ancestor = destroyed.parent;
  while (ancestor && !ancestor.isValid) ancestor = ancestor.parent;
  touch.inherited = true;
  setTarget(touch, ancestor);
}
