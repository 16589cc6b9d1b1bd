import { input, type MouseButton, PointerEvent as StageEvent, type Vec2, view } from '@quorvane/stage';

/** What browsers and phones call the keys that the game knows. */
const KEYS: Readonly<Record<string, string>> = { BrowserBack: 'back', GoBack: 'back' };

/** Hands fingers, mouse and keys to the stage; returns what ends it. */
export function feedInput(canvas: HTMLCanvasElement): () => void {
  const ending = new AbortController();
  const { signal } = ending;

  function on<K extends keyof HTMLElementEventMap>(
    kind: K,
    hear: (event: HTMLElementEventMap[K]) => void,
  ): void {
    canvas.addEventListener(kind, hear, { signal, passive: false });
  }

  on('pointerdown', (event) => {
    const { x, y } = worldPoint(event);
    // The rest of its way is wanted, too, also beyond the window's edge.
    canvas.setPointerCapture(event.pointerId);
    if (isMouse(event)) input.mouseDown(x, y, buttonOf(event));
    else input.touchStart(event.pointerId, x, y);
  });
  on('pointermove', (event) => {
    const { x, y } = worldPoint(event);
    if (isMouse(event)) input.mouseMove(x, y, event.buttons !== 0);
    else input.touchMove(event.pointerId, x, y);
  });
  on('pointerup', (event) => {
    const { x, y } = worldPoint(event);
    if (isMouse(event)) input.mouseUp(x, y, buttonOf(event));
    else input.touchEnd(event.pointerId, x, y);
  });
  on('pointercancel', (event) => {
    if (!isMouse(event)) input.touchCancel(event.pointerId);
  });
  on('pointerleave', (event) => {
    if (isMouse(event)) input.pointerLeft();
  });
  on('wheel', (event) => {
    event.preventDefault();
    const { x, y } = worldPoint(event);
    input.mouseWheel(x, y, event.deltaX, event.deltaY);
  });
  on('contextmenu', (event) => event.preventDefault());
  // A made-up mouse click would follow, and answer a card of the phone that the touch has just opened there.
  on('touchend', (event) => {
    if (event.cancelable) event.preventDefault();
  });
  // It would take the focus from a text field just opened.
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

/** From the page's units with y down to the stage's with y up. */
function worldPoint({ clientX, clientY }: MouseEvent): Vec2 {
  const { frameSize, pixelRatio, scaleX, scaleY } = view;
  return { x: (clientX * pixelRatio) / scaleX, y: ((frameSize.height - clientY) * pixelRatio) / scaleY };
}

function isMouse({ pointerType }: PointerEvent): boolean {
  return pointerType === 'mouse';
}

function buttonOf({ button }: MouseEvent): MouseButton {
  return button === 1 || button === 2 ? button : 0;
}
