import { audio, connectPage, countArriving, SystemEvent, startClock, system, viewer } from '@quorvane/stage';
import { type Renderer, startRenderer } from '@quorvane/stage/render';
import { feedInput } from './feedInput';
import { wasKilled } from './lowMemory';

/** The page's own colour, so that nothing flashes before the first scene. */
const BACKGROUND = '#2f2a78';

declare global {
  interface Window {
    /** On test pages: the stage's own viewer, or the values that it is to begin with. */
    viewer?: typeof viewer;
    countArriving?: typeof countArriving;
  }
}

/** Starts the stage in the whole window and connects input, sound and frames. */
export async function startStage(): Promise<Renderer> {
  if (import.meta.env.VITE_INSPECT)
    Object.assign(window, { viewer: Object.assign(viewer, window.viewer), countArriving });
  const canvas = document.createElement('canvas');
  document.body.append(canvas);
  connectPage();
  const renderer = await startRenderer(canvas, { background: BACKGROUND, savesMemory: wasKilled() });
  feedInput(canvas);
  unlockAudio();
  startClock();
  return renderer;
}

/** Browsers allow sound only from within a gesture: a mouse or key press, or the release of a finger. */
function unlockAudio(): void {
  let isAllowed = false;
  for (const gesture of ['mousedown', 'pointerup', 'touchend', 'keydown']) {
    window.addEventListener(gesture, () => {
      // Needed later, too, as a call or an alarm stops the sound without notice.
      audio.resume();
      isAllowed = true;
    });
  }
  system.events.on(SystemEvent.HIDE, () => audio.suspend());
  system.events.on(SystemEvent.SHOW, () => isAllowed && audio.resume());
}
