import { input, type MouseButton, PointerEvent as StageEvent, type Vec2, view } from '@quorvane/stage';

/** Maps the names that browsers and phones use for keys to those that the game knows. */
const KEYS: Readonly<Record<string, string>> = { BrowserBack: 'back', GoBack: 'back' };

/** Pixels of the page by which a finger may slip during a tap. */
const WOBBLE = 8;
/** Pixels from the left and right edge up to which the hand that holds the phone may touch the page. */
const GRIP = 20;

/** Passes touches, mouse and keys on to the stage. Returns a function that ends this. */
export function feedInput(canvas: HTMLCanvasElement): () => void {
  const ending = new AbortController();
  const { signal } = ending;
  /** The fingers on the canvas, as far as the browser tells. */
  const fingers = new Map<number, { start: PointerEvent; hasMoved: boolean }>();

  function on<K extends keyof HTMLElementEventMap>(
    kind: K,
    listener: (event: HTMLElementEventMap[K]) => void,
  ): void {
    canvas.addEventListener(kind, listener, { signal, passive: false });
  }

  /** Leaves a finger where it went down until it has clearly moved. */
  function steadied(event: PointerEvent): PointerEvent {
    const finger = fingers.get(event.pointerId);
    if (!finger || finger.hasMoved) return event;
    const { start } = finger;
    finger.hasMoved = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) > WOBBLE;
    return finger.hasMoved ? event : start;
  }

  function drop(finger: number): void {
    fingers.delete(finger);
    input.touchCancel(finger);
  }

  let isAwaitingBack = false;
  /** Android tells of its back gesture only this way, and only once. Without it, the gesture leaves the page. */
  function awaitBack(): void {
    if (isAwaitingBack || !('CloseWatcher' in window)) return;
    isAwaitingBack = true;
    new CloseWatcher({ signal }).onclose = () => {
      isAwaitingBack = false;
      // If there was nothing to close, a second gesture leaves the page.
      if (input.keyDown('back')) awaitBack();
    };
  }
  awaitBack();

  on('pointerdown', (event) => {
    const { x, y } = worldPoint(event);
    // The stage also needs the rest of the movement, even beyond the window's edge.
    canvas.setPointerCapture(event.pointerId);
    if (isMouse(event)) input.mouseDown(x, y, buttonOf(event));
    else {
      // The stage follows one finger at a time, and these would keep all others from playing.
      for (const [id, { start }] of fingers) if (isAtEdge(start) || isOver(start, event)) drop(id);
      fingers.set(event.pointerId, { start: event, hasMoved: false });
      input.touchStart(event.pointerId, x, y);
    }
  });
  on('pointermove', (event) => {
    const { x, y } = worldPoint(steadied(event));
    if (isMouse(event)) input.mouseMove(x, y, event.buttons !== 0);
    else input.touchMove(event.pointerId, x, y);
  });
  on('pointerup', (event) => {
    // Not at the start of a touch: the gesture itself begins as one, and could never leave the page.
    awaitBack();
    const { x, y } = worldPoint(steadied(event));
    fingers.delete(event.pointerId);
    if (isMouse(event)) input.mouseUp(x, y, buttonOf(event));
    else input.touchEnd(event.pointerId, x, y);
  });
  on('pointercancel', ({ pointerId }) => drop(pointerId));
  on('pointerleave', (event) => {
    if (isMouse(event)) input.pointerLeft();
  });
  on('wheel', (event) => {
    event.preventDefault();
    const { x, y } = worldPoint(event);
    input.mouseWheel(x, y, event.deltaX, event.deltaY);
  });
  on('contextmenu', (event) => event.preventDefault());
  // Otherwise a simulated click would follow, and could press a button of an HTML dialog that the touch has
  // just opened.
  on('touchend', (event) => {
    if (event.cancelable) event.preventDefault();
  });
  // Otherwise the canvas would take the focus from a text field that the press has just opened.
  on('mousedown', (event) => event.preventDefault());

  const press = (event: KeyboardEvent): void => {
    if (input.keyDown(KEYS[event.key] ?? event.key)) event.preventDefault();
  };
  window.addEventListener('keydown', press, { signal });
  const showCursor = (shape: string): void => {
    canvas.style.cursor = shape;
  };
  input.events.on(StageEvent.CURSOR_CHANGED, showCursor, canvas);

  return () => {
    ending.abort();
    input.events.offOwner(canvas);
  };
}

/** Converts the page's coordinates, with y down, to the stage's, with y up. */
function worldPoint({ clientX, clientY }: MouseEvent): Vec2 {
  const { frameSize, pixelRatio, scaleX, scaleY } = view;
  return { x: (clientX * pixelRatio) / scaleX, y: ((frameSize.height - clientY) * pixelRatio) / scaleY };
}

function isAtEdge({ clientX }: MouseEvent): boolean {
  return Math.min(clientX, view.frameSize.width - clientX) < GRIP;
}

/** Some phones never tell that a finger was lifted. A primary one is the first on the glass. */
function isOver(touch: PointerEvent, next: PointerEvent): boolean {
  return next.isPrimary && next.pointerType === touch.pointerType;
}

function isMouse({ pointerType }: PointerEvent): boolean {
  return pointerType === 'mouse';
}

/** Returns 0, as for the left button, also for extra ones such as "back". */
function buttonOf({ button }: MouseEvent): MouseButton {
  return button === 1 || button === 2 ? button : 0;
}
