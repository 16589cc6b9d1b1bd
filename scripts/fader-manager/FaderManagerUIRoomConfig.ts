import { profiledRooms, roomProfiles } from '../configs/meta/roomProfiles';
import { rooms } from '../configs/meta/rooms';
import type { FaderConfigType } from './FaderConfigType';
import { FaderManagerUIConfigUtils } from './FaderManagerUIConfigUtils';

export const FaderManagerUIRoomConfig: readonly FaderConfigType[] = profiledRooms.map((room) => {
  const [icon, backgroundColor, labelOutlineColor] = roomProfiles[room].curtain;
  return FaderManagerUIConfigUtils.createRoomConfig({
    roomId: rooms[room],
    icon,
    backgroundColor,
    labelOutlineColor,
  });
});
