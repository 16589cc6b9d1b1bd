import { director, globalEvents, picturesShown } from '@quorvane/stage';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { pause } from '#scripts/common/waits';
import type { FaderManagerController } from '#scripts/fader-manager/FaderManagerController';
import { SceneManagerContext } from './SceneManagerContext';

const { EVENT_LOADING_DATA_UPDATED } = SceneManagerContext;
/** Frames until a new scene has built itself, step by step, and been drawn once. */
const FRAMES = 6;
/** Milliseconds to wait for the scene's pictures. */
const TIMEOUT = 10_000;

/** Makes the curtain's bar follow the loading. A curtain that was left closed is already listening. */
export function showProgress({ events }: SceneManagerContext, fader: FaderManagerController): void {
  events.remove(EVENT_LOADING_DATA_UPDATED, fader.updateProgress, fader);
  events.on(EVENT_LOADING_DATA_UPDATED, fader.updateProgress, fader);
}

/** Uncovers the new scene once its pictures are there. */
export async function openCurtain({ events, faderManager }: SceneManagerContext): Promise<void> {
  if (!faderManager) return;
  // The bar runs to its end meanwhile, so that nothing has to wait for it afterwards.
  faderManager.updateProgress({ current: 1, target: 1 });
  await waitForPictures();
  globalEvents.emit(SceneEvents.FADE_OUT_START);
  await faderManager.fadeOut();
  faderManager.reset();
  events.remove(EVENT_LOADING_DATA_UPDATED, faderManager.updateProgress, faderManager);
}

/** Waits for the scene's pictures, which it requests when it is first drawn, behind the curtain. */
async function waitForPictures(): Promise<void> {
  for (let frame = 0; frame < FRAMES; frame++) {
    await new Promise<void>((resolve) => director.afterUpdate(resolve));
  }
  globalEvents.emit(SceneEvents.SCENE_BUILT);
  // On a slow connection, players would rather see the pictures appear one by one.
  await Promise.race([picturesShown(), pause(TIMEOUT)]);
}
