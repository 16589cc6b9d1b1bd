import { audio, connectPage, SystemEvent, startClock, system } from '@quorvane/stage';
import { type Renderer, startRenderer } from '@quorvane/stage/render';
import { feedInput } from './feedInput';
import { wasKilled } from './wasKilled';

/** The page's own colour, so that nothing flashes before the first scene. */
const BACKGROUND = '#2f2a78';

/** Gives the stage the whole window: its size, letters, fingers, sound and frames. */
export async function startStage(): Promise<Renderer> {
  const canvas = document.createElement('canvas');
  document.body.append(canvas);
  connectPage();
  const renderer = await startRenderer(canvas, { background: BACKGROUND, savesMemory: wasKilled() });
  if (import.meta.env.VITE_INSPECT) window.playClock?.watch(renderer);
  feedInput(canvas);
  letSoundThrough();
  startClock();
  return renderer;
}

/** Browsers allow sound only from within a gesture, which a mouse begins and a finger ends. */
function letSoundThrough(): void {
  let isAllowed = false;
  for (const gesture of ['mousedown', 'pointerup', 'keydown']) {
    window.addEventListener(gesture, () => {
      if (!isAllowed) audio.resume();
      isAllowed = true;
    });
  }
  system.events.on(SystemEvent.HIDE, () => audio.suspend());
  system.events.on(SystemEvent.SHOW, () => isAllowed && audio.resume());
}
