import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export type RoomRecords = Pick<UserStorage, 'getParam' | 'getRoomByConfigId'>;

/** Which room a condition is about: the one in which the player is, or a certain one. */
export interface RoomChoice {
  userStorage: RoomRecords;
  isCurrentRoom?: boolean;
}

export const getCurrentRoomId = (userStorage: Pick<UserStorage, 'getParam'>): number | undefined =>
  userStorage.getParam<number>('currentRoomConfigId');

/** The player's record of the room; empty before he has reached it. */
export function findRoom({ userStorage, isCurrentRoom }: RoomChoice, roomId?: number): Partial<RoomState> {
  const id = isCurrentRoom ? getCurrentRoomId(userStorage) : roomId;
  return (id !== undefined && userStorage.getRoomByConfigId(id)) || {};
}
