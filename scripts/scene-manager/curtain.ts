import type { FaderManagerController } from '../fader-manager/FaderManagerController';
import { SceneManagerContext } from './SceneManagerContext';

const { EVENT_LOADING_DATA_UPDATED } = SceneManagerContext;

/** Lets the curtain's bar follow the loading. A curtain that was left up is listening already. */
export function showProgress({ events }: SceneManagerContext, fader: FaderManagerController): void {
  events.remove(EVENT_LOADING_DATA_UPDATED, fader.updateProgress, fader);
  events.on(EVENT_LOADING_DATA_UPDATED, fader.updateProgress, fader);
}

export async function lowerCurtain({ events, faderManager }: SceneManagerContext): Promise<void> {
  if (!faderManager) return;
  await faderManager.fadeOut();
  faderManager.reset();
  events.remove(EVENT_LOADING_DATA_UPDATED, faderManager.updateProgress, faderManager);
}
