import { BaseState } from '#scripts/utils/state-machine/BaseState';
import { freezeScene, unfreezeScene } from '../freezeScene';
import type { SceneManagerContext } from '../SceneManagerContext';

/** The state between two changes, in which the player can use the scene. */
export class SceneManagerIdleState extends BaseState<SceneManagerContext> {
  override async enter(): Promise<void> {
    unfreezeScene();
  }

  override async exit(): Promise<void> {
    freezeScene();
  }
}
