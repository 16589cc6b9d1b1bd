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
  const probe = notchProbe();
  const fit = (): void =>
    view.setFrame(window.innerWidth, window.innerHeight, window.devicePixelRatio, notchOf(probe));
  window.addEventListener('resize', fit, { signal });
  fit();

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

/** Only CSS knows the notch, so a hidden element measures it. */
function notchProbe(): HTMLElement {
  const probe = document.createElement('div');
  probe.style.cssText =
    'position:fixed;visibility:hidden;padding:0 env(safe-area-inset-right) 0 env(safe-area-inset-left)';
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
