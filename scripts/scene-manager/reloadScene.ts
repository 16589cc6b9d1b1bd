import type { ActionManager } from '@quorvane/playrig';
import { director } from '@quorvane/stage';
import { SceneManagerActionsConstants } from './SceneManagerActionsConstants';
import type { SceneName } from './SceneName';

/** For changes that a scene applies only when it is created. */
export const reloadScene = (actionManager: Pick<ActionManager, 'run'>): Promise<void> =>
  actionManager.run(SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE, {
    sceneName: director.scene?.name as SceneName | undefined,
  });
