import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { metaHelper } from '../../services/metaHelper';

/** Returns the icon of the character in the next room; null while the player can't go there from here. */
export function nextRoomIcon(roomId: number): string | null {
  const newest = metaHelper
    .getActualRoomsInfo()
    .findLast(({ roomInStorage }) => roomInStorage !== false && roomInStorage.opened === true);
  if (newest?.roomId !== roomId || service('EventGameManager').isBlockingEventActive()) return null;
  const { roomsConfig } = config.meta;
  const next = roomsConfig[newest.nextRoomId ?? -1];
  if (!next || !metaHelper.getRoomInfo(next).isAvailable) return null;
  return roomsConfig[roomId].openNewRoom?.icon ?? null;
}
