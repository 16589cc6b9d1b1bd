import { director, globalEvents, picturesShown } from '@quorvane/stage';
import { SceneEvents } from '../common/SceneEvents';
import type { FaderManagerController } from '../fader-manager/FaderManagerController';
import { SceneManagerContext } from './SceneManagerContext';

const { EVENT_LOADING_DATA_UPDATED } = SceneManagerContext;
/** Until a new scene has put itself together, step by step, and been drawn once. */
const FRAMES = 6;
/** Milliseconds. */
const PATIENCE = 10_000;

/** Lets the curtain's bar follow the loading. A curtain that was left up is listening already. */
export function showProgress({ events }: SceneManagerContext, fader: FaderManagerController): void {
  events.remove(EVENT_LOADING_DATA_UPDATED, fader.updateProgress, fader);
  events.on(EVENT_LOADING_DATA_UPDATED, fader.updateProgress, fader);
}

export async function lowerCurtain({ events, faderManager }: SceneManagerContext): Promise<void> {
  if (!faderManager) return;
  // The bar runs to its end meanwhile, and nobody waits for it afterwards.
  faderManager.updateProgress({ current: 1, target: 1 });
  await scenePainted();
  globalEvents.emit(SceneEvents.FADE_OUT_START);
  await faderManager.fadeOut();
  faderManager.reset();
  events.remove(EVENT_LOADING_DATA_UPDATED, faderManager.updateProgress, faderManager);
}

/** The scene asks for its pictures when it is first drawn, which happens behind the curtain. */
async function scenePainted(): Promise<void> {
  for (let frame = 0; frame < FRAMES; frame++) {
    await new Promise<void>((resolve) => director.afterUpdate(resolve));
  }
  globalEvents.emit(SceneEvents.SCENE_BUILT);
  // On a bad line the player rather sees the pictures come one by one.
  await Promise.race([picturesShown(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
}
