import type { ActionManager } from '@quorvane/playrig';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { AdPlacements } from '#scripts/configs/constants/AdPlacements';
import type { ILoadSceneOptions } from './ILoadSceneOptions';

/**
 * Requests an ad by the scene's name and another by `isFirstLoad`, as the conditions for ads check one value
 * each. The scene change doesn't wait for them.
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
