import { BaseState } from '../../utils/state-machine/BaseState';
import { closeStage, openStage } from '../closeStage';
import type { SceneManagerContext } from '../SceneManagerContext';

/** The state between two changes, in which the player can use the scene. */
export class SceneManagerIdleState extends BaseState<SceneManagerContext> {
  override async enter(): Promise<void> {
    openStage();
  }

  override async exit(): Promise<void> {
    closeStage();
  }
}
