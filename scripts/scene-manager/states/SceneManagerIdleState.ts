import { BaseState } from '../../utils/state-machine/BaseState';
import { closeStage, openStage } from '../closeStage';
import type { SceneManagerContext } from '../SceneManagerContext';

/** Between two changes the scene is the player's. */
export class SceneManagerIdleState extends BaseState<SceneManagerContext> {
  override async enter(): Promise<void> {
    openStage();
  }

  override async exit(): Promise<void> {
    closeStage();
  }
}
