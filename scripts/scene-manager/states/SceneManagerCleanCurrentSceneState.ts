import { BaseState } from '#scripts/utils/state-machine/BaseState';
import { launchScene } from '../launchScene';
import type { SceneManagerContext } from '../SceneManagerContext';
import { EMPTY_SCENE, isBootScene } from '../SceneName';

/** Removes the old scene before the new one needs its memory. */
export class SceneManagerCleanCurrentSceneState extends BaseState<SceneManagerContext> {
  override async enter(): Promise<void> {
    if (!isBootScene(this.context.loadSceneOptions?.sceneName)) await launchScene(EMPTY_SCENE);
  }
}
