import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { metaHelper } from '../../services/metaHelper';

/**
 * Returns the icon of the character in the next room; null if that room can't be opened for now, or if the
 * given one isn't the last open room of the story. Doesn't ask whether the given room is finished.
 */
export function nextRoomIcon(roomId: number): string | null {
  const lastOpenRoom = metaHelper
    .getActualRoomsInfo()
    .findLast(({ roomInStorage }) => roomInStorage !== false && roomInStorage.opened === true);
  if (lastOpenRoom?.roomId !== roomId || service('EventGameManager').isBlockingEventActive()) return null;
  const { roomsConfig } = config.meta;
  const next = roomsConfig[lastOpenRoom.nextRoomId ?? -1];
  if (!next || !metaHelper.getRoomInfo(next).isAvailable) return null;
  return roomsConfig[roomId].openNewRoom?.icon ?? null;
}
