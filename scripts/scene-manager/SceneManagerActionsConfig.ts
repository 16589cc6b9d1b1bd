import { DI } from '@quorvane/corebits';
import { SceneManagerChangeSceneAction } from './actions/SceneManagerChangeSceneAction';
import { SceneManagerActionsConstants } from './SceneManagerActionsConstants';

const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;

/** The scene manager's part of the game's table of actions. */
export const SceneManagerActionsConfig = {
  [SCENE_MANAGER_CHANGE_SCENE]: DI.instance(SceneManagerChangeSceneAction, {
    sceneManager: DI.cfg('SceneManager'),
  }),
};
