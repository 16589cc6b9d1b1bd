import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** Returns the entry for the player's current room from a table keyed by room id. */
export function ofCurrentRoom<T>(
  table: Readonly<Record<string, T>>,
  userStorage: Pick<UserStorage, 'getParam'>,
): T | undefined {
  return table[String(userStorage.getParam('currentRoomConfigId'))];
}
