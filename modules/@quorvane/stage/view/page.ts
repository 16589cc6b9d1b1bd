import { input } from '../input';
import { hurryTimers } from '../nodes/timers';
import { setPageParts, setTextMeasurer } from '../widgets';
import { canvasMeasurer } from './canvasMeasurer';
import { openTextField, openWebFrame } from './overlays';
import { SystemEvent, system } from './system';
import { view } from './view';

/**
 * Connects the stage with its page: size, fonts, errors, and whether the player is looking. Returns a
 * function that disconnects it.
 */
export function connectPage(): () => void {
  const ending = new AbortController();
  const { signal } = ending;
  const { events } = system;

  setTextMeasurer(canvasMeasurer());
  setPageParts({ openTextField, openWebFrame });
  const probe = sizeProbe();
  const fit = (): void =>
    view.setFrame(probe.offsetWidth, probe.offsetHeight, window.devicePixelRatio, notchOf(probe));
  window.addEventListener('resize', fit, { signal });
  fit();
  // iPhones and iPads report some changes of the size too early, and others not at all.
  const observer = new ResizeObserver(() => {
    const { frameSize, notch } = view;
    const { offsetWidth, offsetHeight } = probe;
    if (offsetWidth !== frameSize.width || offsetHeight !== frameSize.height || notchOf(probe) !== notch)
      fit();
  });
  observer.observe(probe);
  // Some iPhones leave the page where the keyboard has pushed it.
  const straighten = (): void => {
    if (document.activeElement === document.body) window.scrollTo(0, 0);
  };
  window.visualViewport?.addEventListener('resize', straighten, { signal });

  document.addEventListener('visibilitychange', () => lookAway(document.hidden), { signal });
  window.addEventListener('online', () => events.emit(SystemEvent.ONLINE), { signal });
  window.addEventListener(
    'error',
    ({ message, filename, lineno, colno, error }) => {
      events.emit(SystemEvent.ERROR, message, filename, lineno, colno, error, false);
    },
    { signal },
  );
  window.addEventListener(
    'unhandledrejection',
    (event) => events.emit(SystemEvent.UNHANDLED_REJECTION, event),
    { signal },
  );

  return () => {
    ending.abort();
    observer.disconnect();
    probe.remove();
    setTextMeasurer(null);
    setPageParts(null);
  };
}

/** Tells the game that the player looks away, as when he locks the phone, or that he is back. */
export function lookAway(isAway: boolean): void {
  if (isAway) input.touchCancel();
  else hurryTimers();
  system.events.emit(isAway ? SystemEvent.HIDE : SystemEvent.SHOW);
}

/** A hidden element as large as the canvas. It also measures the notch, which only CSS knows. */
function sizeProbe(): HTMLElement {
  const probe = document.createElement('div');
  probe.style.cssText =
    'position:fixed;inset:0;visibility:hidden;padding:0 env(safe-area-inset-right) 0 env(safe-area-inset-left)';
  document.body.append(probe);
  return probe;
}

/**
 * Uses the wider side for both: turning the phone by half a circle moves the notch to the other side, but
 * causes no event on the page.
 */
function notchOf(probe: HTMLElement): number {
  const { paddingLeft, paddingRight } = getComputedStyle(probe);
  return Math.max(Number.parseFloat(paddingLeft) || 0, Number.parseFloat(paddingRight) || 0);
}
