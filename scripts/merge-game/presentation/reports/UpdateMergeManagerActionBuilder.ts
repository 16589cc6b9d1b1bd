import { globalEvents } from '@quorvane/stage';
import type { World } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { GameEvents } from '../../../common/GameEvents';
import { ExitGameInputHandler } from '../../input/ExitGameInputHandler';

/** Lets the board's scene look whether something is due, unless the player is leaving. */
export class UpdateMergeManagerActionBuilder extends GameActionBuilder {
  constructor(private readonly _world: World) {
    super({});
  }

  override build(): AnimationData[][] {
    const isLeaving = this._world.hasState(ExitGameInputHandler.STATE_EXIT_GAME);
    if (!isLeaving) globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    return [];
  }
}
