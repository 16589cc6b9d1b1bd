import { director, reportError } from '@quorvane/stage';
import type { StateMachineController } from '#scripts/utils/state-machine/StateMachineController';
import { openCurtain } from './curtain';
import type { SceneManagerContext } from './SceneManagerContext';
import { EMPTY_SCENE, isBootScene } from './SceneName';
import { showConnectionError } from './showConnectionError';

/**
 * Cleans up after a failed change, so that the player isn't left behind the curtain and later changes needn't
 * wait.
 */
export async function abortSceneChange(
  context: SceneManagerContext,
  stateMachine: StateMachineController<SceneManagerContext>,
): Promise<void> {
  try {
    await stateMachine.recover();
    if (hasNoScene(context)) await showConnectionError(context.actionManager, context.sdks);
    else await openCurtain(context);
  } catch (error) {
    reportError(error);
  }
}

/**
 * Whether the player has no scene to be in: the old one is gone or only started the game, and no new one was
 * loaded.
 */
function hasNoScene({ loadedScene }: SceneManagerContext): boolean {
  const name = director.scene?.name;
  return !loadedScene && (name === EMPTY_SCENE || isBootScene(name));
}
