import { TOUCH_KINDS } from '../events/NodeEvent';
import { addFrameStep, onReset, Phase } from '../frame';
import { type Vec2, vec2 } from '../geometry';
import type { Node } from '../nodes';
import { running } from '../nodes/running';
import { nodeAt } from './hitTest';
import { KEY_DOWN, KeyEvent, keys } from './keys';
import { type CursorShape, Mouse } from './Mouse';
import type { MouseButton } from './MouseEvent';
import { Touches } from './Touches';

/** The left mouse button acts like a finger with this id. */
const MOUSE_TOUCH = -1;

const touches = new Touches();
const mouse = new Mouse();

/** Receives fingers, mouse and keys from the page and from tests. All points are in world coordinates. */
export const input = {
  /** Events about the mouse itself, see `PointerEvent`. */
  events: mouse.events,

  get cursor(): CursorShape {
    return mouse.cursor;
  },
  set cursor(shape: CursorShape) {
    mouse.cursor = shape;
  },

  touchStart: (id: number, x: number, y: number): void => touches.start(id, x, y),
  touchMove: (id: number, x: number, y: number): void => touches.move(id, x, y),
  touchEnd: (id: number, x: number, y: number): void => touches.end(id, x, y),
  /** Without an id, cancels whichever finger is down, as when the page is hidden. */
  touchCancel: (id?: number): void => touches.cancel(id),
  /** The node that gets the current touch, if any. */
  get pressed(): Node | null {
    return touches.pressed;
  },
  /** Whether the last tap in a matching place was only a moment ago and meant for something else than `node`. */
  isAccidental: (node: Node, isThere: (place: Vec2) => boolean): boolean =>
    touches.isAccidental(node, isThere),
  /** Returns the topmost node that takes touches at this point. Where there is none, "Canvas" gets them. */
  nodeAt(x: number, y: number): Node | null {
    return running.scene ? nodeAt(running.scene, vec2(x, y), TOUCH_KINDS) : null;
  },
  /** Passes the touch on to another node, such as a list that scrolls. The pressed node gets a cancel. */
  passTouchTo: (node: Node): void => touches.passTo(node),

  // The mouse event always comes before the touch that it causes. `MouseDragHandler` relies on this to keep
  // the touch from counting as a second stroke.
  mouseDown(x: number, y: number, button: MouseButton = 0): void {
    mouse.down(vec2(x, y), button);
    if (button === 0) touches.start(MOUSE_TOUCH, x, y);
  },
  mouseUp(x: number, y: number, button: MouseButton = 0): void {
    mouse.up(vec2(x, y), button);
    // If several buttons are down, the page only reports the release of the last one, whichever it is.
    touches.end(MOUSE_TOUCH, x, y);
  },
  /** `isButtonDown` reveals a button that was pressed or released outside the page. */
  mouseMove(x: number, y: number, isButtonDown?: boolean): void {
    mouse.move(vec2(x, y), isButtonDown);
    if (isButtonDown === false) touches.cancel(MOUSE_TOUCH);
    else touches.move(MOUSE_TOUCH, x, y);
  },
  mouseWheel(x: number, y: number, scrollX: number, scrollY: number): void {
    mouse.wheel(vec2(x, y), scrollX, scrollY);
  },
  pointerLeft: (): void => mouse.leaveSurface(),

  /** Returns whether a listener has used the key. Then the browser must not act on it, too. */
  keyDown(code: string): boolean {
    const event = new KeyEvent(code.toLowerCase());
    keys.emit(KEY_DOWN, event);
    return event.isStopped;
  },
};

addFrameStep(Phase.Update, (seconds) => touches.ageTaps(seconds));
// Layouts run in paused frames, too, and so must this.
addFrameStep(Phase.Layouts, () => touches.cancelHidden());
onReset(() => {
  touches.reset();
  mouse.reset();
});
