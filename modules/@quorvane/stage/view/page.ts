import { addFrameStep, Phase } from '../frame';
import { input } from '../input';
import { hurryTimers } from '../nodes/timers';
import { setPageParts, setTextMeasurer } from '../widgets';
import { canvasMeasurer } from './canvasMeasurer';
import { openTextField, openWebFrame } from './overlays';
import { SystemEvent, system } from './system';
import { view } from './view';

/** Connects the stage with its page: size, fonts, errors, and whether the player is looking. */
export function connectPage(): void {
  const { events } = system;
  setTextMeasurer(canvasMeasurer());
  setPageParts({ openTextField, openWebFrame });
  const probe = sizeProbe();
  const fit = (): void => {
    const { width, height, notch } = measure(probe);
    view.setFrame(width, height, window.devicePixelRatio, notch);
  };
  window.addEventListener('resize', fit);
  fit();
  // iPhones and iPads report some changes of the size too early, and others not at all.
  const observer = new ResizeObserver(() => {
    const { width, height, notch } = measure(probe);
    if (width !== view.frameSize.width || height !== view.frameSize.height || notch !== view.notch) fit();
  });
  observer.observe(probe);
  // Moving the window to a denser or less dense screen may cause no event.
  addFrameStep(Phase.Update, () => {
    if (window.devicePixelRatio !== view.pixelRatio) fit();
  });
  // Some iPhones leave the page where the keyboard has pushed it, and don't always tell that it has closed.
  const straighten = (): void => {
    if (document.activeElement === document.body) window.scrollTo(0, 0);
  };
  window.visualViewport?.addEventListener('resize', straighten);
  window.addEventListener('pointerup', straighten);

  document.addEventListener('visibilitychange', () => lookAway(document.hidden));
  window.addEventListener('online', () => events.emit(SystemEvent.ONLINE));
  window.addEventListener('error', ({ message, filename, lineno, colno, error }) => {
    events.emit(SystemEvent.ERROR, message, filename, lineno, colno, error, false);
  });
  window.addEventListener('unhandledrejection', (event) =>
    events.emit(SystemEvent.UNHANDLED_REJECTION, event),
  );
}

/** Tells the game that the player looks away, as when he locks the phone, or that he is back. */
export function lookAway(isAway: boolean): void {
  if (isAway) input.touchCancel();
  else hurryTimers();
  system.events.emit(isAway ? SystemEvent.HIDE : SystemEvent.SHOW);
}

/**
 * A hidden element as large as the canvas. It also measures the notch, which only CSS knows. A page that turns the
 * canvas sets `--notch`.
 */
function sizeProbe(): HTMLElement {
  const probe = document.createElement('div');
  probe.style.cssText =
    'position:fixed;inset:0;box-sizing:border-box;visibility:hidden;padding-left:var(--notch,max(env(safe-area-inset-left),env(safe-area-inset-right)))';
  document.body.append(probe);
  return probe;
}

/**
 * Returns the size of the canvas, not rounded, as that would blur the picture on screens with 1.25 or 2.625 pixels to a
 * unit. The notch is the wider of both sides: turning the phone by half a circle moves it to the other one, but causes no
 * event on the page.
 */
function measure(probe: HTMLElement): { width: number; height: number; notch: number } {
  const { width, height, paddingLeft } = getComputedStyle(probe);
  const pixels = (length: string): number => Number.parseFloat(length) || 0;
  return { width: pixels(width), height: pixels(height), notch: pixels(paddingLeft) };
}
