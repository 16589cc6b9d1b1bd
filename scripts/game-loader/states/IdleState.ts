import { closeStage, openStage } from '../../scene-manager/closeStage';
import { BaseState } from '../../utils/state-machine/BaseState';
import type { GameLoaderContext } from '../GameLoaderContext';

/** While something is loaded, nothing on stage can be touched. */
export class IdleState extends BaseState<GameLoaderContext> {
  override async enter(): Promise<void> {
    openStage();
  }

  override async exit(): Promise<void> {
    closeStage();
  }
}
