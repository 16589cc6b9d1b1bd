import { director, reportError } from '@quorvane/stage';
import type { StateMachineController } from '../utils/state-machine/StateMachineController';
import { lowerCurtain } from './curtain';
import type { SceneManagerContext } from './SceneManagerContext';
import { EMPTY_SCENE, isBootScene } from './SceneName';
import { showConnectionError } from './showConnectionError';

/** A change that failed must not leave the player behind the curtain, nor keep later changes waiting. */
export async function giveUpChange(
  context: SceneManagerContext,
  stateMachine: StateMachineController<SceneManagerContext>,
): Promise<void> {
  try {
    await stateMachine.recover();
    if (isStranded(context)) await showConnectionError(context.actionManager, context.sdks);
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
