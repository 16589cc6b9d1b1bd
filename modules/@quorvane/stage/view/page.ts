import { input } from '../input';
import { setPageParts, setTextMeasurer } from '../widgets';
import { canvasMeasurer } from './canvasMeasurer';
import { openTextField, openWebFrame } from './overlays';
import { SystemEvent, system } from './system';
import { view } from './view';

/**
 * Connects the layer with the page it runs on: its size, letters, faults, and whether the player
 * looks at it. Returns what takes everything back.
 */
export function connectPage(): () => void {
  const ending = new AbortController();
  const { signal } = ending;
  const { events } = system;

  setTextMeasurer(canvasMeasurer());
  setPageParts({ openTextField, openWebFrame });
  const fit = (): void => view.setFrame(window.innerWidth, window.innerHeight, window.devicePixelRatio);
  window.addEventListener('resize', fit, { signal });
  fit();

  document.addEventListener(
    'visibilitychange',
    () => {
      if (document.hidden) input.touchCancel();
      events.emit(document.hidden ? SystemEvent.HIDE : SystemEvent.SHOW);
    },
    { signal },
  );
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
    setTextMeasurer(null);
    setPageParts(null);
  };
}
