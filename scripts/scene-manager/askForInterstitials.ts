import type { ActionManager } from '@quorvane/playrig';
import { ACTIONS } from '../configs/constants/ActionConstants';
import { AdPlacements } from '../configs/constants/AdPlacements';
import type { ILoadSceneOptions } from './ILoadSceneOptions';

/**
 * Asks for an ad. The ad gate decides for each request whether the change of scene is a moment for one; the
 * change doesn't wait for it.
 */
export function askForInterstitials(actionManager: ActionManager, options: ILoadSceneOptions): void {
  const placement = { main: AdPlacements.Interstitial.SceneChanged };
  for (const data of [options.sceneName, options.isFirstLoad]) {
    void ask(actionManager, { placement, data });
  }
}

async function ask(actionManager: ActionManager, options: object): Promise<void> {
  try {
    await actionManager.run(ACTIONS.SHOW_INTERSTITIAL_AD, options);
  } catch (error) {
    console.warn('Cannot show an ad between scenes:', error);
  }
}
