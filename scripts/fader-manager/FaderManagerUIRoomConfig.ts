import { profiledRooms, roomProfiles } from '#scripts/configs/meta/roomProfiles';
import { rooms } from '#scripts/configs/meta/rooms';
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
