import type { ConfiguratorCondition } from '../../../configurator/Configurator';

export interface OpenRooms {
  getLastOpenRoom(): { roomName: string } | null | undefined;
}

/** The player has come just as far as this room, whatever the board. */
export class LastOpenRoomMergeGameConfiguratorCondition implements ConfiguratorCondition {
  private readonly _roomMetaHelper: OpenRooms;
  private readonly _roomName: string;

  constructor({ roomMetaHelper, roomName }: { roomMetaHelper: OpenRooms; roomName: string }) {
    this._roomMetaHelper = roomMetaHelper;
    this._roomName = roomName;
  }

  check(): boolean {
    return this._roomMetaHelper.getLastOpenRoom()?.roomName === this._roomName;
  }
}
