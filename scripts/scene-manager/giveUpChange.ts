import { director, reportError } from '@quorvane/stage';
import { ACTIONS } from '../configs/constants/ActionConstants';
import type { StateMachineController } from '../utils/state-machine/StateMachineController';
import { lowerCurtain } from './curtain';
import type { SceneManagerContext } from './SceneManagerContext';
import { EMPTY_SCENE, isBootScene } from './SceneName';

/** A change that failed must not leave the player behind the curtain, nor keep later changes waiting. */
export async function giveUpChange(
  context: SceneManagerContext,
  stateMachine: StateMachineController<SceneManagerContext>,
): Promise<void> {
  try {
    await stateMachine.recover();
    if (isStranded(context)) await offerRestart(context);
    else await lowerCurtain(context);
  } catch (error) {
    reportError(error);
  }
}

/** The old scene is gone or was never meant to be seen, and no new one has come. */
function isStranded({ loadedScene }: SceneManagerContext): boolean {
  const name = director.scene?.name;
  return !loadedScene && (name === EMPTY_SCENE || isBootScene(name));
}

/** Closing this window starts the game anew. */
async function offerRestart({ actionManager, loadSceneOptions, sdks }: SceneManagerContext): Promise<void> {
  // The platform's own loading screen would lie over the window.
  if (loadSceneOptions?.isFirstLoad) await sdks.platform.completeLoading();
  await actionManager.run(ACTIONS.SHOW_CONNECTION_ERROR_WINDOW);
}
