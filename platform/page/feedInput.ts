import { input, type MouseButton, PointerEvent as StageEvent, type Vec2, view } from '@quorvane/stage';

/** Maps the names that browsers and phones use for keys to those that the game knows. */
const KEYS: Readonly<Record<string, string>> = { BrowserBack: 'back', GoBack: 'back' };

/** Pixels of the page by which a finger may slip during a tap. */
const WOBBLE = 8;
/** The same for the mouse. It is steadier, and its drags would begin noticeably late. */
const MOUSE_WOBBLE = 4;
/** Pixels from the left and right edge up to which the hand that holds the phone may touch the page. */
const GRIP = 20;
/** Milliseconds within which the release of a mouse button is reported. */
const RELEASE_DELAY = 100;
/** Milliseconds within which browsers repeat a pointer event as a mouse event, also after a long touch. */
const REPEAT_DELAY = 1000;

const MOUSE_EVENTS = [
  ['pointerdown', 'mousedown'],
  ['pointermove', 'mousemove'],
  ['pointerup', 'mouseup'],
] as const;

/** A finger or the mouse that presses the canvas, as far as the browser tells. */
interface Press {
  start: PointerEvent;
  hasMoved: boolean;
  /** When the mouse first moved without a button. */
  emptySince?: number;
}

/** Passes touches, mouse and keys on to the stage. */
export function feedInput(canvas: HTMLCanvasElement): void {
  const presses = new Map<number, Press>();

  function on<K extends keyof HTMLElementEventMap>(
    kind: K,
    listener: (event: HTMLElementEventMap[K]) => void,
  ): void {
    canvas.addEventListener(kind, listener, { passive: false });
  }

  /** Leaves a finger or the mouse where it went down until it has clearly moved. */
  function steadied(event: PointerEvent): PointerEvent {
    const press = presses.get(event.pointerId);
    if (!press || press.hasMoved) return event;
    const { start } = press;
    const slip = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY);
    press.hasMoved = slip > (isMouse(start) ? MOUSE_WOBBLE : WOBBLE);
    return press.hasMoved ? event : start;
  }

  /** Whether a mouse button is down. Macs may deny it a moment before they report the release. */
  function isHeld({ buttons, pointerId, timeStamp }: PointerEvent): boolean {
    const press = presses.get(pointerId);
    if (buttons !== 0 || !press) return buttons !== 0;
    press.emptySince ??= timeStamp;
    return timeStamp - press.emptySince < RELEASE_DELAY;
  }

  function drop(finger: number): void {
    presses.delete(finger);
    input.touchCancel(finger);
  }

  let isAwaitingBack = false;
  /** Android tells of its back gesture only this way, and only once. Without it, the gesture leaves the page. */
  function awaitBack(): void {
    if (isAwaitingBack || !('CloseWatcher' in window)) return;
    isAwaitingBack = true;
    new CloseWatcher().onclose = () => {
      isAwaitingBack = false;
      // If there was nothing to close, a second gesture leaves the page.
      if (input.keyDown('back')) awaitBack();
    };
  }
  awaitBack();

  on('pointerdown', (event) => {
    const { x, y } = worldPoint(event);
    // The stage also needs the rest of the movement, even beyond the window's edge. Browsers refuse this for events
    // that are made from mouse events below.
    if (event.isTrusted) canvas.setPointerCapture(event.pointerId);
    // The stage follows one finger at a time, and these would keep all others and the mouse from playing.
    for (const [id, { start }] of presses) if (isAtEdge(start) || isOver(start, event)) drop(id);
    presses.set(event.pointerId, { start: event, hasMoved: false });
    if (isMouse(event)) input.mouseDown(x, y, buttonOf(event));
    else input.touchStart(event.pointerId, x, y);
  });
  on('pointermove', (event) => {
    const { x, y } = worldPoint(steadied(event));
    if (isMouse(event)) input.mouseMove(x, y, isHeld(event));
    else input.touchMove(event.pointerId, x, y);
  });
  on('pointerup', (event) => {
    // Not at the start of a touch: the gesture itself begins as one, and could never leave the page.
    awaitBack();
    const { x, y } = worldPoint(steadied(event));
    presses.delete(event.pointerId);
    if (isMouse(event)) input.mouseUp(x, y, buttonOf(event));
    else input.touchEnd(event.pointerId, x, y);
  });
  on('pointercancel', ({ pointerId }) => drop(pointerId));
  on('pointerleave', (event) => {
    if (isMouse(event)) input.pointerLeft();
  });
  // When an iPad has taken a finger away from the page, it goes on to report the mouse only by mouse events.
  let pointedAt = 0;
  for (const [kind, repeated] of MOUSE_EVENTS) {
    const note = ({ isTrusted, timeStamp }: PointerEvent): void => {
      if (isTrusted) pointedAt = timeStamp;
    };
    // Also outside the canvas: if a tap hits something that disappears, the canvas gets its mouse event.
    document.addEventListener(kind, note, { capture: true });
    on(repeated, (event) => {
      if (event.timeStamp - pointedAt > REPEAT_DELAY) canvas.dispatchEvent(new PointerEvent(kind, event));
    });
  }
  on('wheel', (event) => {
    event.preventDefault();
    const { x, y } = worldPoint(event);
    input.mouseWheel(x, y, event.deltaX, event.deltaY);
  });
  on('contextmenu', prevent);
  // On Macs, Safari would enlarge the page, and nothing could move it.
  canvas.addEventListener('gesturestart', prevent);
  // Otherwise apps that show the page take a drag for their own gesture, and close it, and iPads take quick taps
  // of their pencil for handwriting.
  on('touchmove', prevent);
  // Otherwise a simulated click would follow, and could press a button of an HTML dialog that the touch has
  // just opened.
  on('touchend', prevent);
  // Otherwise the canvas would take the focus from a text field that the press has just opened.
  on('mousedown', prevent);

  window.addEventListener('keydown', (event) => {
    if (input.keyDown(KEYS[event.key] ?? event.key)) event.preventDefault();
  });
  input.events.on(StageEvent.CURSOR_CHANGED, (shape: string) => {
    canvas.style.cursor = shape;
  });
}

/** Browsers warn about events that can't be prevented any more. */
function prevent(event: Event): void {
  if (event.cancelable) event.preventDefault();
}

/** Whether the game lies on its side, as `index.html` lays it in a browser that stays upright. */
export function isOnSide(): boolean {
  const { width, height } = view.frameSize;
  // Not the window's inner size: an open keyboard makes it lower than wide on iPhones, where the page keeps its size.
  const { clientWidth, clientHeight } = document.documentElement;
  return width > height && clientWidth < clientHeight;
}

/** Returns where on the canvas an event is. */
function placeOf({ clientX, clientY }: MouseEvent): Vec2 {
  return isOnSide() ? { x: clientY, y: view.frameSize.height - clientX } : { x: clientX, y: clientY };
}

/** Converts the canvas's coordinates, with y down, to the stage's, with y up. */
function worldPoint(event: MouseEvent): Vec2 {
  const { frameSize, pixelRatio, scaleX, scaleY } = view;
  const { x, y } = placeOf(event);
  return { x: (x * pixelRatio) / scaleX, y: ((frameSize.height - y) * pixelRatio) / scaleY };
}

function isAtEdge(event: MouseEvent): boolean {
  const { x } = placeOf(event);
  return Math.min(x, view.frameSize.width - x) < GRIP;
}

/**
 * Some phones never tell that a finger was lifted. But no other is down when a primary one, the first on the glass,
 * arrives, and nobody uses fingers and mouse at once.
 */
function isOver(touch: PointerEvent, next: PointerEvent): boolean {
  return isMouse(next) || (next.isPrimary && next.pointerType === touch.pointerType);
}

/** Events that are made from mouse events have no type. */
function isMouse({ pointerType }: PointerEvent): boolean {
  return pointerType !== 'touch' && pointerType !== 'pen';
}

/** Extra buttons such as "back" count as the middle one, which does nothing. */
function buttonOf({ button }: MouseEvent): MouseButton {
  return button === 0 || button === 2 ? button : 1;
}
