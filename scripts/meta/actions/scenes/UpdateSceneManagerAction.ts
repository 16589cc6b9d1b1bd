import { Action } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';

/** The scene should look again at what is due. */
export class UpdateSceneManagerAction extends Action {
  override async run(): Promise<void> {
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
    globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
  }
}
