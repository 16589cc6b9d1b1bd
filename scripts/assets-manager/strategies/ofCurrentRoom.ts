import type { UserStorage } from '../../legacy/components/saved-data/userStorage';

/** The entry of a table by room id for the room that the player is in. */
export function ofCurrentRoom<T>(
  table: Readonly<Record<string, T>>,
  userStorage: Pick<UserStorage, 'getParam'>,
): T | undefined {
  return table[String(userStorage.getParam('currentRoomConfigId'))];
}
