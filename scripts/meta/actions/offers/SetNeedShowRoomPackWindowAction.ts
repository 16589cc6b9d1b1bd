import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { RoomOffersModule } from '../../modules/room-offers/RoomOffersModule';

export interface SetNeedShowRoomPackWindowActionOptions extends ActionOptions {
  roomOffersModule: Pick<RoomOffersModule, 'needShowRoomPackWindow' | 'needShowRoomPackWindowSet'>;
  needShow: boolean;
}

/** Sets whether the room offers its pack in its next checks, and starts the checks of the open scene. */
export class SetNeedShowRoomPackWindowAction extends Action<SetNeedShowRoomPackWindowActionOptions> {
  override async run(): Promise<void> {
    const { roomOffersModule, needShow } = this.options;
    roomOffersModule.needShowRoomPackWindow = needShow;
    roomOffersModule.needShowRoomPackWindowSet = true;
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
    globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
  }
}
