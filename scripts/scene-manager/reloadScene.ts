import type { ActionManager } from '@quorvane/playrig';
import { director } from '@quorvane/stage';
import { SceneManagerActionsConstants } from './SceneManagerActionsConstants';
import type { SceneName } from './SceneName';

/** Creates the current scene anew, for changes that it only applies at the start. */
export const reloadScene = (actionManager: Pick<ActionManager, 'run'>): Promise<void> =>
  actionManager.run(SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE, {
    sceneName: director.scene?.name as SceneName | undefined,
  });
