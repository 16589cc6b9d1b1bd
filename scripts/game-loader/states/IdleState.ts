import { freezeScene, unfreezeScene } from '#scripts/scene-manager/freezeScene';
import { BaseState } from '#scripts/utils/state-machine/BaseState';
import type { GameLoaderContext } from '../GameLoaderContext';

/** The stage can only be touched in this state, when nothing is being loaded. */
export class IdleState extends BaseState<GameLoaderContext> {
  override async enter(): Promise<void> {
    unfreezeScene();
  }

  override async exit(): Promise<void> {
    freezeScene();
  }
}
